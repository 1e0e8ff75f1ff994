/*
 * Shows the searchable list of groups and stories. `listRows` turns the groups, the search text
 * and the unfolded kinds into one flat array, from which both the drawing and the scrolling work.
 * The search text is kept here, while the open story and the unfolded groups belong to the caller.
 * Every row has the same height, so the position of a row follows from its index alone.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { FlatList, View } from 'react-native'
import { ChevronDownIcon } from '@/components/icons/ChevronDownIcon'
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon'
import { Text } from '@/components/Text/Text'
import { TextInput } from '@/components/TextInput/TextInput'
import { Touchable } from '@/components/Touchable/Touchable'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { FontWeight } from '@/theme/typeScale'
import { BarButton } from './BarButton'
import { groups, type OpenStory } from './catalogue'
import { look } from './look'
import { listRows, type Row } from './storyOrder'

/**
 * Rows of each kind must keep this height, or scrolling would miss its target. Row 10, for
 * example, is taken to begin at 440.
 */
const ROW = 44

const sheet = createStyles({
  search: { padding: 8 },
  row: { flexDirection: 'row' },
  fill: { flex: 1 },
  press: { height: ROW, justifyContent: 'center', paddingLeft: 12 },
  nested: { paddingLeft: 24 },
  story: { marginLeft: 12 },
  open: {
    backgroundColor: { light: Colours.BACKGROUND_LIGHT_GREEN, dark: Colours.BACKGROUND_DARK_ALTERNATIVE },
  },
  bold: { fontWeight: FontWeight.BOLD },
  section: { fontSize: 16, lineHeight: 22, fontWeight: FontWeight.BOLD },
  none: { padding: 12 },
})

type StoryListProps = {
  open: OpenStory | undefined
  unfolded: ReadonlySet<string>
  /**
   * This is called for folding and for unfolding, so the caller has to tell from `unfolded` which
   * one is meant.
   */
  onFold(kind: string): void
  onShow(story: OpenStory): void
}

export function StoryList({ open, unfolded, onFold, onShow }: StoryListProps) {
  const styles = useStyles(sheet)
  const looks = useStyles(look)
  const [search, setSearch] = useState('')
  const rows = listRows(groups.values(), search, unfolded)

  const list = useRef<FlatList<Row>>(null)
  // The visible range is kept in a ref, because a state would render the list again at each scroll
  // event.
  const shown = useRef({ from: 0, height: 0 })
  // This must have the same form as the keys of the story rows from `listRows`, as it is compared
  // with them.
  const openKey = open && `${open.kind} ${open.name}`
  // As an effect event this sees the latest rows without being run by their changes, so folding a
  // group does not move the list.
  const reveal = useEffectEvent(() => {
    // A story without a row, for example in a folded group, gives -1 and so a top of -44, which
    // the next check sorts out.
    const top = rows.findIndex(({ key }) => key === openKey) * ROW
    const { from, height } = shown.current
    // A row that is wholly visible stays where it is. With a range from 100 to 500, a row at 440
    // ends at 484 and stays, while the next one ends at 528 and is scrolled to.
    if (top < 0 || (top >= from && top + ROW <= from + height)) return
    // The row lands a third of the way down, so that rows before it are seen too: at a height of
    // 600, a top of 880 gives the offset 680.
    list.current?.scrollToOffset({ offset: Math.max(0, top - height / 3), animated: false })
  })
  // The open story is scrolled into view when it changes or a search ends, as either can leave it out of view.
  const isSearching = search !== ''
  // The dependency is whether there is a search, not its text, so further letters do not scroll
  // the list.
  useEffect(() => reveal(), [openKey, isSearching])

  const draw = (row: Row) => {
    const indent = row.isNested && styles.nested
    if (row.is === 'heading') {
      return (
        <View style={styles.press}>
          <Text
            accessibilityRole="header"
            numberOfLines={1}
            style={row.isNested ? looks.small : styles.section}
          >
            {row.title}
          </Text>
        </View>
      )
    }
    if (row.is === 'story') {
      const isOpen = row.key === openKey
      return (
        <Touchable
          touchableTestId={`catalogue-story-${row.key}`}
          accessibilityRole="button"
          aria-selected={isOpen}
          onPress={() => onShow(row.story)}
          style={[styles.press, indent, isOpen && styles.open]}
        >
          <Text numberOfLines={1} style={[looks.text, styles.story, isOpen && [looks.accent, styles.bold]]}>
            {row.title}
          </Text>
        </Touchable>
      )
    }
    // Only group rows are left here. Pressing the name opens the first story, and a group without
    // stories does nothing. Folding has its own button, which is absent during a search.
    const { kind, stories } = row.group
    const [first] = stories
    return (
      <View style={styles.row}>
        <Touchable
          touchableTestId={`catalogue-group-${kind}`}
          accessibilityRole="button"
          onPress={() => first && onShow({ kind, name: first.name })}
          style={[styles.press, styles.fill, indent]}
        >
          <Text numberOfLines={1} style={[looks.text, kind === open?.kind && styles.bold]}>
            {row.title}
          </Text>
        </Touchable>
        {!isSearching && (
          <BarButton
            label={`${row.isUnfolded ? 'Fold' : 'Unfold'} ${kind}`}
            Icon={row.isUnfolded ? ChevronDownIcon : ChevronRightIcon}
            onPress={() => onFold(kind)}
          />
        )}
      </View>
    )
  }

  // `getItemLayout` lets the list scroll to rows that were not rendered yet. With taps set to
  // `handled`, a row reacts to the first tap even while the keyboard is open.
  return (
    <>
      <View style={styles.search}>
        <TextInput
          inputTestId="catalogue-search"
          accessibilityLabel="Search the stories"
          placeholder="Search"
          autoCapitalize="none"
          autoCorrect={false}
          value={search}
          onChangeText={setSearch}
          inputStyle={looks.input}
        />
      </View>
      <FlatList
        ref={list}
        data={rows}
        renderItem={({ item }) => draw(item)}
        getItemLayout={(_, index) => ({ index, length: ROW, offset: index * ROW })}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => (shown.current.from = nativeEvent.contentOffset.y)}
        onLayout={({ nativeEvent }) => (shown.current.height = nativeEvent.layout.height)}
        ListEmptyComponent={<Text style={[looks.text, styles.none]}>No story has these words.</Text>}
      />
    </>
  )
}
