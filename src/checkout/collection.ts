import { useReactiveVar } from '@apollo/client/react'
import { useEffect, useRef, useState } from 'react'
import { collectionCacheItemsVar, type CollectionCacheItems } from '@/backend/localState'
import type { Position } from '@/platform/geolocation/types'

/** Takes the place of the whole record: of the store that was chosen, and of the search that found it. */
export const setCachedCollectionItems = (
  collectionId: string | null,
  searchCriteria: CollectionCacheItems['searchCriteria'],
  storeId: string | null,
): void => void collectionCacheItemsVar({ collectionId, searchCriteria, storeId })

/** The store that the shopper has chosen for a product, where empty texts count as none, and what replaces it. */
export function useCachedCollection() {
  const { collectionId, searchCriteria, storeId } = useReactiveVar(collectionCacheItemsVar)
  const { coordinates, skuId } = searchCriteria ?? {}
  const remembered = {
    collectionId: collectionId || null,
    searchCriteria: { coordinates: coordinates ?? null, skuId: skuId || null },
    storeId: storeId || null,
  }
  return [remembered, setCachedCollectionItems] as const
}

/** Coordinates as the backend takes them. */
export const coordinatesOf = (point: Position | null | undefined) =>
  point ? { latitude: `${point.latitude}`, longitude: `${point.longitude}` } : undefined

/** The point around which a shopper looks for stores. Whoever looks anew lets go of the remembered one. */
export function useSearchPoint(initial?: Position) {
  const [point, setPoint] = useState(initial)
  const isLocating = useRef(false)
  useEffect(
    () => () => {
      isLocating.current = false
    },
    [],
  )
  const search = (next?: Position) => {
    setCachedCollectionItems(null, null, null)
    setPoint(next)
  }
  return {
    point,
    /** Whether the device's answer still counts, and so whether it matters that there is none. */
    isAwaitingPosition: () => isLocating.current,
    searchTown(latitude: number, longitude: number) {
      isLocating.current = false
      search({ latitude, longitude })
    },
    /**
     * With nothing when the device is asked, then with its answer. That may take seconds: it says whether the answer still
     * counts, as a town may have been chosen meanwhile, or the screen closed.
     */
    searchHere(position?: Position): boolean {
      if (position && !isLocating.current) return false
      isLocating.current = !position
      search(position)
      return true
    },
  }
}
