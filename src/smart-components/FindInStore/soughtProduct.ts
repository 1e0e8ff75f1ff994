import type { Item } from '@/analytics/track'
import { graphqlClient } from '@/backend/graphqlClient'
import { getIDForSearchResultsProduct } from '@/products/productRecord'
import type { CheckoutCollectionOptionFragment } from './GetCollectionOptions.generated'
import { SoughtProductFragmentDocument } from './soughtProduct.generated'

/** Reads the product from the cache, where its page has put it, as an analytics item. */
export function soughtProduct(skuId: string): Item {
  const id = getIDForSearchResultsProduct(skuId)
  const product = graphqlClient.readFragment({ id, fragment: SoughtProductFragmentDocument })
  return {
    itemIndex: 0,
    itemId: skuId,
    itemName: product?.name ?? null,
    itemBrand: product?.brand?.name ?? null,
    itemVariant: product?.variants?.[0]?.name ?? null,
    price: product?.finalPrice ?? null,
    quantity: 1,
    itemCoupon: null,
    itemListId: 'pdp',
    itemListName: 'pdp',
  }
}

/** Like `soughtProduct`, with the details of the store added. */
export const soughtInStore = (skuId: string, option: CheckoutCollectionOptionFragment | undefined) => ({
  ...soughtProduct(skuId),
  storeId: option?.id ?? '',
  storeName: option?.storeDetails?.name ?? '',
  storeAddress: option?.storeDetails?.address ?? '',
})
