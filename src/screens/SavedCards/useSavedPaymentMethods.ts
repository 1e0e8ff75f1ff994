import { inTurn } from '@/backend/changes'
import { graphqlClient } from '@/backend/graphqlClient'
import { sendWrite } from '@/backend/sendWrite'
import {
  GetPaymentMethodsDocument,
  useGetPaymentMethodsQuery,
  type GetPaymentMethodsQuery,
} from '@/checkout/paymentSheet/paymentMethods.generated'
import type { PaymentMethods } from '@/checkout/paymentSheet/usePaymentMethods'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { present } from '@/utils/present'
import { PreferredCardDocument, RemoveCardDocument } from './savedCards.generated'

export type StoredPaymentMethod = NonNullable<NonNullable<PaymentMethods['storedPaymentMethods']>[number]>

const options = {
  variables: { amount: '0', includeSavedPaymentMethods: true, includePaymentTypes: [] },
  fetchPolicy: 'no-cache' as const,
  // A request that was sent before the payment sheet added a card would return the old list, so it must not be reused.
  context: { queryDeduplication: false },
}

/** Resolves to undefined if the cards could not be read. */
const cardsOf = (reading: Promise<{ data?: GetPaymentMethodsQuery }>) =>
  reading.then(
    ({ data }) => data?.paymentMethods && present(data.paymentMethods.storedPaymentMethods),
    () => undefined,
  )

/** Reads the cards for a page that the shopper may have left. That has ended the page's own query. */
export const readCards = () => cardsOf(graphqlClient.query({ query: GetPaymentMethodsDocument, ...options }))

// The last card to be preferred stays so, hence one queue for all cards.
const removeCardById = (cardId: string) => inTurn(['cards'], () => sendWrite(RemoveCardDocument, { cardId }))
const preferredCardById = (cardId: string) =>
  inTurn(['cards'], () => sendWrite(PreferredCardDocument, { cardId }))

/** Returns the account's cards, always fetched from the server, and the actions on a card. */
export function useSavedPaymentMethods() {
  const remove = useAsyncStatus(removeCardById)
  const preferred = useAsyncStatus(preferredCardById)
  const query = useGetPaymentMethodsQuery(options)
  // The previous list stays while the next one loads, and if that fails.
  const methods = (query.data ?? query.previousData)?.paymentMethods

  return {
    remove,
    preferred,
    cards: {
      storedPaymentMethods: methods ? present(methods.storedPaymentMethods) : undefined,
      refetch: () => cardsOf(query.refetch()),
      loading: query.loading,
      error: query.error,
    },
  }
}
