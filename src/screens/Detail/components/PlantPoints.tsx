/*
 * Provides the title and the body of the plant points section separately, because the accordion
 * shows the title even while the body is collapsed.
 */
import { StyleSheet, View } from 'react-native'
import { Html } from '@/components/Html/Html'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { PlantPointsIcon } from './PlantPointsIcon'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
})

/** Thirty different plants a week are the aim, whatever the product. */
const valueText = (value: number) => translateTemplate`Contains ${value}/30 plant points`

/**
 * The score sits under the heading, so it can be read without expanding the section. A value of 3
 * gives "Contains 3/30 plant points" in English; the 30 is part of the text and does not depend on
 * the product.
 */
export const PlantPointsTitle = ({ value }: { value: number }) => (
  <View>
    <Text
      textTestId="product-details-accordion-plant-points-title-text"
      fontStyle={FontStyle.HEADING_FOUR}
      accessibilityLabel={translateTemplate`Show product plant points information`}
      accessibilityHint={translateTemplate`Tap to find out more about the plant points information of this product`}
    >
      {translateTemplate`Plant Points`}
    </Text>
    <View style={styles.row}>
      <PlantPointsIcon />
      <Text fontStyle={FontStyle.EXTRA_SMALL}>{valueText(value)}</Text>
    </View>
  </View>
)

/**
 * The description is HTML, hence `Html` and not `Text`. The accordion passes an empty string when
 * there is none.
 */
export const PlantPoints = ({ description }: { description: string }) => (
  <View testID="plant-points-information">
    <Html html={description} htmlTestId="plant-points-information-html-container" />
  </View>
)
