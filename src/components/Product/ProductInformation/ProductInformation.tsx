import { View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import type { Deposit } from '../../OrderSummary/depositDescription'
import { DepositReturnsLabel } from '../../OrderSummary/DepositReturnsLabel'
import { PriceLabel } from '../../PriceLabel/PriceLabel'
import { rowEnd } from '../../RowItem/rowEnd'
import { StarRating } from '../../StarRating/StarRating'
import { Text } from '../../Text/Text'
import { TextLink } from '../../TextLink/TextLink'
import { FollowsControl } from '../../Touchable/followsControl'

export type ProductInformationProps = {
  skuId?: string | null
  brand?: string | null
  /** Without it there is no line about the brand. */
  onPressBrand?: () => void
  rating?: number | null
  numberOfReviews?: number | null
  onPressReviews?: () => void
  /**
   * The points that buying the product earns. Their line is reserved while they are unknown, so the price stays put.
   */
  oclPoints?: number | null
  finalPrice?: number | null
  /** Struck through when it is the higher one. */
  listPrice?: number | null
  pricePerUom?: string | null
  deposit?: Deposit | null
}

const sheet = createStyles({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.S },
  facts: { flexShrink: 1, alignItems: 'flex-start', gap: Spacing.XXS },
  price: { ...rowEnd, flexGrow: 1, alignItems: 'flex-end', gap: Spacing.XXS },
  brand: { minHeight: 26 },
  quiet: { color: Colours.MEDIUM_GREY },
  unknownPoints: { height: LineHeight.EXTRA_SMALL },
  right: { textAlign: 'right' },
})

const pointsText = (points: number) =>
  points === 1
    ? translateTemplate`${points} Orchard Club Point`
    : translateTemplate`${points} Orchard Club Points`

/** The key facts under a product's name. */
export function ProductInformation(props: ProductInformationProps) {
  const { skuId, brand, oclPoints, pricePerUom, deposit } = props
  const styles = useStyles(sheet)
  return (
    <View testID="product-information" style={styles.row}>
      <View style={styles.facts}>
        {!!skuId && (
          <Text
            textTestId="product-information-sku"
            fontStyle={FontStyle.EXTRA_SMALL}
            style={styles.quiet}
          >{`SKU: ${skuId}`}</Text>
        )}
        {props.onPressBrand && (
          <TextLink
            textLinkTestID="product-information-brand"
            text={translateTemplate`See more by `}
            linkText={brand || ' - '}
            disabled={!brand}
            onPressLink={props.onPressBrand}
            style={styles.brand}
          />
        )}
        <FollowsControl value>
          <StarRating
            starRatingTestID="product-information-rating"
            size={20}
            rating={props.rating ?? 0}
            numberOfRatings={props.numberOfReviews}
            onPress={props.onPressReviews}
          />
        </FollowsControl>
      </View>
      <View style={styles.price}>
        {oclPoints === undefined && <View style={styles.unknownPoints} />}
        {!!oclPoints && (
          <Text
            textTestId="product-information-ocl"
            fontStyle={FontStyle.EXTRA_SMALL}
            style={[styles.quiet, styles.right]}
          >
            {pointsText(oclPoints)}
          </Text>
        )}
        <PriceLabel
          textTestId="product-information-price"
          size="medium"
          direction="horizontal"
          wasPrice={props.listPrice}
        >
          {props.finalPrice}
        </PriceLabel>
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
