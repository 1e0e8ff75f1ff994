/** @jest-environment node */
import { Kind, print } from 'graphql'
import { brands } from '../assortment/brands'
import { productsIn, type Product } from '../assortment/products'
import { mainCategories, trails } from '../assortment/range'
import { catalogue } from './catalogue'
import { oneOfEach } from '../core/oneOfEach'
import { documents, served } from '../core/testing'
import { sandbox } from '../handler'
import { picturePath } from '../pictures/pictures'
import { sites, type Site } from '../regions/sites'

/**
 * The third argument ends the response, so a request that the sandbox passes on gets an answer
 * instead of hanging.
 */
const server = served((req, res) => sandbox(req, res, () => res.end()))

const everySite = sites.map((site) => ({ site, products: [...productsIn(site).values()] }))

/**
 * Counts the distinct keys. The result equals the list's length exactly when no two items share a
 * key.
 */
const different = <T>(list: T[], key: (item: T) => unknown) => new Set(list.map(key)).size

it('gives no two products, product lines or brands the same id', () => {
  const records: ((product: Product) => [id?: string, name?: string])[] = [
    ({ id, barcode }) => [id, barcode],
    ({ product }) => [product.id, product.name],
    ({ brand }) => [brand?.id, brand?.name],
  ]
  for (const { products } of everySite) {
    expect(different(products, ({ id }) => id)).toBe(products.length)
    for (const record of records) {
      // There are never fewer pairs than distinct ids or distinct names, so equal counts mean that
      // each id has one name and each name one id. The pairs (1, A) and (2, A) give two pairs and
      // two ids but one name, and fail.
      const pairs = different(products, (product) => record(product).join())
      expect([
        different(products, (one) => record(one)[0]),
        different(products, (one) => record(one)[1]),
      ]).toEqual([pairs, pairs])
    }
  }
})

/** Reads grams, millilitres or pieces from the end of a name: "90 tablets", "1,5 l", "12 x 55 g". */
function amountIn(name: string) {
  // "Tea, 12 x 55 g" gives 12 × 55 = 660, and "Juice, 1,5 l" gives 1.5 × 1000 = 1500. A name
  // without an amount gives 0, which makes the unit price infinite, so the product is reported as
  // wrong.
  const [, times = '1', number = '', unit = ''] = /, (?:(\d+) x )?([\d.,]+) ([^,]+)$/.exec(name) ?? []
  return Number(times) * Number(number.replace(',', '.')) * (['kg', 'l'].includes(unit) ? 1000 : 1)
}

/** Parses a unit price such as "£1.30 per 100 g". */
function toldBy(pricePerUom: string) {
  // "£1.30 per 100 g" gives 1.3 and 100; "per kg" has no number, so it counts as 1 × 1000. A
  // separator before three digits marks thousands and is removed first: "1.250,00" becomes 1250.
  const [, price = '', number = '1', unit = ''] = /([\d.,]+) per (?:(\d+) )?(.+)$/.exec(pricePerUom) ?? []
  return {
    price: Number(price.replace(/[.,](?=\d{3})/, '').replace(',', '.')),
    amount: Number(number) * (['kg', 'l'].includes(unit) ? 1000 : 1),
  }
}

/**
 * The largest share of the list price that may still be asked under an offer: at 0.5, something
 * listed at 10 may cost 5 at most. An offer that isn't named here allows the full price.
 */
const highestShare: Record<string, number> = {
  'better-than-half-price': 0.5,
  'new-lower-prices': 0.95,
  summer: 0.95,
}

it('has unit prices, points and offers that match the prices', () => {
  const wrong = everySite.flatMap(({ site, products }) =>
    products.filter(({ name, finalPrice, listPrice, points, pricePerUom, promotions }) => {
      // For 200 g at 2.60, told as 1.30 per 100 g, the check is 2.60 / 200 × 100 = 1.30. Rounding
      // to two decimals can shift the told price by 0.005; the limit of 0.0051 leaves a little
      // room for floating point.
      const told = toldBy(pricePerUom)
      // Points are rounded down: if 12.5 are earned, only 12 passes, being a whole number no
      // higher than 12.5 and above 11.5.
      const earned = finalPrice * site.pointsPerCurrencyUnit
      return !(
        Math.abs(told.price - (finalPrice / amountIn(name)) * told.amount) < 0.0051 &&
        Number.isInteger(points) &&
        points <= earned &&
        points > earned - 1 &&
        finalPrice <= listPrice * (highestShare[promotions[0]?.slug ?? ''] ?? 1)
      )
    }),
  )
  // Comparing lists makes a failure print the products concerned.
  expect(wrong).toEqual([])
})

it('has goods in every category, and some of every stock status', () => {
  for (const { site, products } of everySite) {
    const filled = new Set(products.flatMap(({ categorySlugs }) => categorySlugs))
    // The last step of a trail is the category itself; the steps before it are its parents.
    const slugs = trails.map((trail) => trail.at(-1)?.slug)
    // The site's id stands on both sides just to show in a failure which site lacks goods.
    expect([site.id, slugs.filter((slug) => !filled.has(slug ?? ''))]).toEqual([site.id, []])
    expect(different(slugs, (slug) => slug)).toBe(slugs.length)
    expect(different(products, ({ availability }) => availability.status)).toBe(7)
  }
})

