/*
 * Shows categories as chips, copying the list into state so that presses can change the selection
 * without the caller's help. A press updates that copy and then reports to `onPress`, while a
 * reset through the ref updates it silently. A new list replaces the copy unless the caller opts
 * out. While loading, a placeholder is laid over the row.
 */
import { memo, useImperativeHandle, useLayoutEffect, useState, type Ref } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { BORDER_WIDTH, Spacing } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'
import { GhostLoaderHorizontalScrollCategories } from '../GhostLoader/GhostLoaderHorizontalScrollCategories'
import { HorizontalScrollList } from '../HorizontalScrollList/HorizontalScrollList'
import { OverlayGhostLoader } from '../OverlayGhostLoader/OverlayGhostLoader'
import { RoundedOptionButton } from '../RoundedOptionButton/RoundedOptionButton'

/**
 * `selected` is where a chip starts. Later presses change the strip's copy and leave the caller's
 * object alone.
 */
export type Category = { id?: string; label?: string; value?: string; selected?: boolean }

/** Clears the selection without a call to `onPress`. */
export type HorizontalScrollCategoriesHandle = { resetSelection(): void }

export type HorizontalScrollCategoriesProps = {
  categories?: readonly Category[]
  /** Called after each press, including one that deselects a chip. */
  onPress?: (value: string, position: number) => void
  loading?: boolean
  selectMultiple?: boolean
  /** Reports "value?title=label". */
  appendLabelToValue?: boolean
  /** Keeps the selection when the list changes, for callers that build a new list on each render. */
  disableSetSelectCategoriesEffect?: boolean
  /**
   * Replaces the general words of each chip's label. The category's own label is still added, as
   * in "Pick a filter: Soft".
   */
  accessibilityLabel?: string
  /**
   * Replaces the whole generated hint, including the chip's place in the list.
   */
  accessibilityHint?: string
  style?: StyleProp<ViewStyle>
  horizontalScrollCategoriesTestId?: string
  ref?: Ref<HorizontalScrollCategoriesHandle>
}

/**
 * One shared array stands in for a missing list. A new one on each render would count as a change,
 * and the effect below would set state and render again without end.
 */
const none: readonly Category[] = []
/**
 * The height of a chip: one small line, with padding and border above and below. It sizes the
 * placeholder.
 */
const chipHeight = LineHeight.SMALL + 2 * Spacing.S + 2 * BORDER_WIDTH

/**
 * `place` counts from one, so the chip at position 0 of 3 is read as 1 of 3.
 */
const chipHint = (label: string | undefined, place: number, count: number) =>
  translateTemplate`Selects category ${label}, which is ${place} of ${count} options in the list`

type ChipProps = {
  category: Category
  position: number
  count: number
  accessibilityLabel?: string
  accessibilityHint?: string
  testId: string
  onPress: (category: Category, position: number) => void
}

// Memoised by hand, so that a press re-renders only the chips that it changes.
const Chip = memo(function Chip({ category, position, count, testId, onPress, ...props }: ChipProps) {
  const purpose = props.accessibilityLabel ?? translateTemplate`Button to select category`
  return (
    <RoundedOptionButton
      roundedOptionButtonTestId={testId}
      optionLabel={category.label}
      optionValue={category.value}
      optionSelected={category.selected}
      index={position}
      // The label replaces the chip's text for screen readers, so it has to include that text.
      accessibilityLabel={[purpose, category.label].filter(Boolean).join(': ')}
      accessibilityHint={props.accessibilityHint ?? chipHint(category.label, position + 1, count)}
      onPress={() => onPress(category, position)}
    />
  )
})

/** A strip of chips that keeps its own selection. */
export function HorizontalScrollCategories({ ref, ...props }: HorizontalScrollCategoriesProps) {
  const { categories = none, selectMultiple = true, disableSetSelectCategoriesEffect: keeps = false } = props
  const { loading = false, appendLabelToValue, onPress, horizontalScrollCategoriesTestId: id } = props
  const [chips, setChips] = useState(categories)

  // A layout effect runs before the screen is painted, so the old chips are not seen for a moment
  // when a new list arrives.
  useLayoutEffect(() => {
    if (!keeps) setChips(categories)
  }, [categories, keeps])

  // There is no dependency list, so the handle is rebuilt on each render and a reset uses the
  // latest `categories`. The entries are copied, which leaves the caller's list unchanged.
  useImperativeHandle(ref, () => ({
    resetSelection: () => setChips(categories.map((category) => ({ ...category, selected: false }))),
  }))

  const press = ({ value = '', label = '' }: Category, position: number) => {
    // The update starts from the current state, so quick presses in a row build on one another.
    setChips((current) =>
      current.map((chip, i) => {
        // The pressed chip toggles in both modes, so a sole selected chip can be switched off.
        if (i === position) return { ...chip, selected: !chip.selected }
        // Chips that stay the same keep their object, which lets `memo` skip them. In single mode,
        // with the second of three chips selected, pressing the third gives false, false, true.
        return selectMultiple || !chip.selected ? chip : { ...chip, selected: false }
      }),
    )
    // A category without a value is reported as an empty string, so `position` is what tells such
    // chips apart.
    onPress?.(appendLabelToValue ? `${value}?title=${label}` : value, position)
  }

  // An empty list still renders while loading, because the placeholder needs somewhere to appear.
  if (!loading && !categories.length) return null
  return (
    <View testID={id} style={props.style}>
      <OverlayGhostLoader
        loading={loading}
        GhostLoaderComponent={<GhostLoaderHorizontalScrollCategories containerSize={chipHeight} />}
      >
        <HorizontalScrollList spacing={Spacing.S}>
          {chips.map((chip, i) => (
            <Chip
              key={chip.id || i}
              category={chip}
              position={i}
              count={categories.length}
              accessibilityLabel={props.accessibilityLabel}
              accessibilityHint={props.accessibilityHint}
              testId={`${id}-category`}
              onPress={press}
            />
          ))}
        </HorizontalScrollList>
      </OverlayGhostLoader>
    </View>
  )
}
