import { chance, numberFor } from '../core/chance'
import type { MotifName } from '../pictures/motifs'
import { flavours, ingredients, type Substance } from './ingredients'
import { priceOfSize } from './prices'
import { pathOf, trails, type Line, type Trail } from './range'
import { stockOf } from './stock'
import type { Words } from '../core/words'

/** An article is one size of one flavour, the unit that goes into a basket. It is the same on all sites. */
export type Article = Pick<Line, 'kind' | 'brand' | 'isSeparate' | 'stock'> & {
  skuId: string
  /** Shared by all sizes and flavours of a line. */
  productId: string
  barcode: string
  lineName: Words
  /** The name includes the flavour but not the size. */
  name: Words
  size: number
  isFirstSize: boolean
  flavour?: Words
  substance: Substance
  motif: MotifName
  colour: string
  trail: Trail
  pounds: number
  /** The number sold this week. */
  sold: number
  /** All articles of a product line have the same popularity. */
  popularity: number
}

/** The barcode starts with a 2, like all codes that a shop issues itself. */
function barcodeOf(skuId: string) {
  const code = `2900${skuId.padStart(8, '0')}`
  const sum = [...code].reduce((total, digit, i) => total + Number(digit) * (i % 2 ? 3 : 1), 0)
  return `${code}${(10 - (sum % 10)) % 10}`
}

const articlesOf =
  (trail: Trail) =>
  (line: Line): Article[] => {
    const { kind, brand, isSeparate, stock, ingredient, price, sizes, name } = line
    const key = `${pathOf(trail)} ${name[0]}`
    const substance = ingredients[ingredient]
    const popularity = chance(`popularity ${key}`) ** 4 * 900
    return (line.flavours.length ? line.flavours : [undefined]).flatMap((flavour) =>
      sizes.map((size) => {
        const taste = flavour && flavours[flavour]
        const skuId = numberFor(`${key} ${flavour} ${size}`, 6)
        const isYetToCome = stockOf({ skuId, stock }) === 'NOTAVAILABLE'
        return {
          kind,
          brand,
          isSeparate,
          stock,
          skuId,
          productId: numberFor(key, 8),
          barcode: barcodeOf(skuId),
          lineName: name,
          name: taste ? [`${name[0]} ${taste.name[0]}`, `${name[1]} ${taste.name[1]}`] : name,
          size,
          isFirstSize: size === sizes[0],
          flavour: taste?.name,
          substance,
          motif: taste?.motif ?? substance.motif,
          colour: taste?.colour ?? substance.colour,
          trail,
          pounds: priceOfSize(price, size / (sizes[0] ?? size)),
          sold: isYetToCome ? 0 : Math.round(popularity * (0.4 + chance(`sold ${skuId}`))),
          popularity,
        }
      }),
    )
  }

export const articles = trails.flatMap((trail) => trail.at(-1)?.lines.flatMap(articlesOf(trail)) ?? [])
