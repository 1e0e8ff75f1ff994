/*
 * Turns the articles into the full product records of one site, with texts, prices and offers in
 * its language and currency. An article's ids seed the brand, reviews and pictures, while its
 * stock, flags and details come from other modules. Records are built for all articles at a site's
 * first request and then kept, because each one also searches the whole article list for its
 * variants.
 */
import { chance, numberFor } from '../core/chance'
import { mediaAddress, picturePath, productViews } from '../pictures/pictures'
import type { Site } from '../regions/sites'
import { articles, type Article } from './articles'
import { brands } from './brands'
import { detailsOf } from './details'
import { flagsOf } from './flags'
import { kindOf } from './kinds'
import { offerFor, reduced } from './offers'
import { localPrice, sizeText, unitPrice } from './prices'
import { pathOf } from './range'
import { stockOf } from './stock'
import { capitalised, inLanguageOf } from '../core/words'

/**
 * Splitting accents off with NFD must come first, or "é" would turn into a gap instead of "e".
 * Trimming before the hyphens go in keeps them off both ends: "Lion’s Mane Café!" becomes
 * "lions-mane-cafe".
 */
const slugOf = (text: string) =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/[\u0300-\u036f’]/g, '')
    .replace(/[^a-z0-9]+/g, ' ')
    .trim()
    .replaceAll(' ', '-')

/**
 * Keyed by product and not by SKU, so the sizes and flavours of a line agree. Callers must allow
 * for null.
 */
function brandOf({ brand, productId }: Article, site: Site) {
  if (chance(`brand of ${productId}`) < 0.015) return null
  const { name, about } = brands[brand]
  return { id: numberFor(brand, 4), name, slug: brand, description: inLanguageOf(site)(about) }
}

/** All articles of a product line share one rating and review count. New products have no reviews yet. */
function reviewsOf({ productId, popularity }: Article): Record<'rating' | 'numberOfReviews', number | null> {
  if (chance(`new ${productId}`) < 0.07) return { rating: null, numberOfReviews: null }
  const numberOfReviews = 1 + Math.round(popularity * 1.7 + 30 * chance(`reviews ${productId}`))
  // The average must be one that this many whole-star ratings can produce.
  const stars = Math.round((3.5 + 1.5 * chance(`rating ${productId}`) ** 0.6) * numberOfReviews)
  // With 7 reviews and 30 stars, 300 / 7 rounds to 43, which gives 4.3.
  return { rating: Math.round((10 * stars) / numberOfReviews) / 10, numberOfReviews }
}

/** All resolutions show the same vector drawing. */
const resolutions = [370, 740, 1110]

/** The first set is for tiles, the others for the product's page. */
const imagesOf = ({ skuId }: Article) =>
  chance(`pictures ${skuId}`) < 0.01
    ? []
    : [productViews[0], ...productViews].map((view) =>
        resolutions.map((resolution) => ({
          id: `${skuId}-${view}-${resolution}`,
          address: mediaAddress(picturePath.product(skuId, view)),
          resolution,
        })),
      )

const nameOf = ({ name, kind, size }: Article, site: Site) =>
  `${inLanguageOf(site)(name)}, ${sizeText(kind, size, site)}`

/** Products of one brand and category share an offer. */
const offerOf = ({ brand, trail, skuId, isSeparate }: Article) =>
  offerFor(isSeparate ? `separate ${skuId}` : `${brand} ${pathOf(trail)}`)

/**
 * Converts first and discounts second, rounding to a shelf price at each step: £20 becomes €23.49,
 * and with 0.75 left to pay €17.49. An offer that works in the basket leaves both prices equal.
 */
function pricesOf(article: Article, site: Site) {
  const listPrice = localPrice(article.pounds, site)
  return { listPrice, finalPrice: reduced(listPrice, offerOf(article)) }
}

