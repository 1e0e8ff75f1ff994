import type { ProductTile } from '../productTile'

/** What a product's page and the reports call the list from which it was opened. */
export type ListName = { id: string; name?: string }

/** More than the platform's own encoding leaves as it is. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  )

/** The product's page. Its link tells the place in the list, counted from 1. */
export function productLink({ id = '', skuId }: ProductTile, list: ListName, index: number): string {
  const query = Object.entries({
    skuid: skuId,
    'analytics[listId]': list.id,
    'analytics[listName]': list.name,
    'analytics[listIndex]': index + 1,
  })
    .filter(([, value]) => value)
    .map(([key, value]) => `${encode(key)}=${encode(String(value))}`)
  return `shop/product/${encode(String(id))}?${query.join('&')}`
}
