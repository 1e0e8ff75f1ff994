import { useAuthentication } from '@/utils/authentication'

/**
 * Returns the query options: for the given products, or else for the signed-in shopper. With neither, the query is
 * skipped.
 */
export function useRecommendationOptions(skuIds: string[], skipRequest: boolean) {
  const { user } = useAuthentication()
  return skuIds.length
    ? { skip: skipRequest, variables: { skuIds } }
    : { skip: skipRequest || !user, variables: { ochId: user?.ochId } }
}

type Answer<Data> = { data?: Data; previousData?: Data; loading: boolean }

/** Keeps a basket's recommendations while new ones load. Otherwise the tile that was just pressed would vanish. */
export const dataToShow = <Data>({ data, previousData, loading }: Answer<Data>, skuIds: string[]) =>
  data ?? (loading && skuIds.length ? previousData : undefined)
