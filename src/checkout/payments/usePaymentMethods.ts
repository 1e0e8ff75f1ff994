import { logWarn } from '@/utils/log'
import { useGetPaymentMethodsQuery, type GetPaymentMethodsQuery } from './paymentMethods.generated'

/** How an amount can be paid, and with which cards of the shopper's. */
export type PaymentMethods = NonNullable<GetPaymentMethodsQuery['paymentMethods']>

/** Asked for as soon as there is an amount, and again for another one. */
export function usePaymentMethods(
  amount: string | undefined,
  includeSavedPaymentMethods: boolean,
  includePaymentTypes?: string[],
) {
  const query = useGetPaymentMethodsQuery({
    variables: { amount: amount ?? '', includeSavedPaymentMethods, includePaymentTypes },
    fetchPolicy: 'network-only',
    skip: amount === undefined,
  })

  /** Answers nothing when they cannot be had. */
  const refetch = (): Promise<PaymentMethods | undefined> =>
    query.refetch().then(
      ({ data }) => data?.paymentMethods ?? undefined,
      () => {
        logWarn({ scope: 'Checkout', message: 'Failed to refetch payment methods' })
        return undefined
      },
    )

  return {
    // A skipped query keeps the answer for another amount.
    paymentMethods: (amount !== undefined && query.data?.paymentMethods) || undefined,
    loading: query.loading,
    error: query.error,
    refetch,
  }
}
