/*
 * Draws a product as a tappable picture with name, rating and price, and lays an add-to-basket
 * button over the bottom right corner. The same props feed three outputs: the visible parts, the
 * words handed to the link for what stands beside the name, and the product noted when the link is
 * pressed. Conditions for showing a rating or an earlier price are therefore repeated in the words
 * and must change together with the drawing. The price and the button share one minimum height,
 * which keeps them level.
 */
import { View } from 'react-native'
import { spokenEarlierPrice, spokenPrice } from '@/components/PriceLabel/spokenPrice'
import { spokenRating } from '@/components/Stars/rating'
import { presets } from '@/composer/style/presets'
import { CardLink } from '@/composer/widgets/CardLink/CardLink'
import { useWindowSize } from '@/platform/size'
import { noteProduct } from '@/products/notedProduct'
import { translateTemplate } from '@/regional/translation'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle, fontScaleLimit, LineHeight } from '@/theme/typeScale'
import { Rating } from '../../Rating/Rating'
import { ButtonAddToBasket } from '../ButtonAddToBasket/ButtonAddToBasket'
import { ProductImage } from '../ProductImage/ProductImage'
import { ProductLabel, type ProductLabelRecord } from '../ProductLabel/ProductLabel'
import { ProductName } from '../ProductName/ProductName'
import { ProductPrice } from '../ProductPrice/ProductPrice'
import { PromotionStrip } from '../PromotionStrip/PromotionStrip'
import { RoundelAgeRestriction } from '../RoundelAgeRestriction/RoundelAgeRestriction'

export type ProductCardProps = {
  /** The card renders nothing unless it has a name, a SKU and an image. */
  name?: string
  skuId?: string
  /**
   * The object itself is required, but `src` may be missing or empty and the card still renders.
   */
  image?: { src?: string }
  /**
   * Without a link the card gets no press handler, so no product is noted.
   */
  link?: string
  /**
   * Compared with `oldPrice` by strict equality, so pass both in the same type: 2 and "2" would
   * count as two different prices.
   */
  actualPrice?: string | number
  /**
   * When it is missing, the current price is also passed as the list price, and a single price is
   * drawn.
   */
  oldPrice?: string | number
  promotion?: string
  /** The rating, out of five stars. */
  rating?: number
  /**
   * The stars appear only when both this and `rating` are truthy. With 0 or NaN in either, the row
   * stays empty but keeps its height.
   */
  reviewsCount?: number
  is16Plus?: boolean
  is18Plus?: boolean
  /**
   * Leaving this out disables the button, just as false does.
   */
  isAvailable?: boolean
  productLabel?: ProductLabelRecord
  /**
   * Passed to the button, which calls it before requesting the change. The card sets no quantity,
   * so `qty` is the button's default of 1.
   */
  onAddToBasket?: (skuId: string, qty: number) => void
  /**
   * An empty string counts as absent, and the label built from the name is used.
   */
  accessibilityLabel?: string
  accessibilityHint?: string
}

/** The width in pixels at which the picture is requested. */
const RESOLUTION = 400

const viewLabel = (name: string) => translateTemplate`Tap to view product ${name}`
const viewHint = (name: string) => translateTemplate`Shows detail for product ${name}`
/**
 * The button's visible text is the same on every card, so the spoken label has to name the
 * product.
 */
const addLabel = (name: string) => translateTemplate`Tap to add product ${name} to basket`
const addHint = (name: string) => translateTemplate`Adds product ${name} to basket`

/** What the card shows beside the product's name. */
const wordsOf = ({
  productLabel,
  promotion,
  rating,
  reviewsCount,
  actualPrice,
  oldPrice,
}: ProductCardProps) =>
  [
    !productLabel?.image && productLabel?.textLabelInfo?.text,
    promotion,
    !!reviewsCount && !!rating && spokenRating(rating),
    !!oldPrice && !!actualPrice && oldPrice !== actualPrice && spokenEarlierPrice(oldPrice),
    spokenPrice(actualPrice || oldPrice),
  ]
    .filter(Boolean)
    .join(', ')

/**
 * Runs when a card with a link is pressed. The placeholder in the image address is filled with the
 * same width that the card's own picture requests, so "{resolution}" becomes "400" in both.
 */
