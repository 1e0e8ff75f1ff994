import { productsIn, type Product } from '../assortment/products'
import { roundAmount } from '../assortment/prices'
import { canBeBought } from '../assortment/selections'
import { chance } from '../core/chance'
import { inLanguageOf, type Words } from '../core/words'
import type { Site } from '../regions/sites'

type Optional<T> = T | null | undefined
/** A filter as the app sends it. Only the id counts, because the web shop's links use names of their own. */
export type FilterInput = {
  name?: Optional<string>
  id?: Optional<string>
  values?: Optional<Optional<string>[]>
}

type Value = { id: string; name: string }
type Facet = { id: string; name: Words; valuesOf(product: Product, site: Site): Value[] }

const bounds = [0, 5, 10, 20, Infinity]

function priceBand({ finalPrice }: Product, site: Site): Value[] {
  const at = bounds.findIndex((bound) => finalPrice < bound)
  const [from = 0, to = 0] = bounds.slice(at - 1)
  const whole = (amount: number) => roundAmount(amount, site)
  const words: Words =
    at === 1
      ? [`Under ${whole(to)}`, `Tot ${whole(to)}`]
      : to === Infinity
        ? [`${whole(from)} and over`, `Vanaf ${whole(from)}`]
        : [`${whole(from)} to ${whole(to)}`, `${whole(from)} tot ${whole(to)}`]
  return [{ id: `${from}-${to}`, name: inLanguageOf(site)(words) }]
}

const starsAndUp = ({ rating }: Product, site: Site): Value[] =>
  [4.5, 4, 3]
    .filter((stars) => rating !== null && rating >= stars)
    .map((stars) => ({
      id: `${stars}`,
      name: inLanguageOf(site)([`${stars} stars and up`, `Vanaf ${`${stars}`.replace('.', ',')} sterren`]),
    }))

/** Skin and hair both have a value "dry": the id of a value says nothing without its group. */
const typesIn =
  (category: string, types: Record<string, Words>): Facet['valuesOf'] =>
  ({ id, primaryCategory }, site) =>
    Object.entries(types)
      .filter(([type]) => primaryCategory.path.includes(category) && chance(`${id} for ${type}`) < 0.5)
      .map(([type, name]) => ({ id: type, name: inLanguageOf(site)(name) }))

const facets: Facet[] = [
  {
    id: 'offers',
    name: ['Offers', 'Aanbiedingen'],
    valuesOf: ({ promotions }) => promotions.map(({ slug, text }) => ({ id: slug, name: text })),
  },
  {
    id: 'brand',
    name: ['Brand', 'Merk'],
    valuesOf: ({ brand }) => (brand ? [{ id: brand.slug, name: brand.name }] : []),
  },
  {
    id: 'free_from',
    name: ['Free from', 'Vrij van'],
    valuesOf: ({ freeFrom }) => freeFrom.map(({ slug, text }) => ({ id: slug, name: text })),
  },
  {
    id: 'skin_type',
    name: ['Skin type', 'Huidtype'],
    valuesOf: typesIn('/skin-care', {
      dry: ['Dry skin', 'Droge huid'],
      oily: ['Oily skin', 'Vette huid'],
    }),
  },
  {
    id: 'hair_type',
    name: ['Hair type', 'Haartype'],
    valuesOf: typesIn('/hair-care', {
      dry: ['Dry hair', 'Droog haar'],
      oily: ['Oily hair', 'Vet haar'],
    }),
  },
  { id: 'rating', name: ['Rating', 'Beoordeling'], valuesOf: starsAndUp },
  { id: 'price', name: ['Price', 'Prijs'], valuesOf: priceBand },
  {
    id: 'availability',
    name: ['Availability', 'Beschikbaarheid'],
    valuesOf: (product, site) =>
      canBeBought(product) ? [{ id: 'in-stock', name: inLanguageOf(site)(['In stock', 'Op voorraad']) }] : [],
  },
]

/** Sorts by number where the ids are numbers, and otherwise by name. */
const inOrder = (a: Value, b: Value) => parseFloat(a.id) - parseFloat(b.id) || a.name.localeCompare(b.name)

/** Lists all values that a site's products have, so that a real filter can be told from a typo. */
const knownValues = (facet: Facet, site: Site) =>
  new Map(
    [...productsIn(site).values()]
      .flatMap((product) => facet.valuesOf(product, site))
      .sort(inOrder)
      .map((value) => [value.id, value]),
  )

/** Returns the products that pass the filters, and the remaining choices. Unknown groups and values are ignored. */
export function filtered(products: Product[], filters: Optional<Optional<FilterInput>[]>, site: Site) {
  const groups = facets.map((facet) => {
    const known = knownValues(facet, site)
    const asked = filters
      ?.filter((filter) => filter?.id === facet.id)
      .flatMap((filter) => filter?.values ?? [])
    const chosen = new Set(asked?.filter((id) => typeof id === 'string' && known.has(id)))
    const has = (product: Product) =>
      !chosen.size || facet.valuesOf(product, site).some(({ id }) => chosen.has(id))
    return { facet, known, chosen, has }
  })
  /** Values of one group are alternatives, so its counts depend only on the choices in the other groups. */
  const valuesIn = ({ facet, known, chosen }: (typeof groups)[number]) => {
    const counts = new Map<string, number>()
    products
      .filter((product) => groups.every((group) => group.facet === facet || group.has(product)))
      .flatMap((product) => facet.valuesOf(product, site))
      .forEach(({ id }) => counts.set(id, (counts.get(id) ?? 0) + 1))
    return [...known.values()]
      .filter(({ id }) => counts.has(id) || chosen.has(id))
      .map((value) => ({ ...value, count: counts.get(value.id) ?? 0 }))
  }
  const named = groups.map((group) => ({
    id: group.facet.id,
    name: inLanguageOf(site)(group.facet.name),
    values: valuesIn(group),
    chosen: [...group.chosen],
  }))
  return {
    products: products.filter((product) => groups.every(({ has }) => has(product))),
    availableFilters: named.filter(({ values }) => values.length),
    selectedFilters: named
      .filter(({ chosen }) => chosen.length)
      .map(({ id, name, chosen }) => ({ id, name, values: chosen })),
  }
}
