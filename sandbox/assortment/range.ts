import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { brands, type BrandSlug } from './brands'
import { flavours, ingredients, type Flavour, type Ingredient } from './ingredients'
import { kinds, type KindName } from './kinds'
import { stocks, type Stock } from './stock'
import type { Words } from '../core/words'

/** A product line is sold in several sizes and flavours. */
export type Line = {
  name: Words
  kind: KindName
  brand: BrandSlug
  ingredient: Ingredient
  /** The price of the first size, in pounds. */
  price: number
  sizes: number[]
  flavours: Flavour[]
  /** Gives each variant its own offer and the first size no subscription. Otherwise all variants share both. */
  isSeparate: boolean
  /** Set only where range.txt declares a stock state. */
  stock?: Stock
}

export type Category = { slug: string; name: Words; lines: Line[]; categories: Category[] }

const known = <T extends string>(table: Record<T, unknown>, key = '') => {
  if (!Object.hasOwn(table, key)) throw new Error(`range.txt names "${key}", which is not in its table.`)
  return key as T
}
const allKnown = <T extends string>(table: Record<T, unknown>, keys = '') =>
  keys
    .split(' ')
    .filter(Boolean)
    .map((key) => known(table, key))

/**
 * Reads the range, an outline of categories as in Markdown:
 *
 *     ## slug | English | Dutch
 *     kind: brands, which take turns / flavours, if any
 *     English | Dutch | ingredient | price in pounds of the first size | sizes [ | marks: separate, or a stock]
 */
function readRange(text: string) {
  const root: Category = { slug: '', name: ['', ''], lines: [], categories: [] }
  const open = [root]
  let shelf = {
    kind: known(kinds, 'box'),
    brands: allKnown(brands, 'fernhall'),
    flavours: allKnown(flavours),
  }
  let turn = 0
  for (const row of text.split('\n').filter(Boolean)) {
    const [, marks, kind, rest = ''] = /^(?:(#+) |(\w+): )?(.*)$/.exec(row) ?? []
    const [first = '', second = '', third = '', price, sizes = '', marked = ''] = rest.split(' | ')
    if (marks) {
      const category: Category = { slug: first, name: [second, third], lines: [], categories: [] }
      open.length = marks.length
      open.at(-1)?.categories.push(category)
      open.push(category)
    } else if (kind) {
      const [takingTurns, tastes] = rest.split(' / ')
      shelf = {
        kind: known(kinds, kind),
        brands: allKnown(brands, takingTurns),
        flavours: allKnown(flavours, tastes),
      }
      turn = 0
    } else {
      open.at(-1)?.lines.push({
        name: [first, second],
        kind: shelf.kind,
        brand: shelf.brands[turn++ % shelf.brands.length] ?? 'fernhall',
        ingredient: known(ingredients, third),
        price: Number(price),
        sizes: sizes.split(' ').map(Number),
        flavours: shelf.flavours,
        isSeparate: marked.includes('separate'),
        stock: allKnown(stocks, marked.replace('separate', ''))[0],
      })
    }
  }
  return root.categories
}

export const mainCategories = readRange(readFileSync(join(__dirname, 'range.txt'), 'utf8'))

/** A trail lists a category's ancestors, followed by the category itself. */
export type Trail = [...Category[], Category]

const trailsBelow =
  (above: Category[]) =>
  (category: Category): Trail[] => {
    const trail: Trail = [...above, category]
    return [trail, ...category.categories.flatMap(trailsBelow(trail))]
  }

export const trails = mainCategories.flatMap(trailsBelow([]))

export const pathOf = (trail: Category[]) => trail.map(({ slug }) => slug).join('/')

/** Finds a category by its full path, as in links, or by its own slug. */
export const trailTo = (category: string) =>
  trails.find((trail) => pathOf(trail) === category || trail.at(-1)?.slug === category)
