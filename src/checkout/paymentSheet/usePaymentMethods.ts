import { useState } from 'react'
import { useGetPaymentMethodsQuery, type GetPaymentMethodsQuery } from './paymentMethods.generated'

/** The methods by which an amount can be paid, and the shopper's saved cards. */
export type PaymentMethods = NonNullable<GetPaymentMethodsQuery['paymentMethods']>

/** Fetches the payment methods as soon as there is an amount, and again when it changes. */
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

  /** Resolves to undefined if the request fails. */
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
