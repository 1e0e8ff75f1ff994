/*
 * Renders the small labels that product tiles place among their details: purchase count, stock
 * promotion, first promotion and out-of-stock notice. The first three take the whole product, pick
 * out one nested text and return null when it is missing or empty, so a tile can mount them
 * unconditionally. The notice takes no product, so its caller must decide when it applies.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Fade } from '@/components/Fade/Fade'
import { Flag } from '@/components/Flags/Flag'
import { ClockIcon } from '@/components/icons/ClockIcon'
import { RoundelBasic } from '@/components/Roundel/RoundelBasic'
import { Text } from '@/components/Text/Text'
import type { Product } from '@/products/products'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { useSeasonalColours } from '@/theme/seasonalColours'
import { BorderRadius } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

/** The components below show facts about a product on tiles of any size. Each renders nothing if it has no data. */
type FactProps = { product: Product | undefined }

/**
 * These styles hold layout only. Text colours are in the sheet below, which components must read
 * through useStyles.
 */
const placed = StyleSheet.create({
  purchases: {
    position: 'relative',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderRadius: BorderRadius.SMALL,
  },
  roundel: { alignSelf: 'flex-start' },
})
const sheet = createStyles({
  stockPromotion: { color: Colours.PROMOTION },
  outOfStock: { color: Colours.POMEGRANATE },
})

/** The flag appears a little after the product, to draw attention. */
export function PurchasesFlag({ product }: FactProps) {
  const text = product?.socialMessaging?.purchases?.text
  // Returning here also keeps an empty fade from being mounted.
  if (!text) return null
  return (
    <Fade visible delay={2000}>
      <Flag
        text={text}
        color={Colours.DARK_GREEN}
        backgroundColor={Colours.EXTRA_LIGHT_GREY}
        icon={<ClockIcon size={15} color={Colours.DARK_GREEN} />}
        style={placed.purchases}
      />
    </Fade>
  )
}

export function StockPromotion({ product, testID }: FactProps & { testID: string }) {
  // The hook has to run before the early return, because React needs the same hooks in the same
  // order on every render, even if the product gains or loses its promotion.
  const styles = useStyles(sheet)
  const key = product?.stockPromotionThreshold?.key
  if (!key) return null
  return (
    <Text
      fontStyle={FontStyle.SMALL}
      textTestId={testID}
      accessibilityLabel={translateTemplate`This product is part of a stock based promotion`}
      accessibilityHint={key}
      isReadWhole
      style={styles.stockPromotion}
    >
      {key}
    </Text>
  )
}

/**
 * The text fills a slot in the translated phrase: "3 for 2" is read as "Promotion 3 for 2" in
 * English.
 */
const promotionLabel = (text: string) => translateTemplate`Promotion ${text}`

export function PromotionRoundel({ product, style }: FactProps & { style?: StyleProp<ViewStyle> }) {
  const { colors } = useSeasonalColours()
  // Only the first entry is looked at. A list of null followed by a promotion called "Second"
  // therefore shows nothing, rather than moving on to the second.
  const text = product?.promotions?.[0]?.text
  if (!text) return null
  return (
    <RoundelBasic
      text={text}
      color={product.seasonal ? colors.SEASONAL_PROMOTION : undefined}
      accessibilityLabel={promotionLabel(text)}
      accessibilityHint={translateTemplate`Indicates if there is any promotion for the product`}
      style={[placed.roundel, style]}
    />
  )
}

/** The notice for a tile whose button offers a back-in-stock notification. */
export function OutOfStockNotice() {
  const styles = useStyles(sheet)
  return (
    <Text fontStyle={FontStyle.LARGE} style={styles.outOfStock}>
      {translateTemplate`Out of stock`}
    </Text>
  )
}
