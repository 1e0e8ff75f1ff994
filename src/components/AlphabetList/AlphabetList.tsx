import { useEffect, useRef, type ReactElement } from 'react'
import { SectionList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { DISMISS_ON_DRAG } from '@/platform/textField'
import { AlphabetListSectionHeader } from './AlphabetListSectionHeader'
import { AlphabetListSectionItem } from './AlphabetListSectionItem'
import { ListLetterIndex, type IndexLetter } from './ListLetterIndex'
import { sectionLayout } from './sectionLayout'

export type AlphabetItem = { slug: string; label: string }
export type AlphabetSection = { title: string; data: readonly AlphabetItem[] }

type AlphabetListProps = {
  sections?: readonly AlphabetSection[]
  onPressSectionItem?: (item: AlphabetItem) => void
  hideIndex?: boolean
  renderCustomItem?: (item: AlphabetItem) => ReactElement
  renderCustomSectionHeader?: (section: AlphabetSection) => ReactElement
  renderCustomIndexLetter?: (letter: IndexLetter) => ReactElement
  /** Returns the height of a row. Custom rows and headers must be exactly as high as these props say. */
  getItemHeight?: (section: number, item: number) => number
  sectionHeaderHeight?: number
  style?: StyleProp<ViewStyle>
}

const ITEM_HEIGHT = 56
const HEADER_HEIGHT = 36

const styles = StyleSheet.create({
  container: { flex: 1 },
  item: { height: ITEM_HEIGHT },
  header: { height: HEADER_HEIGHT },
  index: { position: 'absolute', top: 0, bottom: 0, right: 0, pointerEvents: 'box-none' },
})

/** Sections under their letters, with a column of these letters to jump by. */
export function AlphabetList(props: AlphabetListProps) {
  const {
    sections,
    onPressSectionItem,
    hideIndex = false,
    renderCustomItem,
    renderCustomSectionHeader,
  } = props
  const { getItemHeight = () => ITEM_HEIGHT, sectionHeaderHeight = HEADER_HEIGHT } = props
  const list = useRef<SectionList<AlphabetItem, AlphabetSection>>(null)
  const hasSections = Boolean(sections?.length)
  // The list scrolls back to the top when a filter changes the sections.
  useEffect(() => {
    if (hasSections) list.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0, animated: false })
  }, [sections, hasSections])
  if (!sections) return null

  // The cell positions are computed in advance, so that a jump can reach a section that is not rendered yet.
  const cells = sectionLayout(sections, { sectionHeader: sectionHeaderHeight, ofItem: getItemHeight })
  const onScrollToSection = (sectionIndex: number) => {
    // A drag may end below the last letter. `itemIndex: 0` is the section's header.
    if (sections[sectionIndex]) list.current?.scrollToLocation({ sectionIndex, itemIndex: 0 })
  }
  return (
    <View style={[styles.container, props.style]}>
      <SectionList
        ref={list}
        sections={sections}
        keyExtractor={({ slug }, index) => `${slug}-${index}`}
        getItemLayout={(_, index) => cells[index] ?? { length: 0, offset: 0, index }}
        initialNumToRender={30}
        maxToRenderPerBatch={50}
        updateCellsBatchingPeriod={1}
        removeClippedSubviews={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={DISMISS_ON_DRAG}
        renderItem={({ item }) =>
          renderCustomItem?.(item) ?? (
            <AlphabetListSectionItem
              text={item.label}
              testId={`alphabet-list-section-item-${item.slug}`}
              onPress={() => onPressSectionItem?.(item)}
              style={styles.item}
            />
          )
        }
        renderSectionHeader={({ section }) =>
          renderCustomSectionHeader?.(section) ?? (
            <AlphabetListSectionHeader
              text={section.title}
              testId={`alphabet-list-section-header-${section.title}`}
              style={styles.header}
            />
          )
        }
      />
      {!hideIndex && (
        <View style={styles.index}>
          <ListLetterIndex
            letters={sections.map(({ title }) => title)}
            onPressLetter={onScrollToSection}
            renderCustomIndexLetter={props.renderCustomIndexLetter}
          />
        </View>
      )}
    </View>
  )
}
