import type { BasketItem } from '@/analytics/tracking/shopping'
import { buildAddToBasketMessage, outcomeOf, wasAdded, type AddedBasket } from '@/basket/addingRules'
import { translateTemplate } from '@/regional/translation'

export type BundleItem = {
  /** The SKU's id. */
  skuid?: string | null
  /** The id that all variants of the product share. */
  variantId?: string | null
  title?: string | null
  /** A decimal number, such as "4.99". */
  price?: string | null
  available?: boolean | null
  thumbnail?: string | null
}

/** Returns NaN for a missing or invalid price. `Number` alone would turn an empty one into 0. */
export const priceOf = ({ price }: BundleItem): number => (price ? Number(price) : NaN)

export const availableIn = (items: BundleItem[]): string[] =>
  items.flatMap(({ skuid, available }) => (skuid && available ? [skuid] : []))

export const selectedIn = (items: BundleItem[], selection: string[]): BundleItem[] =>
  items.filter(({ skuid }) => skuid && selection.includes(skuid))

const countText = (count: number) => translateTemplate`${count} item(s) added to basket`

/** Says how many products were added to the basket, and why others were not. */
export function addedMessage(answer: AddedBasket, skuIds: string[]): string {
  const refused = skuIds.filter((skuId) => !wasAdded(answer, skuId))
  const reasons = refused.map((skuId) => buildAddToBasketMessage(outcomeOf(answer, skuId)))
  const count = skuIds.length - refused.length
  return [...(count ? [countText(count)] : []), ...new Set(reasons)].join('. ')
}

export const trackedItem = (item: BundleItem): BasketItem => ({
  item_id: item.skuid ?? '',
  item_name: item.title,
  item_variant: item.variantId,
  price: priceOf(item),
  quantity: 1,
  item_list_id: 'product-bundle',
  item_list_name: 'Product Bundle',
})
