import type { TypedDocumentNode } from '@apollo/client'
import { useFragment } from '@apollo/client/react'
import { getIDForSearchResultsProduct } from '@/products/productRecord'

/** Reads a part of a loaded product from the cache. It updates with the cache and sends no request. */
export function useProductPart<Part>(fragment: TypedDocumentNode<Part>, skuId: string | null | undefined) {
  const { data, complete } = useFragment({ fragment, from: getIDForSearchResultsProduct(skuId ?? '') })
  return complete ? data : undefined
}