/** For each dimension (size, flavour), lists the products that differ from this one in that dimension only. */
function variantsOf(shown: Article, site: Site) {
  const say = inLanguageOf(site)
  const ways = [
    {
      name: 'flavour',
      value: ({ flavour }: Article) => capitalised(say(flavour ?? ['', ''])),
      other: 'size',
    },
    { name: 'size', value: ({ kind, size }: Article) => sizeText(kind, size, site), other: 'flavour' },
  ] as const
  return ways.flatMap(({ name, value, other }) => {
    // Holds the other dimension fixed. The shown article matches itself, so a single member means
    // there is nothing to choose and the dimension is left out.
    const members = articles.filter(
      (article) => article.productId === shown.productId && article[other] === shown[other],
    )
    if (members.length === 1) return []
    const values = members.map((article) => ({
      id: `${article.skuId}-${name}`,
      value: value(article),
      productId: article.productId,
      product: { id: article.productId, name: say(article.lineName) },
      isPromotion: Boolean(offerOf(article)),
      sku: {
        id: article.skuId,
        name: nameOf(article, site),
        finalPrice: pricesOf(article, site).finalPrice,
        isActive: true,
        isPublished: true,
      },
    }))
    return [{ id: `${shown.skuId}-${name}`, name, values }]
  })
}

/**
 * Points are counted from whole cents, so a floating-point error cannot cost one: 17.49 at 10
 * points per unit gives 174. In `quantity`, a pack of 12 bars reports 55 g with a multiplier.
 * Fields written after the spreads win over equal names within them.
 */
function productOf(article: Article, site: Site) {
  const { skuId, productId, kind, size, trail, sold } = article
  const say = inLanguageOf(site)
  const lineName = say(article.lineName)
  const { listPrice, finalPrice } = pricesOf(article, site)
  const offer = offerOf(article)
  const status = stockOf(article)
  const { measure, each } = kindOf(kind)
  return {
    id: skuId,
    name: nameOf(article, site),
    slug: slugOf(lineName),
    product: { id: productId, name: lineName },
    brand: brandOf(article, site),
    images: imagesOf(article),
    availability: { status },
    listPrice,
    finalPrice,
    points: Math.floor((Math.round(finalPrice * 100) * site.pointsPerCurrencyUnit) / 100),
    pricePerUom: unitPrice(finalPrice, kind, size, site),
    quantity: {
      hasMultiplier: Boolean(each && size > 1),
      unit: typeof measure === 'object' ? say(measure.many) : measure,
      value: each ?? size,
    },
    promotions: offer ? [{ text: say(offer.text), slug: offer.slug, isBanner: Boolean(offer.seasonal) }] : [],
    seasonal: Boolean(offer?.seasonal),
    stockPromotionThreshold:
      status === 'LOWINSTOCK' && offer
        ? { key: say(['Only while stocks last', 'Zolang de voorraad strekt']) }
        : null,
    primaryCategory: { slug: trail.at(-1)?.slug ?? '', path: pathOf(trail) },
    categorySlugs: trail.map(({ slug }) => slug),
    variants: variantsOf(article, site),
    ...reviewsOf(article),
    ...flagsOf(article, status, site),
    ...detailsOf(article, site),
    // The app does not query these fields, but other parts of the sandbox use them.
    barcode: article.barcode,
    use: kindOf(kind).use,
    sold,
    stock: article.stock,
  }
}

/**
 * Follows from what `productOf` returns, so a field added there appears here too.
 */
export type Product = ReturnType<typeof productOf>

/**
 * Filled per site id and never cleared here, so later changes to the articles do not reach a site
 * that has been built.
 */
const bySite = new Map<number, Map<string, Product>>()

/** Returns a site's products by SKU id, in its language and currency. */
export function productsIn(site: Site) {
  // Callers receive the cached map itself; changing it or its products affects all later calls for
  // that site.
  const products =
    bySite.get(site.id) ?? new Map(articles.map((article) => [article.skuId, productOf(article, site)]))
  bySite.set(site.id, products)
  return products
}
