import { useState } from 'react'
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

  // The query has been run. That stays true when the amount becomes unknown again.
  const [called, setCalled] = useState(false)
  if (amount !== undefined && !called) setCalled(true)

  /** Answers nothing when they cannot be had. */
  const refetch = (): Promise<PaymentMethods | undefined> =>
    query.refetch().then(
      ({ data }) => data?.paymentMethods ?? undefined,
      () => undefined,
    )

  return {
    // A skipped query keeps the answer for another amount.
    paymentMethods: (amount !== undefined && query.data?.paymentMethods) || undefined,
    loading: query.loading,
    error: query.error,
    refetch,
    called,
  }
}
