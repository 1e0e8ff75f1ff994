import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { HorizontalScrollCategories } from '@/components/HorizontalScrollCategories/HorizontalScrollCategories'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { mapProsAndCons, type Features } from '../reviewFigures'

export type Side = 'pros' | 'cons'

type FeatureChipsProps = {
  side: Side
  /** Only the features of the first render are used. */
  features: Features | undefined
  chosen?: string
  loading: boolean
  onChoose: (feature: string) => void
}

const textsOf = {
  pros: () => ({
    title: translateTemplate`Pros mentioned`,
    accessibilityLabel: translateTemplate`Button to select a pro to filter reviews by`,
    accessibilityHint: translateTemplate`Selects a pro to filter reviews by`,
  }),
  cons: () => ({
    title: translateTemplate`Cons mentioned`,
    accessibilityLabel: translateTemplate`Button to select a con to filter reviews by`,
    accessibilityHint: translateTemplate`Selects a con to filter reviews by`,
  }),
}

const styles = StyleSheet.create({
  // The strip spans the full width, because it has its own side padding.
  chips: { marginTop: Spacing.S, marginBottom: Spacing.M, marginHorizontal: -SPACING_OUTSIDE },
})

/** Shows chips for the pros or the cons. A chip filters the list to the reviews that mention it. */
export function FeatureChips({ side, features, chosen, loading, onChoose }: FeatureChipsProps) {
  const [chips] = useState(() => mapProsAndCons(features))
  const { title, ...accessibility } = textsOf[side]()
  return (
    <>
      <Text fontStyle={FontStyle.MEDIUM} textTestId={`reviews-${side}-text`}>
        {title}
      </Text>
      <HorizontalScrollCategories
        {...accessibility}
        horizontalScrollCategoriesTestId={`reviews-${side}`}
        categories={chips.map((chip) => ({ ...chip, selected: chip.value === chosen }))}
        selectMultiple={false}
        loading={loading}
        onPress={onChoose}
        style={styles.chips}
      />
    </>
  )
}
