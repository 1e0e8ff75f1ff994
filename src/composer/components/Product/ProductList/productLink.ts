import type { ProductTile } from '../productTile'

/** Names the list that a product was opened from, for the product page and analytics. */
export type ListName = { id: string; name?: string }

/** Also escapes the characters that `encodeURIComponent` leaves unescaped. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  )

/** Builds the link to a product's page. It includes the product's position in the list, counted from 1. */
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
