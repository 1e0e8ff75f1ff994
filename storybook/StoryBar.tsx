/*
 * Shows the name of the open story and the buttons that act on it. The neighbours are found in one
 * flat list of all stories, rebuilt at each render, and are handed to `onShow`, so the caller
 * decides what is open. Drawing anew goes another way: it emits `storyRestarted`, which `Stage`
 * uses in the key of its error boundary.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ChevronLeftIcon } from '@/components/icons/ChevronLeftIcon'
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon'
import { SidebarIcon } from '@/components/icons/SidebarIcon'
import { SubscriptionIcon } from '@/components/icons/SubscriptionIcon'
import { Text } from '@/components/Text/Text'
import { useStyles } from '@/theme/darkMode'
import { FontWeight } from '@/theme/typeScale'
import { BarButton } from './BarButton'
import { groups, storyRestarted, type OpenStory } from './catalogue'
import { look } from './look'
import { inOrder, placeOf } from './storyOrder'

type StoryBarProps = { story: OpenStory; onShow(story: OpenStory): void; onList(): void; children: ReactNode }

/**
 * Stories are compared by content, because the entries of `all` are new objects at each render.
 */
const isSame = (one: OpenStory, other: OpenStory) => one.kind === other.kind && one.name === other.name

/** Names the open story and leads to its neighbours. */
export function StoryBar({ story, onShow, onList, children }: StoryBarProps) {
  const styles = useStyles(look)
  // Flattening lets the buttons cross from one group to the next: with stories x and y in one
  // group and z in the following one, z comes after y.
  const all = inOrder(groups.values()).flatMap(({ kind, stories }) =>
    stories.map(({ name }) => ({ kind, name })),
  )
  // A story that is not in the list gives -1. Then there is no previous story, and the next one is
  // the first of all.
  const at = all.findIndex((one) => isSame(one, story))
  // Before the first and after the last story the index finds undefined, which disables the
  // button, so the list does not wrap around.
  const neighbour = (label: string, Icon: typeof ChevronLeftIcon, to: OpenStory | undefined) => (
    <BarButton label={label} Icon={Icon} disabled={!to} onPress={() => to && onShow(to)} />
  )
  return (
    <View style={[styles.line, { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 }]}>
      <BarButton label="Stories" Icon={SidebarIcon} onPress={onList} />
      <View style={{ flex: 1 }}>
        <Text textTestId="catalogue-open-kind" numberOfLines={1} style={styles.small}>
          {placeOf(story.kind).name}
        </Text>
        <Text
          textTestId="catalogue-open-story"
          accessibilityRole="header"
          numberOfLines={1}
          style={[styles.text, { fontWeight: FontWeight.BOLD }]}
        >
          {story.name}
        </Text>
      </View>
      {/* This replays animations and revives a story that an edit has broken. The knobs keep their values. */}
      <BarButton label="Draw the story anew" Icon={SubscriptionIcon} onPress={storyRestarted.emit} />
      {neighbour('Previous story', ChevronLeftIcon, all[at - 1])}
      {neighbour('Next story', ChevronRightIcon, all[at + 1])}
      {children}
    </View>
  )
}
