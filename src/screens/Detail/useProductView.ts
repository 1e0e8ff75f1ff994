import { useEffect, useRef } from 'react'
import { trackViewProduct } from '@/analytics/tracking/browse'
import { addToRecentlyViewed } from '@/hooks/recentlyViewed'
import type { ListAnalytics, ProductData } from '@/navigation/service/routeParams'
import { useLocalisation } from '@/regional/locales'

type Viewed = {
  /** The SKU that the page was opened with or, failing that, the first one that was loaded. */
  skuId: string | null | undefined
  product: ProductData
  analytics: ListAnalytics | undefined
  /** True once a response has arrived, whatever it holds. */
  isAnswered: boolean
}

/** Adds the product to the recently viewed ones and tracks the view, each once per page. */
export function useProductView({ skuId, product, analytics, isAnswered }: Viewed): void {
  const { countryCode } = useLocalisation().locales
  const isRemembered = useRef(false)
  const isReported = useRef(false)

  useEffect(() => {
    if (!skuId || isRemembered.current) return
    isRemembered.current = true
    addToRecentlyViewed(skuId, countryCode)
  }, [skuId, countryCode])

  useEffect(() => {
    if (!isAnswered || isReported.current) return
    isReported.current = true
    const { listId, listName, listIndex } = analytics ?? {}
    trackViewProduct({
      product,
      analytics: { listId: listId || '', listName: listName || '', listIndex: listIndex || 0 },
    })
  }, [isAnswered, product, analytics])
}
