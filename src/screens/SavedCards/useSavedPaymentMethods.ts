import { useGetPaymentMethodsQuery } from '@/checkout/payments/paymentMethods.generated'
import type { PaymentMethods } from '@/checkout/payments/usePaymentMethods'
import { present } from '@/utils/present'
import { usePreferredCardMutation, useRemoveCardMutation } from './savedCards.generated'

export type StoredPaymentMethod = NonNullable<NonNullable<PaymentMethods['storedPaymentMethods']>[number]>

const variables = { amount: '0', includeSavedPaymentMethods: true, includePaymentTypes: [] }

/** The cards of the account, always as the server has them, and what can be done to one. */
export function useSavedPaymentMethods() {
  const [runRemove, removal] = useRemoveCardMutation({ fetchPolicy: 'no-cache' })
  const [runPreferred, preference] = usePreferredCardMutation({ fetchPolicy: 'no-cache' })
  const query = useGetPaymentMethodsQuery({
    variables,
    fetchPolicy: 'no-cache',
    // A list that was asked for before a change does not know of it.
    context: { queryDeduplication: false },
  })
  // A list stays while the next one is read, and when that fails.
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