const noteOf = ({ skuId, name, image, actualPrice, oldPrice, rating, promotion }: ProductCardProps) =>
  noteProduct({
    id: skuId,
    name,
    finalPrice: Number(actualPrice),
    listPrice: Number(oldPrice),
    rating,
    promotions: promotion ? [{ text: promotion }] : [],
    images: [[{ address: image?.src?.replace('{resolution}', String(RESOLUTION)) }]],
  })

/** The price takes two lines: the previous price and the current one. */
const PRICE_HEIGHT = LineHeight.SMALL + LineHeight.LARGE

/**
 * `marks` covers the picture and stacks the roundel and the promotion at its bottom, while `label`
 * leaves that stack for the top left corner. `information` grows and spreads its children, so in a
 * stretched card the price stays at the bottom, level with the button. The price's 43% width keeps
 * it clear of the button, which takes 50% from the right.
 */
const sheet = createStyles({
  marks: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'flex-end' },
  label: { position: 'absolute', top: 0, left: 0 },
  roundel: { alignSelf: 'flex-end', margin: 8 },
  information: { flexGrow: 1, justifyContent: 'space-between', gap: Spacing.S, padding: Spacing.S },
  price: { width: '43%', justifyContent: 'center' },
  add: {
    position: 'absolute',
    right: Spacing.S,
    bottom: Spacing.S,
    width: '50%',
    justifyContent: 'center',
  },
})

/** A product card that opens the product's page and has a button to add it to the basket. */
export function ProductCard(props: ProductCardProps) {
  const { name, skuId, image, actualPrice, promotion, rating, reviewsCount, is16Plus, productLabel } = props
  // Both hooks must stay above the early return, because React needs the same hooks to run on
  // every render.
  const styles = useStyles(sheet)
  const { fontScale } = useWindowSize()
  if (!name || !skuId || !image) return null
  // Every optional part has its space reserved, so that a list's cards are equally high before all are rendered.
  const scale = Math.max(1, Math.min(fontScale, fontScaleLimit(FontStyle.BUTTON)))
  // The scale never drops below 1: a font scale of 0.8 still reserves the full line height, and a
  // very large one stops at the button style's limit.
  const ratingHeight = { minHeight: scale * LineHeight.MEDIUM }
  const priceHeight = { minHeight: scale * PRICE_HEIGHT }
  return (
    <View style={presets.grow}>
      <CardLink
        properties={{
          link: props.link,
          shadowLevel: 2,
          accessibility: {
            testID: `product-card-${skuId}`,
            label: props.accessibilityLabel || viewLabel(name),
            hint: props.accessibilityHint || viewHint(name),
          },
        }}
        words={wordsOf(props)}
        onPress={props.link ? () => noteOf(props) : undefined}
        containerStyle={presets.grow}
      >
        <View>
          <ProductImage source={{ uri: image.src }} resolution={RESOLUTION} />
          <View style={styles.marks}>
            {productLabel && <ProductLabel {...productLabel} style={styles.label} />}
            {(is16Plus || props.is18Plus) && (
              <RoundelAgeRestriction is16Plus={is16Plus} style={styles.roundel} />
            )}
            {!!promotion && <PromotionStrip text={promotion} />}
          </View>
        </View>
        <View style={styles.information}>
          <ProductName name={String(name)} />
          <View style={ratingHeight}>
            {!!reviewsCount && !!rating && (
              <Rating
                rating={rating}
                reviewsCount={reviewsCount}
                hideCountAverage
                testID="product-card-ratings"
              />
            )}
          </View>
          <View style={[styles.price, priceHeight]}>
            <ProductPrice listPrice={props.oldPrice || actualPrice || ''} salePrice={actualPrice} />
          </View>
        </View>
      </CardLink>
      {/* The button is a sibling of the link: inside it, keyboards and screen readers could not reach it. */}
      <View style={[styles.add, priceHeight]}>
        <ButtonAddToBasket
          skuId={skuId}
          size="small"
          disabled={!props.isAvailable}
          onPress={props.onAddToBasket}
          accessibilityLabel={addLabel(name)}
          accessibilityHint={addHint(name)}
        />
      </View>
    </View>
  )
}
