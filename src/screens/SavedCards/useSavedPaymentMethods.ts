import { useGetPaymentMethodsQuery } from '@/checkout/payments/paymentMethods.generated'
import type { PaymentMethods } from '@/checkout/payments/usePaymentMethods'
import { present } from '@/utils/present'
import { usePreferredCardMutation, useRemoveCardMutation } from './savedCards.generated'

export type StoredPaymentMethod = NonNullable<NonNullable<PaymentMethods['storedPaymentMethods']>[number]>

const variables = { amount: '0', includeSavedPaymentMethods: true, includePaymentTypes: [] }

/** Returns the account's cards, always fetched from the server, and the actions on a card. */
export function useSavedPaymentMethods() {
  const [runRemove, removal] = useRemoveCardMutation({ fetchPolicy: 'no-cache' })
  const [runPreferred, preference] = usePreferredCardMutation({ fetchPolicy: 'no-cache' })
  const query = useGetPaymentMethodsQuery({
    variables,
    fetchPolicy: 'no-cache',
    // A request that was sent before a change would return the old list, so it must not be reused.
    context: { queryDeduplication: false },
  })
  // The previous list stays while the next one loads, and if that fails.
  const methods = (query.data ?? query.previousData)?.paymentMethods

  return {
    remove: [(cardId: string) => runRemove({ variables: { cardId } }), removal],
    preferred: [(cardId: string) => runPreferred({ variables: { cardId } }), preference],
    cards: {
      storedPaymentMethods: methods ? present(methods.storedPaymentMethods) : undefined,
      refetch: query.refetch,
      loading: query.loading,
      error: query.error,
    },
  } as const
}
