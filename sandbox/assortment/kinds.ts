/*
 * Defines the forms in which goods are sold and ties each to a package picture, a use and a
 * measure. The measure decides how the price code reads an article's size: as a count of named
 * pieces, as grams or millilitres, or as a number of items in a multipack. Code elsewhere gets
 * these facts through the lookup at the end.
 */
import type { PackName } from '../pictures/packs'
import type { Words } from '../core/words'

/** The use selects a product's texts: how to use it, how to store it and why it is recommended. */
export type Use =
  'supplement' | 'remedy' | 'sport' | 'food' | 'drink' | 'tea' | 'care' | 'wash' | 'single' | 'scent' | 'home'

/** Goods are measured in grams, millilitres or named pieces. A kind's `each` is the size of one item in a multipack. */
type Measure = 'g' | 'ml' | { one: Words; many: Words }

/**
 * Where `each` is set, an article's size counts items: a `proteinBar` of size 12 means 12 x 55 g,
 * so 660 g in total. Without it, the size itself is the amount, and 500 means 500 g.
 */
export type Kind = { pack: PackName; use: Use; measure: Measure; each?: number }

/**
 * An object instead of 'g' or 'ml' marks goods that are counted; other code tests for it with
 * `typeof measure === 'object'`.
 */
const pieces = (one: Words, many: Words): Measure => ({ one, many })

/**
 * Shared by plain and effervescent tablets, which differ only in their package.
 */
const tablets = pieces(['tablet', 'tablet'], ['tablets', 'tabletten'])
const capsules = pieces(['capsule', 'capsule'], ['capsules', 'capsules'])
const bags = pieces(['bag', 'zakje'], ['bags', 'zakjes'])
const items = pieces(['piece', 'stuk'], ['pieces', 'stuks'])

/**
 * `satisfies` checks the entries and keeps the exact keys for `KindName`.
 */
export const kinds = {
  tablets: { pack: 'jar', use: 'supplement', measure: tablets },
  capsules: { pack: 'jar', use: 'supplement', measure: capsules },
  gummies: { pack: 'jar', use: 'supplement', measure: pieces(['gummy', 'gummy'], ['gummies', 'gummies']) },
  fizz: { pack: 'fizzTube', use: 'supplement', measure: tablets },
  lozenges: {
    pack: 'carton',
    use: 'supplement',
    measure: pieces(['lozenge', 'zuigtablet'], ['lozenges', 'zuigtabletten']),
  },
  supplementPowder: { pack: 'pouch', use: 'supplement', measure: 'g' },
  supplementDrops: { pack: 'dropper', use: 'supplement', measure: 'ml' },
  drops: { pack: 'dropper', use: 'remedy', measure: 'ml' },
  syrup: { pack: 'bottle', use: 'remedy', measure: 'ml' },
  balm: { pack: 'pot', use: 'care', measure: 'ml' },
  proteinPowder: { pack: 'tub', use: 'sport', measure: 'g' },
  proteinBar: { pack: 'bar', use: 'food', measure: 'g', each: 55 },
  snackBar: { pack: 'bar', use: 'food', measure: 'g', each: 40 },
  pouch: { pack: 'pouch', use: 'food', measure: 'g' },
  box: { pack: 'carton', use: 'food', measure: 'g' },
  chocolate: { pack: 'slab', use: 'food', measure: 'g' },
  spread: { pack: 'honeyJar', use: 'food', measure: 'g' },
  kitchenBottle: { pack: 'bottle', use: 'food', measure: 'ml' },
  juice: { pack: 'bottle', use: 'drink', measure: 'ml' },
  can: { pack: 'can', use: 'drink', measure: 'ml', each: 250 },
  plantMilk: { pack: 'brick', use: 'drink', measure: 'ml' },
  tea: { pack: 'teaBox', use: 'tea', measure: bags },
  looseTea: { pack: 'pouch', use: 'tea', measure: 'g' },
  cream: { pack: 'pot', use: 'care', measure: 'ml' },
  tube: { pack: 'tube', use: 'care', measure: 'ml' },
  serum: { pack: 'dropper', use: 'care', measure: 'ml' },
  lotion: { pack: 'pump', use: 'care', measure: 'ml' },
  stick: { pack: 'stick', use: 'care', measure: 'g' },
  sun: { pack: 'flask', use: 'care', measure: 'ml' },
  wash: { pack: 'flask', use: 'wash', measure: 'ml' },
  pumpWash: { pack: 'pump', use: 'wash', measure: 'ml' },
  tubeWash: { pack: 'tube', use: 'wash', measure: 'ml' },
  soap: { pack: 'soap', use: 'wash', measure: 'g' },
  essentialOil: { pack: 'dropper', use: 'scent', measure: 'ml' },
  roomSpray: { pack: 'spray', use: 'scent', measure: 'ml' },
  candle: { pack: 'candle', use: 'scent', measure: 'g' },
  softPack: { pack: 'softPack', use: 'single', measure: items },
  cleaner: { pack: 'spray', use: 'home', measure: 'ml' },
  laundry: { pack: 'flask', use: 'home', measure: 'ml' },
  homeBox: { pack: 'carton', use: 'home', measure: items },
} satisfies Record<string, Kind>

export type KindName = keyof typeof kinds

/**
 * Widens the result to `Kind`. The table's own type has no `each` on most entries, so
 * destructuring it from a direct lookup would not compile.
 */
export const kindOf = (name: KindName): Kind => kinds[name]
