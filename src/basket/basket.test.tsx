/*
 * Renders basket controls against a fake backend and checks what the shopper sees, which requests
 * were sent and what is stored for the next start. `retailer` keeps the baskets in a map, and a
 * test steers it by seeding or clearing that map or by replacing an answer. Promises that the test
 * resolves itself fix the order in which answers arrive, which most of the races here depend on.
 * The session, the stored user and the earlier baskets outlive a render, so they are reset before
 * each test. A payment that a test opens has to be closed by that test.
 */
import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native'
import { useEffect } from 'react'
import { signOut } from '@/authentication/authenticationFlows'
import { inTurn, isChanging, leaveChanges } from '@/backend/changes'
import { forgetShopper } from '@/backend/graphqlClient'
import { queryClient } from '@/backend/queryClient'
import { emptyState, getSessionState, setSessionState } from '@/backend/session'
import { useCheckoutId } from '@/checkout/checkoutState'
import { closePayment, notePayment, openPayment } from '@/checkout/paymentJournal'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { AddToBasketButton } from '@/smart-components/AddToBasket/AddToBasketButton/AddToBasketButton'
import { eventBus } from '@/events/eventBus'
import { isRouteOpen } from '@/navigation/service/openAnew'
import { BasketTabIcon } from '@/smart-components/BasketTabIcon/BasketTabIcon'
import { CheckoutSheet } from '@/smart-components/CheckoutSheet/CheckoutSheet'
import { OCLInput } from '@/smart-components/OCL/OCLInput/OCLInput'
import { RemoveFromBasketButton } from '@/smart-components/UpdateBasket/RemoveFromBasketButton/RemoveFromBasketButton'
import { UpdateBasketButton } from '@/smart-components/UpdateBasket/UpdateBasketButton/UpdateBasketButton'
import { VoucherAndCouponInput } from '@/smart-components/VoucherAndCouponInput/VoucherAndCouponInput'
import type { Answers, Sent } from '@/testing/fakeBackend'
import { aBasket, aBasketLine, aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import type { IdentityOperations } from '@/utils/identity'
import { resetUserData, setUserData } from '@/utils/storedUser'
import { useBasketState } from './basketState'
import { resetBasket } from './currentBasket'
import {
  EARLIER_PRODUCTS,
  forgetEarlierBaskets,
  earlierBasketsOf,
  rememberEarlierBasket,
} from './earlierBaskets'
import { getDefaultSubscriptionValue } from './subscriptionOptions'
import { BasketMutationStatus, useNativeBasketMutations } from './useNativeBasketMutations'

const availability = { status: 'INSTOCK' }
const tea = { id: 'tea', name: 'Tea', availability }
const soap = { id: 'soap', name: 'Soap', availability }

/**
 * Shows the whole state as one text that the tests can match: the basket's id, then quantity and
 * id of each line, as in "a, 1 tea, 1 soap", or "none" without a basket. The checkout button is
 * labelled with the checkout's id, so "Check out" comes back once that id is null again.
 */
function Shop() {
  const { basketId, basketItems } = useBasketState()
  const { checkoutId, setCheckoutId } = useCheckoutId()
  return (
    <>
      <Text>
        {[basketId ?? 'none', ...basketItems.map(({ id, quantity }) => `${quantity} ${id}`)].join(', ')}
      </Text>
      <Button text={checkoutId ?? 'Check out'} onPress={() => setCheckoutId('At the checkout')} />
      <AddToBasketButton product={tea} />
      <AddToBasketButton product={soap} />
    </>
  )
}

type Variables = { basketId?: string | null; items?: { skuId: string; quantity: number }[]; skus?: string[] }
/**
 * The cast is not checked. Which fields are there depends on the operation, so the handlers below
 * supply their own defaults.
 */
const variablesOf = ({ body }: Sent) => (body as { variables: Variables }).variables

/** Fakes a backend that keeps baskets by id. `next` lists the ids of the baskets that it will create. */
function retailer(...next: string[]) {
  // The map is returned to the tests, which seed it, clear it or read its keys to see how many
  // baskets were opened. A second `renderApp` with the same answers finds the same baskets, as a
  // restarted app would.
  const baskets = new Map<string, ReturnType<typeof aBasketLine>[]>()
  const open = () => {
    // `shift` uses up the list, so `retailer('a')` gives "a" first and "one too many" after that.
    // A test that opens more baskets than it listed therefore shows an id that none of the
    // expected texts contain.
    const id = next.shift() ?? 'one too many'
    baskets.set(id, [])
    return id
  }
  const record = (id: string) => {
    const items = baskets.get(id) ?? []
    return aBasket({ id, items, totalItems: items.length })
  }
  const gone = { body: { errors: [{ message: 'Gone', extensions: { code: 404 } }] } }
  // Many tests replace a member of this object after rendering, and the next request gets the new
  // answer. That works only if the object itself was passed to `renderApp`, because a spread copy
  // keeps the old handlers.
  const answers: Answers = {
    CreateEmptyBasket: () => ({ body: { data: { createEmptyNativeBasket: record(open()) } } }),
    UnassignBasket: () => ({ body: { data: { unassignNativeBasket: record(open()) } } }),
    GetBasket: (request) => {
      const { basketId } = variablesOf(request)
      return baskets.has(`${basketId}`) ? { body: { data: { nativeBasket: record(`${basketId}`) } } } : gone
    },
    AddToBasket: (request) => {
      const { basketId, items = [] } = variablesOf(request)
      // An add without an id opens a basket of its own, so the first product needs no separate
      // creation. An id that the map lacks gets a new entry here instead of a 404, which is why
      // tests about a basket that is gone put another handler in this place.
      const id = basketId ?? open()
      const status = items.map(({ skuId }) => ({ __typename: 'ItemStatus', skuId, status: 'ADDED' }))
      const held = baskets.get(id) ?? []
      const added = items.map(({ skuId, quantity }) => {
        const before = held.find((line) => line.id === skuId)?.quantity ?? 0
        return aBasketLine({ id: skuId, name: skuId, quantity: before + quantity })
      })
      // A product that is added again moves to the end with its summed quantity: "1 tea, 1 soap"
      // plus one tea becomes "1 soap, 2 tea". The expected texts depend on this order.
      baskets.set(id, [...held.filter((line) => added.every((one) => one.id !== line.id)), ...added])
      return { body: { data: { addToNativeBasket: { ...record(id), status } } } }
    },
    UpdateBasket: (request) => {
      const { basketId, items = [] } = variablesOf(request)
      const id = `${basketId}`
      const changed = baskets.get(id)?.map((line) => {
        // An update sets the quantity and does not add to it. A line that the request does not
        // mention, or mentions with 0, stays as it was.
        const quantity = items.find(({ skuId }) => skuId === line.id)?.quantity
        return quantity ? { ...line, quantity } : line
      })
      baskets.set(id, changed ?? [])
      return { body: { data: { updateNativeBasket: record(id) } } }
    },
    RemoveFromBasket: (request) => {
      const { basketId, skus = [] } = variablesOf(request)
      const id = `${basketId}`
      baskets.set(id, baskets.get(id)?.filter((line) => !skus.includes(line.id ?? '')) ?? [])
      return { body: { data: { removeFromNativeBasket: record(id) } } }
    },
  }
  return { answers, baskets }
}

/** Holds answers back until the test lets them go. */
function gate() {
  // The promise runs its callback at once, so `open` is already the resolver when it is returned.
  // Opening lets everything through that waits on this gate, and whatever comes to it later does
  // not wait at all.
  let open = () => {}
  const opened = new Promise<void>((resolve) => (open = resolve))
  return { open, opened }
}

const createdCheckout = {
  body: { data: { createCheckout: { __typename: 'Checkout', id: 'c-1', customer: null } } },
}

const addButton = (name: string) => screen.getByRole('button', { name: `Add to basket, ${name}` })
const press = (name: string) => userEvent.press(addButton(name))
/**
 * Keeps the operations whose name ends in "Basket". The badge's FetchNativeBasketCount and the
 * requests for cards and codes drop out, so the expected sequences do not depend on them.
 */
const names = (sent: Sent[]) => sent.map(({ name }) => name).filter((name) => /Basket$/.test(name))

/** A button shows its outcome for less than a second. With a clock of its own, a test on a busy machine still sees it. */
const stopClock = () => jest.useFakeTimers()
const startClock = () => jest.useRealTimers()
// Restores the real timers after a failed test too, which never reaches its own last line.
// Otherwise the next test would wait on a clock that nobody advances.
afterEach(startClock)

// The returned promise makes Jest wait until the empty session is stored. Without that, a test
// could start with the basket id of the one before it.
beforeEach(() => {
  resetUserData()
  forgetEarlierBaskets()
  return setSessionState(emptyState)
})

it('opens a basket at the first start, and finds it again at the next', async () => {
  const { answers } = retailer('a')
  const first = renderApp(<Shop />, { answers })
  await screen.findByText('a')
  await press('Tea')
  await screen.findByText('a, 1 tea')
  first.unmount()
  const { backend } = renderApp(<Shop />, { answers })
  await screen.findByText('a, 1 tea')
  // The second start sends a read and nothing else: the id came from the stored session. A
  // creation would show up in this list, and its basket would be called "one too many".
  expect(names(backend.sent)).toEqual(['GetBasket'])
})

it('reads the basket although a step of the checkout is still being saved', async () => {
  let answer = () => {}
  // This turn stays unfinished until `answer` is called, which happens after the basket is on the
  // screen. If the read waited for any pending change at all, and not just for those of the
  // basket, the text would never appear.
  const step = inTurn(['checkout 1'], () => new Promise<void>((resolve) => (answer = resolve)))
  await setSessionState({ ...emptyState, basketId: 'a' })
  const { answers, baskets } = retailer()
  baskets.set('a', [aBasketLine({ id: 'tea' })])
  renderApp(<Shop />, { answers })
  await screen.findByText('a, 1 tea')
  answer()
  // Waits for the turn to end, so that no pending change is carried into the next test.
  await step
})

it('waits longer before each new basket when the backend cannot find any of them', async () => {
  jest.useFakeTimers()
  await setSessionState({ ...emptyState, basketId: 'old' })
  // There are plenty of ids, so the growing wait limits the number of baskets and not the end of
  // this list. Neither the stored "old" nor any new basket can be read.
  const { answers } = retailer(...Array.from({ length: 100 }, (_, index) => `new ${index}`))
  answers.GetBasket = { body: { errors: [{ message: 'Gone', extensions: { code: 404 } }] } }
  const { backend } = renderApp(<Shop />, { answers })
  const opened = () => backend.sentTo('CreateEmptyBasket').length
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(opened()).toBe(1)
  // Ten more minutes pass. With a fixed wait of five seconds there would be about 120 baskets by
  // then, so fewer than ten in all means that the wait grows.
  await act(() => jest.advanceTimersByTimeAsync(600_000))
  expect(opened()).toBeLessThan(10)
  jest.useRealTimers()
})

it('puts the first two products into one basket, however early they are added', async () => {
  const { answers } = retailer('a', 'b')
  // The creation fails, so the basket can come only from the first add, which is sent without an
  // id.
  const { backend } = renderApp(<Shop />, { answers: { ...answers, CreateEmptyBasket: { status: 503 } } })
  // `fireEvent` does not wait, so both presses happen before any answer. The second add has to be
  // held back until the first has returned "a". If both went out with a null id, soap would land
  // in "b".
  fireEvent.press(addButton('Tea'))
  fireEvent.press(addButton('Soap'))
  await screen.findByText('a, 1 tea, 1 soap')
  const adds = backend.sentTo('AddToBasket')
  expect(adds.map((add) => variablesOf(add).basketId)).toEqual([null, 'a'])
  expect(await getSessionState()).toMatchObject({ basketId: 'a' })
})

it('adds a product without waiting for a page that keeps loading', async () => {
  jest.useFakeTimers()
  // With this value `whenQuiet` keeps polling until its limit of 2000 ms. The test advances the
  // clock by 500 ms, so an add that waited for quiet would not be visible yet.
  const loading = jest.spyOn(queryClient, 'isFetching').mockReturnValue(1)
  renderApp(<Shop />, { answers: retailer('a').answers })
  await press('Tea')
  await act(() => jest.advanceTimersByTimeAsync(500))
  expect(screen.getByText('a, 1 tea')).toBeOnTheScreen()
  loading.mockRestore()
  jest.useRealTimers()
})

it('does not let a basket that opens late replace the one in use', async () => {
  jest.useFakeTimers()
  const { answers } = retailer('a', 'b')
  let open = () => {}
  const late = new Promise<void>((resolve) => (open = resolve))
  const created = { body: { data: { createEmptyNativeBasket: aBasket({ id: 'late' }) } } }
  renderApp(<Shop />, { answers: { ...answers, CreateEmptyBasket: () => late.then(() => created) } })
  await press('Tea')
  // The creation is still unanswered after eleven seconds. By then the add has gone out without an
  // id and has opened "a" itself.
  await act(() => jest.advanceTimersByTimeAsync(11_000))
  expect(screen.getByText('a, 1 tea')).toBeOnTheScreen()
  // Now the creation's answer arrives with the id "late". It has to be dropped, because switching
  // to it would take the tea off the screen.
  open()
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(screen.getByText('a, 1 tea')).toBeOnTheScreen()
  jest.useRealTimers()
})

/**
 * Builds an answer that holds the basket and an outcome for tea. The outcome decides, not the
 * lines: with ERROR_STOCK_EXCEEDED the tea may be listed, as units from before, and the add still
 * counts as failed.
 */
const outcome = (status: string, ...items: unknown[]) => ({
  body: {
    data: {
      addToNativeBasket: {
        ...aBasket({ id: 'a' }),
        items,
        status: [{ __typename: 'ItemStatus', skuId: 'tea', status }],
      },
    },
  },
})
/**
 * Has no `data`, only an error. Its extensions carry either a `failedStatus`, which
 * `failedStatusOf` turns into the reason shown, or the code 404 for something that the backend
 * cannot find.
 */
const refusal = (extensions: object) => ({ body: { errors: [{ message: 'No', extensions }] } })
/** The token shows that the backend does not take the shopper for a guest. */
const asShopper = (answer: object) => ({ ...answer, headers: { 'x-fhx-app-auth': 'app' } })

// The two texts differ in purpose: `shown` is the button's label, `notice` the explanation.
// ADDED_PARTIAL is among the outcomes that count as added, so its row expects "Added" together
// with a notice that not everything fitted. The real handler is replaced in these rows, so the
// basket "a" stays empty at the retailer.
it.each<[what: string, answer: Answers[string], shown: string, notice: string]>([
  [
    'is sold out',
    refusal({ failedStatus: 'OUTOFSTOCK' }),
    'Failed',
    "We couldn't add the product to your basket because it's out of stock",
  ],
  [
    'is refused without a reason',
    refusal({}),
    'Failed',
    "We couldn't add the product to your basket. Please try again later",
  ],
  [
    'gets no answer',
    () => Promise.reject(new Error('cut')),
    'Failed',
    "We couldn't add the product to your basket. Please try again later",
  ],
  [
    'is refused within the answer',
    outcome('ERROR_STOCK_EXCEEDED', aBasketLine()),
    'Failed',
    'Quantity selected exceeds items in stock',
  ],
  [
    'is added in part',
    outcome('ADDED_PARTIAL', aBasketLine()),
    'Added',
    "We couldn't add all of those items to the basket. Quantity selected exceeds items in stock",
  ],
])(
  'says so when a product %s, sends it once and reads the basket again',
  async (_, answer, shown, notice) => {
    stopClock()
    const { answers } = retailer('a')
    const { backend } = renderApp(<Shop />, { answers: { ...answers, AddToBasket: answer } })
    await screen.findByText('a')
    await press('Tea')
    expect(await screen.findByText(shown)).toBeOnTheScreen()
    expect(await screen.findByText(notice)).toBeOnTheScreen()
    // A single AddToBasket shows that a refused or lost add is not sent again by itself. The last
    // GetBasket has to follow a failure as well as a success.
    await waitFor(() =>
      expect(names(backend.sent)).toEqual(['CreateEmptyBasket', 'GetBasket', 'AddToBasket', 'GetBasket']),
    )
    startClock()
    const reported = (await backend.told()).some(
      ([call, event]) => call === 'firebase logEvent' && event === 'add_to_cart',
    )
    // The event counts products that reached the basket, so a partial add is reported and a
    // refused one is not.
    expect(reported).toBe(shown === 'Added')
  },
)

// `lose` plays what happened before the connection broke. It may call `carryOut`, which lets the
// retailer add the product, and `isReadable(false)`, which makes later reads fail. The app gets
// the same network error in all three rows and can tell them apart only by reading the basket.
it.each<
  [
    what: string,
    lose: (carryOut: () => object, isReadable: (is: boolean) => void) => void,
    shown: string,
    notice: string,
  ]
>([
  ['it was added', (carryOut) => void carryOut(), 'Added', 'Tea added to basket'],
  [
    'it was not',
    () => undefined,
    'Failed',
    "We couldn't add the product to your basket. Please try again later",
  ],
  [
    'the basket cannot be read either',
    (carryOut, isReadable) => {
      carryOut()
      isReadable(false)
    },
    'Failed',
    'The product may not have been added. Please look in your basket before you try again',
  ],
])('lets the basket tell what became of a product whose answer was lost: %s', async (...row) => {
  const [, lose, shown, notice] = row
  stopClock()
  const { answers, baskets } = retailer()
  // One tea is there from the start, so finding tea afterwards proves nothing. The add is
  // confirmed by the quantity rising from 1 to 2, and stays unconfirmed when the read still shows
  // 1.
  baskets.set('a', [aBasketLine()])
  await setSessionState({ ...emptyState, basketId: 'a' })
  const { AddToBasket, GetBasket } = answers as Record<string, (sent: Sent) => object>
  let canRead = true
  const { backend } = renderApp(<Shop />, {
    answers: {
      GetBasket: (request) => (canRead ? GetBasket?.(request) : { status: 400 }) ?? {},
      AddToBasket(request) {
        lose(
          () => AddToBasket?.(request) ?? {},
          (is) => (canRead = is),
        )
        return Promise.reject(new Error('cut'))
      },
    },
  })
  await screen.findByText('a, 1 tea')
  await press('Tea')
  expect(await screen.findByText(shown)).toBeOnTheScreen()
  expect(await screen.findByText(notice)).toBeOnTheScreen()
  // The product is sent once even when its fate is unknown, because a second request could put it
  // into the basket twice.
  expect(backend.sentTo('AddToBasket')).toHaveLength(1)
})

it('knows that the first product was added although the new basket had not been read before', async () => {
  stopClock()
  const { answers } = retailer('a')
  const add = answers.AddToBasket as (sent: Sent) => object
  // The retailer carries out the add before the answer is lost. There is no earlier reading to
  // compare with, so the one tea that the next read finds has to count as this add.
  answers.AddToBasket = (request) => {
    add(request)
    return Promise.reject(new Error('cut'))
  }
  renderApp(<Shop />, { answers })
  await press('Tea')
  expect(await screen.findByText('Tea added to basket')).toBeOnTheScreen()
})

it('keeps a later change of the basket when the answer to an earlier one arrives', async () => {
  const { answers } = retailer('a')
  const add = answers.AddToBasket as (sent: Sent) => object
  let answerTea = () => {}
  const late = new Promise<void>((resolve) => (answerTea = resolve))
  answers.AddToBasket = (request) => {
    // The answer for tea is worked out at once, when the basket holds just the tea, but delivered
    // last. The answer for soap already lists both products, so the late one is the older state
    // and must not overwrite it.
    const answer = add(request)
    return variablesOf(request).items?.[0]?.skuId === 'tea' ? late.then(() => answer) : answer
  }
  const { backend } = renderApp(<Shop />, { answers })
  await screen.findByText('a')
  await press('Tea')
  await press('Soap')
  await screen.findByText('a, 1 tea, 1 soap')
  await waitFor(() => expect(names(backend.sent).at(-1)).toBe('GetBasket'))

  // The read after the change would hide the fault, so it is answered at the end.
  let answerRead = () => {}
  answers.GetBasket = () => new Promise((resolve) => (answerRead = () => resolve({ status: 400 })))
  await act(async () => answerTea())
  // The button shows that the late answer has been dealt with. Only then does it mean anything
  // that the soap is still on the screen.
  await waitFor(() => expect(screen.getAllByText('Added').length).toBeGreaterThan(0))
  expect(screen.getByText('a, 1 tea, 1 soap')).toBeOnTheScreen()
  answerRead()
})

it('counts products that are added in quick succession before the basket has been read', async () => {
  const { answers } = retailer('a')
  const add = answers.AddToBasket as (sent: Sent) => object
  // The badge cannot get its number from its own query here, so it has to follow the basket that
  // the adds return.
  answers.FetchNativeBasketCount = { status: 400 }
  const answerNext: (() => void)[] = []
  answers.AddToBasket = (request) => {
    // Both adds are carried out when they are sent, so the first answer says one product and the
    // second says two. They are released in that order while reads stay open, so the 2 on the
    // badge must come from the second answer.
    const answer = add(request)
    return new Promise((resolve) => answerNext.push(() => resolve(answer)))
  }
  renderApp(
    <>
      <Shop />
      <BasketTabIcon />
    </>,
    { answers },
  )
  await screen.findByText('a')
  await press('Tea')
  await press('Soap')
  let answerReads = () => {}
  const read = new Promise<object>((resolve) => (answerReads = () => resolve({ status: 400 })))
  answers.GetBasket = () => read
  for (const answer of answerNext) await act(async () => answer())
  expect(await within(screen.getByTestId('basket-tab-icon-badge')).findByText('2')).toBeOnTheScreen()
  answerReads()
})

it('opens no basket for a country that the shopper has left', async () => {
  const { answers } = retailer('a', 'b')
  let answerLate = () => {}
  const late = new Promise<void>((resolve) => (answerLate = resolve))
  answers.AddToBasket = () => late.then(() => ({ status: 503 }))
  const { backend, unmount } = renderApp(<Shop />, { answers })
  await screen.findByText('a')
  await press('Tea')
  // The app is taken down and the session emptied while the add is still unanswered. Its failure
  // then arrives in a session that it does not belong to, and must neither open a basket nor store
  // an id.
  unmount()
  await setSessionState(emptyState)
  answerLate()
  // There is no event to wait for when nothing should happen, so a wrong request gets 50 ms to
  // show up. The one creation that is counted is the one that opened "a".
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(backend.sentTo('CreateEmptyBasket')).toHaveLength(1)
  expect(await getSessionState()).toMatchObject({ basketId: null })
})

it('begins a new basket, once, when the retailer has none of that id any more', async () => {
  const { answers, baskets } = retailer('a', 'b', 'c')
  renderApp(<Shop />, { answers })
  await screen.findByText('a')
  baskets.clear()
  // Both the add and the read after it learn that "a" is gone, and together they may open one
  // basket. This handler would refuse a product sent to "b" as well, although "b" can be read, and
  // that must not lead to "c".
  answers.AddToBasket = refusal({ code: 404 })
  await press('Tea')
  await screen.findByText('b')
  expect(await getSessionState()).toMatchObject({ basketId: 'b' })
  expect([...baskets.keys()]).toEqual(['b'])
})

it('reads the new basket although a change of the one that is gone still waits for its answer', async () => {
  const tea = gate()
  const { answers, baskets } = retailer('a', 'b')
  const { backend } = renderApp(<Shop />, { answers })
  await screen.findByText('a')
  baskets.clear()
  const gone = refusal({ code: 404 })
  // Soap is refused at once and leads to the basket "b", while tea still waits for its answer from
  // the old one. The read of "b" must not queue behind that change, since it concerns another
  // basket.
  answers.AddToBasket = (request) =>
    variablesOf(request).items?.[0]?.skuId === 'tea' ? tea.opened.then(() => gone) : gone
  await press('Tea')
  await press('Soap')
  await waitFor(() => expect(backend.variablesOf('GetBasket')).toContainEqual({ basketId: 'b' }))
  // Lets the last change finish, so that it does not hold up the basket in the next test.
  await act(async () => tea.open())
})

it('sends a product once more, to the next basket, when its own is gone', async () => {
  const { answers, baskets } = retailer('a', 'b')
  const add = answers.AddToBasket as (sent: Sent) => object
  // Looks the id up when the request arrives: "a" was cleared and is refused, while "b" exists and
  // takes the tea. The two requests expected below are the refused one and its single repetition.
  answers.AddToBasket = (request) =>
    baskets.has(`${variablesOf(request).basketId}`) ? add(request) : refusal({ code: 404 })
  const { backend } = renderApp(<Shop />, { answers })
  await screen.findByText('a')
  baskets.clear()
  await press('Tea')
  expect(await screen.findByText('Tea added to basket')).toBeOnTheScreen()
  await screen.findByText('b, 1 tea')
  expect(backend.variablesOf('AddToBasket')).toMatchObject([{ basketId: 'a' }, { basketId: 'b' }])
})

it('keeps a basket that only looks gone while its shopper is signing in again', async () => {
  jest.useFakeTimers()
  const asking = gate()
  const { answers, baskets } = retailer('b')
  baskets.set('a', [aBasketLine({ id: 'tea' })])
  await setSessionState({ ...emptyState, basketId: 'a' })
  let isGuest = true
  const read = answers.GetBasket as (sent: Sent) => object
  // `isGuest` is read once the gate has opened, not when the request is sent. The reads of the
  // first second therefore all get a 404, and later ones find the basket. The retailer has "b"
  // ready, which would appear if the app gave up "a" on those answers.
  const answer = (request: Sent) =>
    asking.opened.then(() => (isGuest ? refusal({ code: 404 }) : read(request)))
  renderApp(
    <>
      <Shop />
      <BasketTabIcon />
    </>,
    { answers: { ...answers, GetBasket: answer, FetchNativeBasketCount: answer } },
  )
  await act(() => jest.advanceTimersByTimeAsync(100))
  // The app is told that the backend took the shopper for a guest before the first 404 arrives.
  // Such a 404 says nothing about whether the basket still exists.
  forgetShopper({ isGuest: true })
  asking.open()
  await act(() => jest.advanceTimersByTimeAsync(1000))
  isGuest = false
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(screen.getByText('a, 1 tea')).toBeOnTheScreen()
  jest.useRealTimers()
})

it.each([
  ['another one was ordered', 'another', undefined],
  ['it is used up by a payment that may be given back', 'a', 'pending' as const],
])('keeps the basket in hand when %s', async (_, paid, state) => {
  // In the first row the payment is for another basket, so resetting that one must not touch "a".
  // In the second it is for "a" itself, but while it is pending the basket may come back and has
  // to stay.
  openPayment('c', paid)
  notePayment('c', { state })
  await setSessionState({ ...emptyState, basketId: 'a' })
  const { answers, baskets } = retailer('b')
  baskets.set('a', [aBasketLine({ id: 'tea' })])
  renderApp(<Shop />, { answers })
  await screen.findByText('a, 1 tea')
  act(() => resetBasket(paid))
  expect(screen.getByText('a, 1 tea')).toBeOnTheScreen()
  // Open payments are not reset before each test, so this one would still be there for the tests
  // that follow.
  closePayment('c')
})

describe('a change of shopper', () => {
  // This shopper's id is "user-1", the key under which the tests below store and look up her
  // earlier baskets.
  const ann = aShopper()
  const ben = aShopper({ id: 'user-2' })

  // The second row passes a copy of the same shopper: a new object with the same id is not a
  // change of shopper. A guest's basket goes along into the account, whereas one that belonged to
  // an account is not left to a guest or to somebody else.
  it.each<[what: string, before: typeof ann | undefined, after: typeof ann | undefined, expected: string]>([
    ['keeps the basket of a guest who signs in', undefined, ann, 'a, 1 tea'],
    ['keeps the basket when the same shopper is read again', ann, { ...ann }, 'a, 1 tea'],
    ['opens another basket when the sign-in lapses', ann, undefined, 'b'],
    ['opens another basket when somebody else signs in', ann, ben, 'b'],
  ])('%s', async (_, before, after, expected) => {
    const { answers } = retailer('a', 'b', 'c')
    const { backend, changeShopper } = renderApp(<Shop />, { answers, shopper: before })
    await screen.findByText('a')
    await press('Tea')
    await screen.findByText('a, 1 tea')
    await userEvent.press(screen.getByText('Check out'))
    await changeShopper(after)
    await screen.findByText(expected)
    // The checkout has to go together with its basket. "b" starts without one, so the button is
    // back to "Check out", while "a" keeps the checkout begun before the change.
    expect(screen.getByText(expected === 'b' ? 'Check out' : 'At the checkout')).toBeOnTheScreen()
    // Only a deliberate sign-out detaches the basket from the account.
    expect(backend.sentTo('UnassignBasket')).toEqual([])
    // The first letter of the expected text is the basket's id: "a, 1 tea" gives "a".
    expect(await getSessionState()).toMatchObject({ basketId: expected[0] })
  })

  it.each<[what: string, restarts: number, next: typeof ann, isFilled: boolean, expected: string]>([
    ['returns the basket when the same shopper signs in again', 0, ann, false, 'a, 1 tea'],
    ['returns it after two restarts', 2, ann, false, 'a, 1 tea'],
    ['does not give the basket to the next shopper', 0, ben, false, 'b'],
    ['does not give it to them after a restart', 1, ben, false, 'b'],
    ['adds it to what a guest has chosen since', 0, ann, true, 'b, 1 soap, 1 tea'],
  ])('%s', async (_, restarts, next, isFilled, expected) => {
    const { answers } = retailer('a', 'b')
    let app = renderApp(<Shop />, { answers, shopper: ann })
    await screen.findByText('a')
    await press('Tea')
    await screen.findByText('a, 1 tea')
    await app.changeShopper()
    await screen.findByText('b')
    // What the guest has chosen decides how the tea returns. An empty "b" is given up for "a",
    // while a "b" with soap in it stays and receives the tea.
    if (isFilled) {
      await press('Soap')
      await screen.findByText('b, 1 soap')
    }
    // The app restarts as a guest, so the earlier basket has to survive in storage and not just in
    // memory. Waiting for "b" makes sure that each start has finished reading before the next one.
    for (let start = 0; start < restarts; start++) {
      app.unmount()
      app = renderApp(<Shop />, { answers })
      await screen.findByText(/^b/)
    }
    // The stored user is set before the screens learn of the shopper. The two are separate, and
    // the tests have to keep them in step.
    setUserData(next)
    await app.changeShopper(next)
    expect(await screen.findByText(expected)).toBeOnTheScreen()
  })

  it('does not bring back what the shopper has removed before signing in', async () => {
    const { answers, baskets } = retailer('b')
    baskets.set('a', [aBasketLine({ id: 'tea' }), aBasketLine({ id: 'soap' })])
    await setSessionState({ ...emptyState, basketId: 'a' })
    const page = (
      <>
        <Shop />
        {removeButton}
      </>
    )
    const { changeShopper } = renderApp(page, { answers, shopper: ann })
    await screen.findByText('a, 1 tea, 1 soap')
    await changeShopper()
    await screen.findByText('b')
    await press('Tea')
    await screen.findByText('b, 1 tea')
    await userEvent.press(screen.getByText('Remove'))
    await screen.findByText('b')
    setUserData(ann)
    await changeShopper(ann)
    // "b" is empty again, but it must not simply be exchanged for "a", because that would return
    // the tea that the guest has just removed. The soap alone is added to "b".
    expect(await screen.findByText('b, 1 soap')).toBeOnTheScreen()
  })

  it('leaves the basket at once, and only once, even if the sign-out takes long', async () => {
    const { answers } = retailer('a', 'b', 'c')
    const { backend, changeShopper } = renderApp(<Shop />, { answers, shopper: ann })
    await screen.findByText('a')
    // The identity service never answers, so `signOut` does not finish within this test. The
    // basket has to be left before that call returns.
    const slow = { clearCredentialsAndAuthSession: () => new Promise(() => {}) } as IdentityOperations
    act(() => void signOut(slow))
    expect(await getSessionState()).toMatchObject({ basketId: null })
    await screen.findByText('b')
    // The screens hear of the sign-out only now, when "b" is already in use. Leaving a second time
    // would detach "b" as well and open "c".
    await changeShopper()
    await press('Soap')
    await screen.findByText('b, 1 soap')
    expect(backend.variablesOf('UnassignBasket')).toEqual([{ basketId: 'a' }])
  })

  it.each([
    ['at the sign-in', 1, 0],
    ['a while later, as that fails too,', 2, 20_000],
  ])('opens a basket %s if none could be opened for the guest', async (_, failures, time) => {
    jest.useFakeTimers()
    const { answers } = retailer('a', 'b')
    const { backend, changeShopper } = renderApp(<Shop />, { answers, shopper: ann })
    await act(() => jest.advanceTimersByTimeAsync(1000))
    await press('Tea')
    await screen.findByText('a, 1 tea')
    const open = answers.CreateEmptyBasket as () => object
    // The count includes the creation that opened "a", hence the 1. With one failure just the
    // guest's attempt fails. With two, the attempt at the sign-in fails too, and a later one has
    // to succeed within the 20 seconds that the row allows.
    answers.CreateEmptyBasket = () =>
      backend.sentTo('CreateEmptyBasket').length <= 1 + failures ? Promise.reject(new Error('cut')) : open()
    await changeShopper()
    await screen.findByText('none')
    setUserData(ann)
    await changeShopper(ann)
    await act(() => jest.advanceTimersByTimeAsync(time + 1000))
    expect(screen.getByText('a, 1 tea')).toBeOnTheScreen()
    jest.useRealTimers()
  })

  it.each([
    ['returns the basket', false, 'a, 1 tea'],
    ['adds it to what a guest has chosen', true, 'b, 1 soap, 1 tea'],
  ])("%s when the guest's basket is read only after the sign-in", async (_, isFilled, expected) => {
    const { answers } = retailer('a', 'b')
    const first = renderApp(<Shop />, { answers, shopper: ann })
    await screen.findByText('a')
    await press('Tea')
    await screen.findByText('a, 1 tea')
    await first.changeShopper()
    await screen.findByText('b')
    if (isFilled) await press('Soap')
    first.unmount()

    let answerLate = () => {}
    const late = new Promise<void>((resolve) => (answerLate = resolve))
    // Holds back every read of the second start until the sign-in is over. At that moment nobody
    // knows whether "b" is empty, so the choice between returning to "a" and adding its tea to "b"
    // has to wait for the answer.
    const GetBasket = (request: Sent) =>
      late.then(() => (answers.GetBasket as (sent: Sent) => object)(request))
    const { changeShopper } = renderApp(<Shop />, { answers: { ...answers, GetBasket } })
    await screen.findByText('b')
    setUserData(ann)
    await changeShopper(ann)
    answerLate()
    expect(await screen.findByText(expected)).toBeOnTheScreen()
  })

  const aLine = (id: string, fields = {}) => aBasketLine({ id, name: id, ...fields })

  /** Starts the app for a shopper who has left basket "a" with tea and oil, and has chosen `chosen` in basket "b" since. */
  async function comeBack(chosen: ReturnType<typeof aBasketLine>[], change?: (answers: Answers) => Answers) {
    // No ids are listed, so a basket that is opened by mistake would be called "one too many".
    const { answers, baskets } = retailer()
    baskets.set('a', [aLine('tea'), aLine('oil')]).set('b', chosen)
    await setSessionState({ ...emptyState, basketId: 'b' })
    rememberEarlierBasket('user-1', 'a', false)
    setUserData(ann)
    // `change` receives the retailer's own handlers, so a replacement can still pass requests on
    // through `answerTo`. The app gets this merged copy. The `answers` returned below are the
    // originals, and replacing a member there would have no effect.
    const all = { ...answers, ...change?.(answers) }
    const Page = () => (
      <>
        <Shop />
        {removeButton}
        <CheckoutSheet total={2} />
      </>
    )
    // The Checkout route has to exist in the stack, because some tests check that it opens.
    const app = renderApp(stackOf({ MainTabs: Page, Checkout: null }), { answers: all, shopper: ann })
    return { baskets, answers: all, ...app }
  }
  const answerTo = (answers: Answers, name: string, request: Sent) =>
    (answers[name] as (sent: Sent) => object)(request)
  // Lists the products in the order in which they were sent, whichever basket they went to.
  // Refused and unanswered ones are included, so this tells what the app tried and not what
  // arrived.
  const added = ({ backend }: ReturnType<typeof renderApp>) =>
    backend.variablesOf<Variables>('AddToBasket').flatMap(({ items = [] }) => items.map(({ skuId }) => skuId))

  it('brings back nothing that the shopper has removed meanwhile, and keeps the quantity chosen last', async () => {
    let answerLate = () => {}
    const late = new Promise<void>((resolve) => (answerLate = resolve))
    const chosen = [aLine('tea'), aLine('soap', { quantity: 3 })]
    const app = await comeBack(chosen, (answers) => ({
      GetBasket: async (request) => {
        // The earlier basket is read only after the shopper has removed the tea from "b". Its
        // answer still lists tea, so the app has to remember the removal itself.
        if (variablesOf(request).basketId === 'a') await late
        return answerTo(answers, 'GetBasket', request)
      },
    }))
    // Puts one soap into the earlier basket, where the current one has three. The three must stay,
    // neither summed to four nor set back to one. The push is in time because the read of "a" is
    // still held back.
    app.baskets.get('a')?.push(aLine('soap'))
    await screen.findByText('b, 1 tea, 3 soap')
    await userEvent.press(screen.getByText('Remove'))
    await screen.findByText('b, 3 soap')
    answerLate()
    expect(await screen.findByText('b, 3 soap, 1 oil')).toBeOnTheScreen()
    expect(await screen.findByText('Products from your earlier basket are back')).toBeOnTheScreen()
    expect(added(app)).toEqual(['oil'])
  })

  it('brings the card and the codes after the products, and names what was refused', async () => {
    const promotion = { __typename: 'BasketPromotion', id: '1', discount: 1, promotion: '10% off' }
    // A line with these terms has to come back as a subscription, so its period and frequency are
    // sent along with the quantity of 2. The oil has none, and its request carries neither field.
    const subscription = { id: 's', isSubscription: true, period: 'MONTHS', frequency: 'TWO' } as const
    const earlier = aBasket({
      id: 'a',
      items: [aLine('tea', { quantity: 2, subscription }), aLine('oil')],
      promotions: [{ ...promotion, alias: 'SPIN5' }],
      oclCard: {
        ...{ __typename: 'NativeBasketOclCard', id: 'c', cardNumber: '630', cardStatus: 'ACTIVE' },
        ...{ coupons: [], cardProgram: null, memberStatus: null, couponsValueExceedsBasketTotal: null },
      } as never,
    })
    const changed = aBasket({ id: 'b' })
    const warning = { __typename: 'BasketWarning', id: '1', code: 'SPIN5', errorCode: 'X' }
    // A refused code comes back as a warning inside an otherwise successful answer, without any
    // error. The description has to reach the notice next to the reason for the oil.
    const voucherOrCouponWarnings = [{ ...warning, description: 'Too old' }]
    const { backend } = await comeBack([aLine('soap')], (answers) => ({
      GetBasket: (request) =>
        variablesOf(request).basketId === 'a'
          ? { body: { data: { nativeBasket: earlier } } }
          : answerTo(answers, 'GetBasket', request),
      AddToBasket: (request) =>
        variablesOf(request).items?.[0]?.skuId === 'oil'
          ? refusal({ failedStatus: 'OUTOFSTOCK' })
          : answerTo(answers, 'AddToBasket', request),
      AddOCLCard: { body: { data: { addOCLCardToNativeBasket: changed } } },
      AddVoucherOrCoupon: {
        body: { data: { addVoucherOrCouponToNativeBasket: { ...changed, voucherOrCouponWarnings } } },
      },
    }))
    expect(
      await screen.findByText(
        /^Products from your earlier basket are back\. oil: .* out of stock\. SPIN5: Too old$/,
      ),
    ).toBeOnTheScreen()
    // The products travel one by one, so the refusal of oil does not hold back the tea. The card
    // and then the code follow, although one product has failed.
    const sent = backend.sent.filter(({ name }) => /^Add/.test(name))
    expect(sent.map(variablesOf)).toEqual([
      { basketId: 'b', items: [{ skuId: 'tea', quantity: 2, period: 'MONTHS', frequency: 'TWO' }] },
      { basketId: 'b', items: [{ skuId: 'oil', quantity: 1 }] },
      { basketId: 'b', cardNumber: '630' },
      { basketId: 'b', code: 'SPIN5' },
    ])
  })

  it('opens a checkout only once the product on its way has come, says so, and adds no other', async () => {
    const product = gate()
    const checkout = gate()
    const app = await comeBack([aLine('soap')], (answers) => ({
      AddToBasket: (request) => product.opened.then(() => answerTo(answers, 'AddToBasket', request)),
      CreateCheckout: () => checkout.opened.then(() => createdCheckout),
    }))
    await waitFor(() => expect(added(app)).toEqual(['tea']))
    await userEvent.press(screen.getByText('Checkout (£2.00)'))
    // The tea is still on its way, so no checkout may be created yet: it would be for a basket
    // that is about to change.
    expect(app.backend.sentTo('CreateCheckout')).toEqual([])
    product.open()
    expect(await screen.findByText('Products from your earlier basket are back')).toBeOnTheScreen()
    expect(app.backend.sentTo('CreateCheckout')).toHaveLength(1)
    checkout.open()
    await waitFor(() => expect(isRouteOpen('Checkout')).toBe(true))
    // The oil was still to come when the shopper pressed the button. It is not sent while the
    // checkout is being created or after it has opened, so the basket stays as it was paid for.
    expect(added(app)).toEqual(['tea'])
  })

  it.each([
    ['it has come all the same', true, 'b, 1 soap, 1 tea'],
    ['it has not come', false, 'b, 1 soap'],
  ])('opens a checkout after ten seconds without an answer for a product: %s', async (...row) => {
    const [, isAdded, expected] = row
    jest.useFakeTimers()
    const app = await comeBack([aLine('soap')], (answers) => ({
      AddToBasket(request) {
        // In the first row the retailer takes the tea although the app never hears of it. What the
        // basket shows in the end must therefore come from a read.
        if (isAdded) answerTo(answers, 'AddToBasket', request)
        return new Promise(() => undefined)
      },
      CreateCheckout: createdCheckout,
    }))
    await waitFor(() => expect(added(app)).toEqual(['tea']))
    await userEvent.press(screen.getByText('Checkout (£2.00)'))
    await act(() => jest.advanceTimersByTimeAsync(11_000))
    expect(isRouteOpen('Checkout')).toBe(true)
    // The checkout now covers the page with the basket, and the query would skip covered elements
    // without this option.
    expect(screen.getByText(expected, { includeHiddenElements: true })).toBeOnTheScreen()
    expect(added(app)).toEqual(['tea'])
    jest.useRealTimers()
  })

  it('adds a product only once if the shopper is adding it too', async () => {
    const reading = gate()
    const adding = gate()
    const app = await comeBack([aLine('soap')], (answers) => ({
      GetBasket: async (request) => {
        if (variablesOf(request).basketId === 'a') await reading.opened
        return answerTo(answers, 'GetBasket', request)
      },
      AddToBasket: (request) => adding.opened.then(() => answerTo(answers, 'AddToBasket', request)),
    }))
    await screen.findByText('b, 1 soap')
    await press('Tea')
    reading.open()
    // Bringing back the products has begun while the shopper's own tea is still unanswered. The
    // tea is not in "b" yet, so the app must wait for that add before it decides what is missing.
    // The tea sent below is the shopper's.
    await waitFor(() => expect(isChanging(EARLIER_PRODUCTS)).toBe(true))
    adding.open()
    expect(await screen.findByText('b, 1 soap, 1 tea, 1 oil')).toBeOnTheScreen()
    expect(added(app)).toEqual(['tea', 'oil'])
  })

  it('does not lose the first product if it is being added when the earlier basket returns', async () => {
    const adding = gate()
    const reading = gate()
    await comeBack([], (answers) => ({
      GetBasket: async (request) => {
        if (variablesOf(request).basketId === 'a') await reading.opened
        return answerTo(answers, 'GetBasket', request)
      },
      AddToBasket: async (request) => {
        if (variablesOf(request).items?.[0]?.skuId === 'soap') await adding.opened
        return answerTo(answers, 'AddToBasket', request)
      },
    }))
    await screen.findByText('b')
    await press('Soap')
    reading.open()
    // "b" looks empty, yet a soap is on its way to it. Switching to "a" would leave that soap
    // behind, so tea and oil are brought to "b" instead.
    await screen.findByText('b, 1 tea, 1 oil')
    adding.open()
    expect(await screen.findByText('b, 1 tea, 1 oil, 1 soap')).toBeOnTheScreen()
  })

  // The first row has the code 404 too, but its `failedStatus` says that the product is unknown,
  // not the basket. Products that are refused for good are named in the notice. A failure that may
  // pass is not, which the pattern checks by ending right after "are back".
  it.each<[what: string, answer: object, notice: RegExp]>([
    ['is unknown', asShopper(refusal({ code: 404, failedStatus: 'NOTFOUND' })), /tea: .* not available$/],
    ['is refused without a reason', { status: 400 }, /tea: .* try again later$/],
    ['fails, which may pass', refusal({}), /are back$/],
  ])('brings the other products although one %s', async (_, answer, notice) => {
    await comeBack([aLine('soap')], (answers) => ({
      AddToBasket: (request) =>
        variablesOf(request).items?.[0]?.skuId === 'tea' ? answer : answerTo(answers, 'AddToBasket', request),
    }))
    expect(await screen.findByText('b, 1 soap, 1 oil')).toBeOnTheScreen()
    expect(await screen.findByText(notice)).toBeOnTheScreen()
  })

  it('says nothing if the shopper has chosen the same products again', async () => {
    const app = await comeBack([aLine('tea'), aLine('oil')])
    // The entry is dropped once the earlier basket has nothing more to give. Waiting for that
    // shows that the app has compared the baskets and has not just failed to start yet.
    await waitFor(() => expect(earlierBasketsOf('user-1')).toEqual([]))
    await screen.findByText('b, 1 tea, 1 oil')
    expect(screen.queryByText(/^Products from your earlier basket/)).not.toBeOnTheScreen()
    expect(added(app)).toEqual([])
  })

  it('stores nothing of a shopper who signs out while a product is being added', async () => {
    let answerLate = () => {}
    const late = new Promise<void>((resolve) => (answerLate = resolve))
    const app = await comeBack([aLine('soap')], () => ({
      AddToBasket: () => late.then(() => refusal({ failedStatus: 'OUTOFSTOCK' })),
    }))
    await waitFor(() => expect(added(app)).toEqual(['tea']))
    const identity = {
      clearCredentialsAndAuthSession: async () => undefined,
    } as unknown as IdentityOperations
    await act(() => signOut(identity))
    // The refusal arrives after the sign-out. What the app would otherwise note about the tea must
    // no longer be stored under this shopper.
    await act(async () => answerLate())
    await waitFor(() => expect(isChanging(EARLIER_PRODUCTS)).toBe(false))
    // The end of the app forgets what is not stored.
    app.unmount()
    expect(earlierBasketsOf('user-1')).toEqual([])
  })

  it('stores nothing of a shopper who signs out while the sign-in is still finishing', async () => {
    rememberEarlierBasket('user-1', 'a', false)
    const app = renderApp(<Shop />, { answers: retailer('b').answers })
    await screen.findByText('b')
    act(() => eventBus.emit('signedOut'))
    // The running app still holds the entry after the event. What counts is the check after the
    // unmount, which shows that the entry was not stored.
    expect(earlierBasketsOf('user-1')).toHaveLength(1)
    app.unmount()
    expect(earlierBasketsOf('user-1')).toEqual([])
  })

  it('loses nothing and adds nothing twice if the app ends, or the sign-in lapses again, halfway', async () => {
    const never = () => new Promise(() => undefined)
    const first = await comeBack([aLine('soap')], (answers) => ({
      AddToBasket(request) {
        const answer = answerTo(answers, 'AddToBasket', request)
        // The retailer has added the oil, but the app ends without learning so. The next start may
        // rely only on what it stored and on what it finds in the basket.
        return variablesOf(request).items?.[0]?.skuId === 'oil' ? never() : answer
      },
    }))
    await waitFor(() => expect(added(first)).toEqual(['tea', 'oil']))
    first.unmount()
    // The end of the app forgets the changes on their way.
    leaveChanges()

    const { answers, baskets } = retailer('c')
    // Carries the baskets over to a second retailer, which can open "c" as its next one. The app
    // that restarts on it has to see in "b" that tea and oil have both arrived, and send neither
    // again.
    first.baskets.forEach((lines, id) => baskets.set(id, lines))
    const second = renderApp(<Shop />, { answers, shopper: ann })
    await screen.findByText('b, 1 soap, 1 tea, 1 oil')
    resetUserData()
    forgetShopper()
    await second.changeShopper()
    await screen.findByText('c')
    await press('Soap')
    await screen.findByText('c, 1 soap')
    setUserData(ann)
    await second.changeShopper(ann)
    expect(await screen.findByText('c, 1 soap, 1 tea, 1 oil')).toBeOnTheScreen()
    // The soap is the guest's own press. The tea and the oil are sent just once each, to "c". The
    // soap that "b" holds as well is not added, since "c" has one already.
    expect(added(second)).toEqual(['soap', 'tea', 'oil'])
  })

  it.each<[what: string, operation: string, answer: () => unknown]>([
    ['the earlier basket cannot be read', 'GetBasket', () => ({ status: 400 })],
    [
      'the earlier basket waits for a payment that may be given back',
      'GetBasket',
      () => asShopper(refusal({ code: 404 })),
    ],
    ['a product cannot be sent', 'AddToBasket', () => ({ status: 503 })],
    ['a product is lost on the way', 'AddToBasket', () => Promise.reject(new Error('cut'))],
  ])('tries again later if %s', async (_, operation, answer) => {
    jest.useFakeTimers()
    // The payment is open in all four rows but matters in the second. There a 404 for "a" does not
    // mean that the basket is gone for good, because the payment may still give it back.
    openPayment('c', 'a')
    notePayment('c', { state: 'pending' })
    let isDown = true
    // The outage hits one basket: reading fails for the earlier "a", and adding fails for the
    // current "b". Everything else keeps working, so the page can still show "b".
    const failing = operation === 'GetBasket' ? 'a' : 'b'
    const { baskets } = await comeBack([aLine('soap')], (answers) => ({
      [operation]: (request) =>
        (isDown && variablesOf(request).basketId === failing
          ? answer()
          : answerTo(answers, operation, request)) as object,
    }))
    await act(() => jest.advanceTimersByTimeAsync(5000))
    expect(screen.getByText('b, 1 soap')).toBeOnTheScreen()
    isDown = false
    await act(() => jest.advanceTimersByTimeAsync(10_000))
    expect(screen.getByText('b, 1 soap, 1 tea, 1 oil')).toBeOnTheScreen()
    // No third basket was opened during the outage. The retailer would have listed it as "one too
    // many".
    expect([...baskets.keys()]).toEqual(['a', 'b'])
    closePayment('c')
    jest.useRealTimers()
  })

  it('returns the basket after somebody else has signed in meanwhile', async () => {
    const { answers } = retailer('a', 'b', 'c')
    const { changeShopper } = renderApp(<Shop />, { answers, shopper: ann })
    await screen.findByText('a')
    await press('Tea')
    await screen.findByText('a, 1 tea')
    await changeShopper(ben)
    await screen.findByText('b')
    // The other shopper's sign-in in between must not have replaced what is remembered for the
    // first one, as earlier baskets are kept by shopper.
    setUserData(ann)
    await changeShopper(ann)
    expect(await screen.findByText('a, 1 tea')).toBeOnTheScreen()
  })

  it('does not give the next shopper a product that was refused because the basket is gone', async () => {
    const opening = gate()
    const { answers, baskets } = retailer('a', 'b', 'c')
    const { backend, changeShopper } = renderApp(<Shop />, { answers, shopper: ann })
    await screen.findByText('a')
    baskets.clear()
    const open = answers.CreateEmptyBasket as (sent: Sent) => object
    answers.CreateEmptyBasket = (request) => opening.opened.then(() => open(request))
    answers.AddToBasket = refusal({ code: 404 })
    await press('Tea')
    // The first creation opened "a", and the second is the replacement after the 404. It is held
    // back, so the shopper changes exactly between the refusal and the moment when the tea would
    // be sent again.
    await waitFor(() => expect(backend.sentTo('CreateEmptyBasket')).toHaveLength(2))
    await changeShopper(ben)
    opening.open()
    // Waits until no change of the basket is pending. Only then does the single request below
    // prove that the tea was not sent to the next shopper's basket.
    await waitFor(() => expect(isChanging('basket')).toBe(false))
    expect(backend.variablesOf('AddToBasket')).toMatchObject([{ basketId: 'a' }])
  })

  it("does not switch back to the last shopper's basket when a late answer arrives", async () => {
    const { answers } = retailer('a', 'b')
    let answerLate = () => {}
    const late = new Promise<void>((resolve) => (answerLate = resolve))
    const { AddToBasket } = answers
    answers.AddToBasket = (request) => late.then(() => (AddToBasket as (sent: Sent) => object)(request))
    stopClock()
    const { backend, changeShopper } = renderApp(<Shop />, { answers, shopper: ann })
    await screen.findByText('a')
    await press('Tea')
    leaveChanges()
    await changeShopper()
    await screen.findByText('b')
    // The new basket does not wait for the last shopper's change.
    await waitFor(() => expect(backend.variablesOf('GetBasket')).toContainEqual({ basketId: 'b' }))
    // The add is carried out for "a", and its answer names that basket. The app has to treat it as
    // a failure and must not take the id over, as the guest is using "b".
    await act(async () => answerLate())
    expect(await screen.findByText('Failed')).toBeOnTheScreen()
    expect(screen.getByText('b')).toBeOnTheScreen()
  })
})

const raiseButton = <UpdateBasketButton key="" skuId="tea" quantity={2} />
const removeButton = (
  <RemoveFromBasketButton
    key=""
    skuId="tea"
    basketTotal={2}
    productName="Tea"
    productQuantity={1}
    productTotal={2}
  />
)

it.each([
  ['UpdateBasket', raiseButton, [aBasketLine({ quantity: 2 })]],
  ['RemoveFromBasket', removeButton, []],
])(
  'counts %s as done if the basket shows it, although the answer was lost',
  async (name, button, changed) => {
    stopClock()
    await setSessionState({ ...emptyState, basketId: 'a' })
    const { answers, baskets } = retailer()
    baskets.set('a', [aBasketLine()])
    answers[name] = () => {
      // The retailer makes the change and then the answer is lost. The next read shows two teas,
      // or none, which is what the button asked for, so it reports success.
      baskets.set('a', changed)
      return Promise.reject(new Error('cut'))
    }
    const { backend } = renderApp(button, { answers })
    await waitFor(() => expect(backend.sentTo('GetBasket')).toHaveLength(1))
    await userEvent.press(screen.getByRole('button'))
    expect(await screen.findByText('Success')).toBeOnTheScreen()
  },
)

// `field` is the part of the response that holds the changed basket, and `event` is what analytics
// gets. The same table of answers runs against all four controls, so each has to judge a response
// in the same way.
describe.each([
  ['UpdateBasket', 'updateNativeBasket', 'update_basket_item', raiseButton],
  ['RemoveFromBasket', 'removeFromNativeBasket', 'remove_from_cart', removeButton],
  [
    'AddVoucherOrCoupon',
    'addVoucherOrCouponToNativeBasket',
    'voucher_code_applied',
    <VoucherAndCouponInput key="" />,
  ],
  ['AddOCLCard', 'addOCLCardToNativeBasket', 'ocl_card_applied', <OCLInput key="" />],
])('counts %s as done only if its record comes back', (operation, field, event, control) => {
  const record = { ...aBasket({ id: 'a' }), voucherOrCouponWarnings: null }
  it.each<[what: string, body: unknown, shown: string]>([
    ['null', null, 'Failed'],
    ['data of null', { data: null }, 'Failed'],
    ['a record of null', { data: { [field]: null } }, 'Failed'],
    ['an error without a code', { errors: [{ message: 'No' }] }, 'Failed'],
    [
      "a gateway's timeout",
      { data: { [field]: null }, errors: [{ message: 'Late', extensions: { code: 'GATEWAY_TIMEOUT' } }] },
      'Failed',
    ],
    ['the record beside an error', { data: { [field]: record }, errors: [{ message: 'No' }] }, 'Success'],
  ])('%s', async (_, body, shown) => {
    stopClock()
    await setSessionState({ ...emptyState, basketId: 'a' })
    // The basket reads the same before and after: one tea, no card, no code. A read after a
    // doubtful answer therefore never shows the change, and "Failed" is the right result.
    const GetBasket = { body: { data: { nativeBasket: aBasket({ id: 'a', items: [aBasketLine()] }) } } }
    const { backend } = renderApp(control, { answers: { GetBasket, [operation]: { body } } })
    await waitFor(() => expect(backend.sentTo('GetBasket')).toHaveLength(1))
    // The voucher and club card controls have an input to fill in first. The two basket buttons
    // have none, and the query returns null for them.
    const input = screen.queryByTestId(/-input-input$/)
    if (input) await userEvent.type(input, '630')
    await userEvent.press(screen.getByRole('button'))
    expect(await screen.findByText(shown)).toBeOnTheScreen()
    // The second read is expected in the failed rows too, since an error does not prove that the
    // backend changed nothing.
    await waitFor(() => expect(backend.sentTo('GetBasket')).toHaveLength(2))
    startClock()
    const events = (await backend.told()).map(([, name]) => name)
    expect(events.includes(event)).toBe(shown === 'Success')
  })
})

let basket: ReturnType<typeof useNativeBasketMutations> | undefined
function Probe() {
  const mutations = useNativeBasketMutations()
  // Runs after each render, so `basket` holds the latest statuses and functions when a test looks
  // at it. `void` is needed because React would take a returned value for a cleanup function.
  useEffect(() => void (basket = mutations))
  return <Text>{mutations.basketId}</Text>
}

const voucher = { id: '1', discount: 1, promotion: '5% off', alias: 'SPIN5' }
const coupons = [{ id: '1', couponNumber: '9815000000101', couponValue: 1 }]
const card = {
  ...{ id: 'c', cardNumber: '6301', cardStatus: 'ACTIVE', coupons: [] },
  ...{ cardProgram: null, memberStatus: null, couponsValueExceedsBasketTotal: null },
}

// `change` is a function because `basket` is still undefined when this table is built. The inputs
// differ from the record on purpose: "spin 5" has to be found as SPIN5 and "63 01" as 6301. A
// removed club card may stay in the record, as long as its status says REMOVED.
it.each<[what: string, operation: string, before: object, after: object, change: () => unknown]>([
  [
    'a voucher',
    'AddVoucherOrCoupon',
    {},
    { promotions: [voucher] },
    () => basket?.addVoucherOrCoupon('spin 5'),
  ],
  [
    'a coupon',
    'AddVoucherOrCoupon',
    { oclCard: card },
    { oclCard: { ...card, coupons } },
    () => basket?.addVoucherOrCoupon('9815000000101'),
  ],
  [
    'the removal of a voucher',
    'RemoveVoucherOrCoupon',
    { promotions: [voucher] },
    {},
    () => basket?.removeVoucherOrCoupon('SPIN5'),
  ],
  ['a club card', 'AddOCLCard', {}, { oclCard: card }, () => basket?.addOCLCard('63 01')],
  [
    'the removal of a club card',
    'RemoveOCLCard',
    { oclCard: card },
    { oclCard: { ...card, cardStatus: 'REMOVED' } },
    () => basket?.removeOCLCard('6301'),
  ],
])('counts %s as done only if the basket shows it, when the answer is lost or null', async (...row) => {
  const [, operation, before, after, change] = row
  await setSessionState({ ...emptyState, basketId: 'a' })
  let isArriving = false
  let fields = before
  const { backend } = renderApp(<Probe />, {
    answers: {
      GetBasket: () => ({ body: { data: { nativeBasket: aBasket({ id: 'a', ...fields }) } } }),
      [operation]: () => {
        if (!isArriving) return Promise.reject(new Error('cut'))
        // From here on reads return the changed basket, while the answer itself holds no data. The
        // first attempt was lost with the basket unchanged and has to throw. The second has to
        // succeed on the strength of the read alone.
        fields = after
        return { body: { data: null } }
      },
    },
  })
  await waitFor(() => expect(backend.sentTo('GetBasket')).toHaveLength(1))
  await act(() => expect(change()).rejects.toThrow())
  isArriving = true
  await act(() => expect(change()).resolves.toBeUndefined())
})

it('sends changes and codes for the basket, and returns the reason when a code is refused', async () => {
  const { answers } = retailer('a')
  const warning = {
    __typename: 'BasketWarning',
    id: '1',
    code: 'X',
    description: 'Unknown',
    errorCode: 'INVALID_VOUCHER',
  }
  const whole = aBasket({ id: 'a', items: [aBasketLine()] })
  const withCodes = { ...whole, voucherOrCouponWarnings: [warning] }
  answers.GetBasket = { body: { data: { nativeBasket: whole } } }
  answers.AddVoucherOrCoupon = { body: { data: { addVoucherOrCouponToNativeBasket: withCodes } } }
  answers.UpdateBasket = { body: { data: { updateNativeBasket: whole } } }
  const { backend } = renderApp(<Probe />, { answers })
  await screen.findByText('a')
  // Turns a rejection into a returned value, so that `act` finishes and the test can look at the
  // reason.
  const attempt = (work?: Promise<unknown>) => act(async () => work?.catch((failure: unknown) => failure))

  expect(await attempt(basket?.addVoucherOrCoupon('X', '123'))).toMatchObject({
    errors: [{ errorCode: 'INVALID_VOUCHER' }],
  })
  expect(basket?.addVoucherOrCouponStatus).toBe(BasketMutationStatus.FAILED)
  // Each kind of change has its own status, so the refused code must not mark the quantity's
  // button as failed.
  expect(basket?.updateBasketStatus).toBe(BasketMutationStatus.IDLE)
  // This code is not in the basket. It is turned down without a request, which is why the list of
  // requests below has no removal.
  expect(await attempt(basket?.removeVoucherOrCoupon('9822000000001'))).toBeInstanceOf(Error)
  // "NONE" is what a single purchase carries, and it must not reach the backend. The next call has
  // real terms, of which the period and the frequency are sent and nothing else.
  await attempt(basket?.updateBasket([{ skuId: 'tea', quantity: 2, period: 'NONE', frequency: 'NONE' }]))
  await attempt(basket?.updateBasket([{ skuId: 'tea', quantity: 2, ...getDefaultSubscriptionValue() }]))
  const changes = backend.sent.filter(({ name }) => !/^(GetBasket|Create|\/)/.test(name))
  expect(changes.map(variablesOf)).toEqual([
    { basketId: 'a', code: 'X', oclNumber: '123' },
    { basketId: 'a', items: [{ skuId: 'tea', quantity: 2 }] },
    { basketId: 'a', items: [{ skuId: 'tea', quantity: 2, period: 'WEEKS', frequency: 'FOUR' }] },
  ])
})
