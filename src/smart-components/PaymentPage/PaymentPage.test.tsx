import { act, screen } from '@testing-library/react-native'
import { useEffect, useState } from 'react'
import { currentShopper } from '@/backend/session'
import { CompleteCheckoutErrorCode } from '@/checkout/completeCheckoutErrorCode'
import { eventBus } from '@/events/eventBus'
import { aBasket } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { Auth0Context } from '@/utils/identity'
import { PaymentPage } from './PaymentPage'

const own = 'http://localhost/site/checkout/payment'
const { PAYMENT_FAILED, PAYMENT_TIMEOUT } = CompleteCheckoutErrorCode

const credentials = { accessToken: '', expiresIn: 1, tokenType: '', idToken: 'token' }
const identity = {
  authorize: async () => credentials,
  getCredentials: async () => credentials,
  clearCredentials: async () => undefined,
  clearCredentialsAndAuthSession: async () => undefined,
}

async function open({ uri = own, total = 0 }: { uri?: string; total?: number | null } = {}) {
  const onFailed = jest.fn()
  const payment = {
    checkoutId: 'c',
    basketId: 'basket-1',
    basket: aBasket({ total }),
    checkout: null,
    shopper: currentShopper(),
    onSettling: () => undefined,
    onFailed,
  }
  let readAgain: (address: string) => void = () => undefined
  function Page() {
    const [address, setAddress] = useState(uri)
    useEffect(() => void (readAgain = setAddress), [])
    return <PaymentPage uri={address} payment={payment} onOpen={() => undefined} />
  }
  const app = renderApp(<Auth0Context value={identity}>{stackOf({ Payment: Page })}</Auth0Context>, {
    answers: {
      GetCheckoutOrderDetails: { body: { data: { checkout: { id: 'c', orderId: null, customer: null } } } },
    },
  })
  await act(() => jest.advanceTimersByTimeAsync(10))
  const page = () => screen.UNSAFE_queryByType('WebView' as never)?.props
  const hear = (message: string, url = own) =>
    act(async () => {
      page()?.onMessage({ nativeEvent: { url, data: message } })
      await jest.advanceTimersByTimeAsync(100)
    })
  return {
    ...app,
    onFailed,
    page,
    hear,
    readAgain: (address: string) => act(() => readAgain(address)),
    say: (status: string, url?: string) => hear(`{"data":{"status":"${status}"}}`, url),
  }
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }))
afterEach(() => jest.useRealTimers())

it('opens with what is to be paid, which may be nothing, and goes by the first word of the page itself', async () => {
  const { page, say, readAgain, onFailed } = await open()
  expect(page()?.source).toMatchObject({
    uri: own,
    headers: { 'x-fhx-cid': 'c', 'x-fhx-frontend-total': '0', 'x-fhx-mobile-token': 'token' },
  })
  await say('READY')
  // The layout may be read again meanwhile.
  readAgain(`${own}?again`)
  expect(page()?.source.uri).toBe(own)
  await say('ERROR', 'https://elsewhere.example/checkout/payment')
  expect(onFailed).not.toHaveBeenCalled()
  await say('ERROR')
  await say('COMPLETE')
  await act(async () => eventBus.emit('handlePaymentSuccess'))
  expect(onFailed.mock.calls).toEqual([[PAYMENT_FAILED]])
})

it.each([
  ['a page of another origin', { uri: 'http://localhost.elsewhere.example/' }, 0, PAYMENT_FAILED],
  ['a total that is not known', { total: null }, 10_100, PAYMENT_TIMEOUT],
])('gives no credentials for %s, and says so', async (_, given, wait, error) => {
  const { page, onFailed } = await open(given)
  await act(() => jest.advanceTimersByTimeAsync(wait))
  expect(page()).toBeUndefined()
  expect(onFailed.mock.calls).toEqual([[error]])
})

it('asks for the order when the page is left, or says what cannot be read, once it was ready', async () => {
  const left = await open()
  await left.say('READY')
  left.unmount()
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(left.backend.sent.map(({ name }) => name)).toContain('GetCheckoutOrderDetails')
  expect(left.onFailed.mock.calls).toEqual([[undefined]])

  const { say, hear, onFailed } = await open()
  await say('READY')
  await hear('paid')
  expect(onFailed.mock.calls).toEqual([[PAYMENT_FAILED]])
})
