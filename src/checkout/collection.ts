import { useReactiveVar } from '@apollo/client/react'
import { useEffect, useRef, useState } from 'react'
import { collectionCacheItemsVar, type CollectionCacheItems } from '@/backend/localState'
import type { Position } from '@/platform/geolocation/types'

/** Replaces the whole record: the chosen store and the search that found it. */
export const setCachedCollectionItems = (
  collectionId: string | null,
  searchCriteria: CollectionCacheItems['searchCriteria'],
  storeId: string | null,
): void => void collectionCacheItemsVar({ collectionId, searchCriteria, storeId })

/** Returns the store that the shopper chose for a product, and its setter. Empty strings become null. */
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

/** Converts coordinates to the strings that the backend expects. */
export const coordinatesOf = (point: Position | null | undefined) =>
  point ? { latitude: `${point.latitude}`, longitude: `${point.longitude}` } : undefined

/** Holds the point around which the shopper searches for stores. A new search clears the remembered store. */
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
    /** Whether the device's position is still wanted. If not, a failure to get it need not be shown. */
    isAwaitingPosition: () => isLocating.current,
    searchTown(latitude: number, longitude: number) {
      isLocating.current = false
      search({ latitude, longitude })
    },
    /**
     * Call this without a position when locating starts, and again with the result. Locating may take seconds, so it
     * returns false if the result is no longer wanted: a town was chosen meanwhile, or the screen has closed.
     */
    searchHere(position?: Position): boolean {
      if (position && !isLocating.current) return false
      isLocating.current = !position
      search(position)
      return true
    },
  }
}
