import { useAuthentication } from '@/utils/authentication'

/** For products, or else for the signed-in shopper; for nobody nothing is asked. */
export function useQuestion(skuIds: string[], skipRequest: boolean) {
  const { user } = useAuthentication()
  return skuIds.length
    ? { skip: skipRequest, variables: { skuIds } }
    : { skip: skipRequest || !user, variables: { ochId: user?.ochId } }
}

type Answer<Data> = { data?: Data; previousData?: Data; loading: boolean }

/** What is recommended for a basket stays until the next answer: the tile just pressed would vanish with it. */
export const held = <Data>({ data, previousData, loading }: Answer<Data>, skuIds: string[]) =>
  data ?? (loading && skuIds.length ? previousData : undefined)
