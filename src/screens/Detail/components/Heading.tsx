/*
 * Stacks the stock promotion, name, strapline and promotions of a product. What is in `shown` can
 * appear at once, while the strapline waits for `loaded` and has its space held until then.
 * Pressing a promotion is tracked and opens the listing for it.
 */
import { StyleSheet, View } from 'react-native'
import { trackTapPromotion } from '@/analytics/tracking/browse'
import { TextGhost } from '@/components/GhostLoader/TextGhost'
import { Promotions } from '@/components/Promotions/Promotions'
import { Text } from '@/components/Text/Text'
import { push } from '@/navigation/service/navigationService'
import { BrowseStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { StockPromotion } from '@/smart-components/Listing/productFacts'
import { Spacing } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import { unbroken } from '@/utils/text'
import type { LoadedProduct, ShownProduct } from '../shownProduct'

/**
 * The reserved strapline height equals one line of body text, so a strapline that fits on one line
 * replaces the placeholder without moving what follows.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.XS },
  strapline: { height: LineHeight.BODY },
})

const nameLabel = (name: string) => translateTemplate`Details screen of ${name}`
const nameHint = (name: string) => translateTemplate`In this screen you can find all details about ${name}`

/**
 * The promotion's text serves both as the tracked value and as the name passed to the listing,
 * while the slug identifies the promotion there.
 */
function openPromotion(text: string, slug: string) {
  trackTapPromotion(text)
  push(BrowseStackScreens.LISTING, { promotion: { slug, name: text } })
}

type HeadingProps = {
  /**
   * Its `name` may still be empty. A ghost then stands in for it until the product has loaded,
   * whatever `isWhole` is.
   */
  shown: ShownProduct
  /**
   * Undefined means that the strapline's space is reserved. Once loaded, a product without a
   * strapline gives that space up, and `seasonal` counts as false until then.
   */
  loaded: LoadedProduct | undefined
  /** When false, space is reserved for what is still loading, but no placeholder is rendered in it. */
  isWhole: boolean
}

/** Shows the product's name and the offers that it is part of. */
export const Heading = ({ shown, loaded, isWhole }: HeadingProps) => (
  <View style={styles.block}>
    <StockPromotion
      product={{ stockPromotionThreshold: shown.stockPromotionThreshold }}
      testID="detail-stock-promotion-threshold"
    />
    <Text
      textTestId="detail-product-name"
      fontStyle={FontStyle.HEADING_THREE}
      accessibilityRole="header"
      accessibilityLabel={nameLabel(shown.name)}
      accessibilityHint={nameHint(shown.name)}
    >
      {unbroken(shown.name)}
    </Text>
    {!shown.name && !loaded && <TextGhost width="90%" height={LineHeight.HEADING_THREE} />}
    {loaded ? (
      !!loaded.strapline && <Text textTestId="detail-product-strapline">{loaded.strapline}</Text>
    ) : (
      <View style={styles.strapline}>{isWhole && <TextGhost width="70%" height={LineHeight.BODY} />}</View>
    )}
    {shown.promotions.length > 0 && (
      <Promotions
        promotions={shown.promotions}
        seasonal={loaded?.seasonal ?? false}
        onPressPromotion={openPromotion}
      />
    )}
  </View>
)
