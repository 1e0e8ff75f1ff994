import { NetworkStatus } from '@apollo/client'
import { useState, type PropsWithChildren } from 'react'
import {
  useGetUserOclCardsQuery,
  type GetUserOclCardsQuery,
} from '@/backend/documents/GetUserOCLCards.generated'
import { useGetUserOclPointsQuery } from '@/backend/documents/GetUserOclPoints.generated'
import { useAuthentication } from '@/utils/authentication'
import { OCLContext } from './loyaltyState'

const numbersOf = (answer: GetUserOclCardsQuery | undefined) =>
  answer?.oclCards?.map((card) => card?.cardNumber).filter((number) => typeof number === 'string') ?? []

type Query<T> = { data?: T; networkStatus: NetworkStatus }

/**
 * A query keeps its last answer while it is skipped, until the next one is there, and when there is none: the cards of
 * the last shopper, which would go onto the basket of the next.
 */
function useOwnAnswer<T>({ data, networkStatus }: Query<T>, userId: string | undefined) {
  const [answeredFor, setAnsweredFor] = useState<string>()
  if (userId && userId !== answeredFor && networkStatus === NetworkStatus.ready) setAnsweredFor(userId)
  return userId && userId === answeredFor && networkStatus !== NetworkStatus.loading ? data : undefined
}

/** Asks for cards and points once for each sign-in. A sign-out takes both out of the cache. */
export function OCLProvider({ children }: PropsWithChildren) {
  const { user } = useAuthentication()
  const skip = !user
  const userId = user ? `${user.id}` : undefined
  const cards = useGetUserOclCardsQuery({ skip })
  const points = useGetUserOclPointsQuery({ skip })
  const oclCards = numbersOf(useOwnAnswer(cards, userId))
  const oclPoints = useOwnAnswer(points, userId)?.oclPoints?.availablePoints ?? 0

  const refetchOclCards = async (): Promise<[string | null, string[]]> => {
    const fresh = skip ? [] : numbersOf((await cards.refetch()).data)
    return [fresh[0] ?? null, fresh]
  }
  const refetchOclPoints = async () =>
    skip ? 0 : ((await points.refetch()).data?.oclPoints?.availablePoints ?? 0)

  return (
    <OCLContext
      value={{
        hasOCL: oclCards.length > 0,
        oclPoints,
        oclCards,
        oclCard: oclCards[0] ?? null,
        oclError: skip ? undefined : (points.error ?? cards.error),
        loadingOcl: cards.loading || points.loading,
        refetchOclCards,
        refetchOclPoints,
      }}
    >
      {children}
    </OCLContext>
  )
}
