/*
 * Lays out a product's facts in two columns: SKU, brand and rating at the start, then points,
 * price, unit price and deposit at the end. `isAwaited` decides for each of the main facts whether
 * its space is held, from `loading` and from whether the fact is there yet. Facts can therefore
 * replace their placeholders one by one while the rest still load. Once loading ends, a missing
 * fact is either left out or shown in an empty form.
 */
import { View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import { TextGhost } from '../../GhostLoader/TextGhost'
import type { Deposit } from '../../OrderSummary/depositDescription'
import { DepositReturnsLabel } from '../../OrderSummary/DepositReturnsLabel'
import { PriceLabel } from '../../PriceLabel/PriceLabel'
import { rowEnd } from '../../RowItem/rowEnd'
import { StarRating } from '../../StarRating/StarRating'
import { Text } from '../../Text/Text'
import { TextLink } from '../../TextLink/TextLink'
import { FollowsControl } from '../../Touchable/followsControl'

export type ProductInformationProps = {
  /** True while more is to come. What is still missing then has a placeholder, so that nothing moves later. */
  loading?: boolean
  /**
   * Null, undefined and an empty string all count as missing, here and for the brand.
   */
  skuId?: string | null
  /**
   * If it is still missing after loading, the link shows ' - ' and is disabled.
   */
  brand?: string | null
  /** Without it there is no line about the brand. */
  onPressBrand?: () => void
  /**
   * Once loading has ended, a missing rating is shown as 0. During loading a rating of 0 counts as
   * missing and keeps its placeholder.
   */
  rating?: number | null
  numberOfReviews?: number | null
  onPressReviews?: () => void
  /** The points that buying the product earns. */
  oclPoints?: number | null
  /**
   * During loading a price of 0 also keeps its placeholder; afterwards the value goes to
   * `PriceLabel`, even if it is null.
   */
  finalPrice?: number | null
  /** Struck through when it is the higher one. */
  listPrice?: number | null
  pricePerUom?: string | null
  /**
   * Shown only when it has both a material and a unit price other than 0.
   */
  deposit?: Deposit | null
}

/**
 * Shared by the brand's placeholder and the link's minimum height, so the line does not shrink
 * when one replaces the other.
 */
const BRAND_HEIGHT = 26

/**
 * `unknownPoints` holds one line's height without drawing anything, whereas the other awaited
 * facts get a visible ghost.
 */
const sheet = createStyles({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.S },
  facts: { flexShrink: 1, alignItems: 'flex-start', gap: Spacing.XXS },
  price: { ...rowEnd, flexGrow: 1, alignItems: 'flex-end', gap: Spacing.XXS },
  brand: { minHeight: BRAND_HEIGHT },
  quiet: { color: Colours.MEDIUM_GREY },
  unknownPoints: { height: LineHeight.EXTRA_SMALL },
  right: { textAlign: 'right' },
})

/**
 * Singular and plural are separate templates, so each can be translated as a whole sentence. Only
 * exactly 1 takes the singular, and 0 does not get here because the caller leaves the line out.
 */
const pointsText = (points: number) =>
  points === 1
    ? translateTemplate`${points} Orchard Club Point`
    : translateTemplate`${points} Orchard Club Points`

/** The key facts under a product's name. */
export function ProductInformation(props: ProductInformationProps) {
  const { loading, skuId, brand, rating, oclPoints, finalPrice, pricePerUom, deposit } = props
  const styles = useStyles(sheet)
  // Goes by truthiness: during loading undefined, null, '' and 0 are awaited, while 4 is not. When
  // `loading` is false or unset that same value comes back, and React renders nothing for either.
  const isAwaited = (fact: unknown) => loading && !fact
  // Rating and price each have either a ghost or their component, so their places are never empty.
  // The other facts can disappear altogether once loading is over.
  return (
    <View testID="product-information" style={styles.row}>
      <View style={styles.facts}>
        {isAwaited(skuId) && <TextGhost width={80} height={LineHeight.EXTRA_SMALL} />}
        {!!skuId && (
          <Text
            textTestId="product-information-sku"
            fontStyle={FontStyle.EXTRA_SMALL}
            style={styles.quiet}
          >{`SKU: ${skuId}`}</Text>
        )}
        {isAwaited(brand) && <TextGhost width={150} height={BRAND_HEIGHT} />}
        {!isAwaited(brand) && props.onPressBrand && (
          <TextLink
            textLinkTestID="product-information-brand"
            text={translateTemplate`See more by `}
            linkText={brand || ' - '}
            disabled={!brand}
            onPressLink={props.onPressBrand}
            style={styles.brand}
          />
        )}
        {isAwaited(rating) ? (
          <TextGhost width={120} height={LineHeight.MEDIUM} />
        ) : (
          <FollowsControl value>
            <StarRating
              starRatingTestID="product-information-rating"
              size={20}
              rating={rating ?? 0}
              numberOfRatings={props.numberOfReviews}
              onPress={props.onPressReviews}
            />
          </FollowsControl>
        )}
      </View>
      <View style={styles.price}>
        {isAwaited(oclPoints) && <View style={styles.unknownPoints} />}
        {!!oclPoints && (
          <Text
            textTestId="product-information-ocl"
            fontStyle={FontStyle.EXTRA_SMALL}
            style={[styles.quiet, styles.right]}
          >
            {pointsText(oclPoints)}
          </Text>
        )}
        {isAwaited(finalPrice) ? (
          <TextGhost width={70} height={LineHeight.EXTRA_LARGE} />
        ) : (
          <PriceLabel
            textTestId="product-information-price"
            size="medium"
            direction="horizontal"
            wasPrice={props.listPrice}
          >
            {finalPrice}
          </PriceLabel>
        )}
        {!!pricePerUom && (
          <Text textTestId="product-information-uom" fontStyle={FontStyle.SMALL} style={styles.right}>
            {pricePerUom}
          </Text>
        )}
        {!!deposit?.unitPrice && !!deposit.material && (
          <DepositReturnsLabel {...deposit} amount={deposit.unitPrice} />
        )}
      </View>
    </View>
  )
}
