/*
 * Arranges the story list, the open story and its panels by window width: the list stands beside
 * the story or gives way to it, and the panels stand beside or below it. The open story is held by
 * the catalogue module, while folding, chosen panels and the measured height are local state.
 * Picking a story runs show, which calls showStory; that emits storyOpened, and the subscription
 * here renders the new story.
 */
import { useState, useSyncExternalStore } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { useWindowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { useColour, useStyles } from '@/theme/darkMode'
import { ViewportSize } from '@/theme/viewport'
import { useOnMount } from '@/utils/useOnMount'
import { openStory, showStory, storyOpened, type OpenStory } from './catalogue'
import { look } from './look'
import { LowerPanels } from './LowerPanels'
import { panelNames, Panels, PanelSwitches, type PanelName } from './Panels'
import { Stage } from './Stage'
import { StoryBar } from './StoryBar'
import { StoryList } from './StoryList'

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row' },
  fill: { flex: 1 },
  row: { flex: 1, flexDirection: 'row' },
  list: { width: 280, borderRightWidth: 1 },
  panels: { width: 320, borderLeftWidth: 1 },
  gone: { display: 'none' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})

/** Below this width a story between list and panels would be too small to read. */
const DESKTOP_WIDTH = 1440

function toggled<T>(set: ReadonlySet<T>, item: T): ReadonlySet<T> {
  // React compares state by identity, so changing the given set in place would not cause a render.
  const next = new Set(set)
  if (!next.delete(item)) next.add(item)
  return next
}

/** The catalogue's root: list, story and panels beside each other as far as there is room. */
export function Workbench() {
  const looks = useStyles(look)
  const backgroundColor = useColour(Colours.BACKGROUND)
  const window = useWindowSize()
  const hasListBeside = window.width >= ViewportSize.MEDIUM
  const hasPanelsBeside = window.width >= DESKTOP_WIDTH
  // Starting from the window height makes the keyboard offset 0 until the first layout. After
  // that, a view 740 high in a window of 800 gives an offset of 60.
  const [height, setHeight] = useState(window.height)
  const [isListFolded, setListFolded] = useState(false)
  const [unfolded, setUnfolded] = useState<ReadonlySet<string>>(new Set())
  // The width counts only for the initial value; a later resize keeps the chosen panels.
  const [panels, setPanels] = useState<ReadonlySet<PanelName>>(new Set(hasPanelsBeside ? panelNames : []))

  // The snapshot is a counter, not the story, so reopening the same story or reloading its module
  // still renders again.
  useSyncExternalStore(storyOpened.listen, storyOpened.read)
  useOnMount(() => () => showStory(undefined))
  const open = openStory()

  const show = (story: OpenStory) => {
    // Adding instead of toggling keeps a group unfolded when another of its stories is chosen.
    setUnfolded(new Set(unfolded).add(story.kind))
    showStory(story)
  }
  const switches = (
    <PanelSwitches
      shown={panels}
      onSwitch={(name) =>
        // There is room for only one panel below the story.
        setPanels(hasPanelsBeside || panels.has(name) ? toggled(panels, name) : new Set([name]))
      }
    />
  )

  // The list is hidden by style and stays mounted, so StoryList keeps its state while a story
  // covers it. Folding applies only while a story is open, so the list comes back once none is.
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={window.height - height}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.page, { backgroundColor }]}
    >
      <View
        style={[
          hasListBeside ? [styles.list, looks.line] : styles.fill,
          (hasListBeside ? isListFolded && open : open) && styles.gone,
        ]}
      >
        <StoryList
          open={open}
          unfolded={unfolded}
          onFold={(kind) => setUnfolded(toggled(unfolded, kind))}
          onShow={show}
        />
      </View>
      {open && (
        <View style={styles.fill}>
          <StoryBar
            story={open}
            onShow={show}
            onList={() => (hasListBeside ? setListFolded(!isListFolded) : showStory(undefined))}
          >
            {hasPanelsBeside && switches}
          </StoryBar>
          <View style={hasPanelsBeside ? styles.row : styles.fill}>
            <Stage story={open} />
            {hasPanelsBeside ? (
              panels.size > 0 && (
                <View style={[styles.panels, looks.line]}>
                  <Panels shown={panels} />
                </View>
              )
            ) : (
              <LowerPanels switches={switches} isOpen={panels.size > 0}>
                <Panels shown={panels} />
              </LowerPanels>
            )}
          </View>
        </View>
      )}
      {!open && hasListBeside && (
        <View style={styles.empty}>
          <Text style={looks.text}>Choose a story.</Text>
        </View>
      )}
    </KeyboardAvoidingView>
  )
}
