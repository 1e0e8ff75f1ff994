import type { PropsWithChildren } from 'react'
import {
  GetUserOclCardsDocument,
  type GetUserOclCardsQuery,
} from '@/backend/documents/GetUserOCLCards.generated'
import { GetUserOclPointsDocument } from '@/backend/documents/GetUserOclPoints.generated'
import { useAnswer } from '@/backend/useAnswer'
import { useAuthentication } from '@/utils/authentication'
import { OCLContext } from './loyaltyState'

const numbersOf = (answer: GetUserOclCardsQuery | undefined) =>
  answer?.oclCards?.map((card) => card?.cardNumber).filter((number) => typeof number === 'string') ?? []

/** Fetches the loyalty cards and points at each sign-in, and when they are out of date. A sign-out evicts both from the cache. */
export function OCLProvider({ children }: PropsWithChildren) {
  const { user } = useAuthentication()
  const userId = user ? `${user.id}` : undefined
  const cards = useAnswer(GetUserOclCardsDocument, userId)
  const points = useAnswer(GetUserOclPointsDocument, userId)
  const oclCards = numbersOf(cards.data)

  const refetchOclCards = async (): Promise<[string | null, string[]]> => {
    const fresh = user ? numbersOf(await cards.refetch()) : []
    return [fresh[0] ?? null, fresh]
  }
  const refetchOclPoints = async () =>
    user ? ((await points.refetch())?.oclPoints?.availablePoints ?? 0) : 0

  return (
    <OCLContext
      value={{
        hasOCL: oclCards.length > 0,
        areCardsKnown: cards.data !== undefined,
        oclPoints: points.data?.oclPoints?.availablePoints ?? 0,
        oclCards,
        oclCard: oclCards[0] ?? null,
        oclError: points.error ?? cards.error,
        loadingOcl: cards.isLoading || points.isLoading,
        refetchOclCards,
        refetchOclPoints,
      }}
    >
      {children}
    </OCLContext>
  )
}
