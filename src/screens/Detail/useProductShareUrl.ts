import { useRegionConfig } from '@/regional/regionConfig'

type Part = string | null | undefined

/** The product's page on the retailer's site, which opens in the app too. */
export function useProductShareUrl(slug: Part, skuId: Part, productId: Part): string {
  const { sitePrefix } = useRegionConfig().regionConfig
  return `${sitePrefix ?? ''}/shop/product/${slug ?? ''}-${productId ?? ''}?skuid=${skuId ?? ''}`
}