it('has a product whose variants differ in price, offer, stock and subscription', () => {
  const facts: ((product: Product) => unknown)[] = [
    ({ finalPrice }) => finalPrice,
    ({ promotions }) => promotions[0]?.slug,
    ({ availability }) => availability.status,
    ({ isSubscribable }) => isSubscribable,
  ]
  for (const { products } of everySite) {
    const lines = new Set(products.map(({ product }) => product.id))
    // A line counts only if each of the four facts takes at least two values among its variants.
    // One such line per site is enough.
    const mixed = [...lines].filter((id) => {
      const variants = products.filter(({ product }) => product.id === id)
      return facts.every((fact) => different(variants, fact) > 1)
    })
    expect(mixed).not.toEqual([])
  }
})

/** The app's operations that the catalogue answers. */
const operations = documents.definitions.flatMap((definition) => {
  // Fragments are skipped here; the operations that remain are judged by the first field they
  // select.
  if (definition.kind !== Kind.OPERATION_DEFINITION) return []
  const [field] = definition.selectionSet.selections
  return field?.kind === Kind.FIELD && Object.hasOwn(catalogue, field.name.value)
    ? (definition.name?.value ?? [])
    : []
})

type Result = { data: Record<string, unknown>; errors?: { message: string }[] }

/**
 * The whole set of documents is sent each time, so that fragments are at hand, and operationName
 * picks the one to run.
 */
async function run(operationName: string, variables: object, site?: Site) {
  const { ask } = await server
  const { text } = await ask('POST', '/api/graphql', {
    headers: site && { 'site-id': `${site.id}` },
    body: JSON.stringify({ query: print(documents), operationName, variables }),
  })
  return JSON.parse(text) as Result
}

/**
 * Looks inside nested values: { a: { b: null }, c: [] } is empty, but 0, false and '' count as
 * content.
 */
const isEmpty = (value: unknown): boolean =>
  value === null ||
  (typeof value === 'object' && (Object.values(value).length === 0 || Object.values(value).every(isEmpty)))

it.each(everySite)('answers each of the app’s operations on site $site.id', async ({ site, products }) => {
  const [shown, other] = products.filter(({ numberOfReviews }) => Number(numberOfReviews) > 50)
  // The ids are in the reverse of catalogue order with an unknown one between them, so the search
  // check below proves that the given order is kept and the unknown id left out.
  const skuIds = [other?.id, 'gone', shown?.id]
  // One set of variables serves every operation, because GraphQL ignores those that an operation
  // doesn't declare.
  const variables = {
    skuId: shown?.id,
    productId: shown?.product.id,
    skuIds,
    categoryName: shown?.primaryCategory.slug,
    barcode: shown?.barcode,
    input: { config: 'plp-mobile', skuIds },
    pageNumber: 1,
    pageSize: 10,
    och: '',
    email: 'emma@example.com',
    sku: shown?.id,
  }
  const answers: Record<string, Result> = {}
  for (const name of operations) answers[name] = await run(name, variables, site)
  // An answer with errors fails even if it also has data.
  const failed = Object.entries(answers).filter(([, { data, errors }]) => errors ?? isEmpty(data))
  expect(failed).toEqual([])
  expect(answers.GetProducts?.data.searchResults).toMatchObject({
    products: [{ id: other?.id }, { id: shown?.id }],
  })
  expect(answers.productBarcode?.data.productBarcode).toMatchObject({ skuId: shown?.id })
  expect(answers.ProductDetail?.data.productDetail).toMatchObject({ name: shown?.name })
})

it('serves a picture at each picture address of its products, categories and brands', async () => {
  const { ask, origin } = await server
  const products = oneOfEach(everySite[0]?.products ?? [], ({ use }) => use)
  const pages = await Promise.all(products.map(({ id }) => run('ProductDetail', { skuId: id })))
  // Takes the addresses from the answers themselves and strips the origin, as ask is given paths.
  const given = [...JSON.stringify(pages).matchAll(/http[^"]+\.svg/g)].map(([address]) =>
    address.replace(origin, ''),
  )
  const ours = [
    ...oneOfEach(everySite[0]?.products ?? [], ({ categorySlugs }) => categorySlugs.at(-1)).map(({ id }) =>
      picturePath.product(id),
    ),
    ...mainCategories.map(({ slug }) => picturePath.category(slug)),
    ...['garden', 'gifts', 'delivery'].map((theme) => picturePath.banner(theme, 800, 300, 'clear')),
    ...Object.keys(brands).map(picturePath.brand),
  ]
  for (const address of new Set([...given, ...ours])) {
    const { status, headers, text } = await ask('GET', address)
    // These words appear in the SVG text when a missing value or a failed sum has been written
    // into it.
    const isSound = text.startsWith('<svg') && !/NaN|undefined|Infinity/.test(text)
    expect([address, status, headers['content-type'], isSound]).toEqual([address, 200, 'image/svg+xml', true])
  }
  // Includes banner sizes that are refused and "constructor", a name that plain objects inherit
  // and that a careless lookup would therefore find.
  const unknown = [
    'product/1-front',
    'banner/vitamins-9999x1',
    'banner/vitamins-0x0',
    'constructor/x',
    'mark/constructor',
    'x',
  ]
  for (const name of unknown) expect((await ask('GET', `/media/${name}.svg`)).status).toBe(404)
}, 20_000)
