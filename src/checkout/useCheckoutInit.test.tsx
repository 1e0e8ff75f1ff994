import { act, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { address, contact } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { CheckoutContext, defaultContext } from './checkoutState'
import { useCheckoutInit } from './useCheckoutInit'
import { useSavedAddresses } from './useSavedAddresses'

async function mount(checkoutId: string | null, saved: object[]) {
  const result = {} as { current: ReturnType<typeof useCheckoutInit> & { isReading: boolean } }
  function Caller() {
    const current = { ...useCheckoutInit(), isReading: useSavedAddresses(checkoutId).savedAddresses.loading }
    useEffect(() => void Object.assign(result, { current }))
    return null
  }
  const { backend } = renderApp(
    <CheckoutContext value={{ ...defaultContext, checkoutId }}>
      <Caller />
    </CheckoutContext>,
    {
      answers: {
        GetSavedDeliveryAddresses: { body: { data: { checkoutDeliveryAddresses: saved } } },
        AddCollectionOptionToCheckout: { body: { errors: [{ message: 'Closed' }] } },
      },
    },
  )
  await waitFor(() => expect(result.current.isReading).toBe(false))
  return { result, sent: () => backend.variablesOf('AddCollectionOptionToCheckout') }
}

const { firstName, lastName, phoneNumber } = contact

it.each([
  [
    'the contact of the first saved address',
    [{ __typename: 'CheckoutDeliveryAddress', contact, address, metadata: null }],
    { firstName, lastName, phoneNumber },
  ],
  ['an empty contact when no address is saved', [], { firstName: '', lastName: '' }],
])('chooses a store with %s, and shows a refusal in its status', async (_, saved, collector) => {
  const { result, sent } = await mount('c1', saved)
  await act(() => expect(result.current.addStoreToCheckout('store-1')).rejects.toThrow('Closed'))
  expect(result.current.checkoutInitStatus).toBe(AsyncStatus.FAILED)
  expect(sent()).toEqual([{ checkoutId: 'c1', optionId: 'store-1', contact: collector }])
})

it('chooses no store before there is a checkout', async () => {
  const { result, sent } = await mount(null, [])
  await act(() => result.current.addStoreToCheckout('store-1'))
  expect(sent()).toEqual([])
})
