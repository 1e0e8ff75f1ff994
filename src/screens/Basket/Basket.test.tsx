/*
 * Tests the basket page by rendering it against a fake backend and pressing what a shopper would
 * press. The answers map the name of an operation to a fixed answer or to a function of the
 * request, and a test can replace an entry while the page is on screen. Races are staged by
 * holding an answer on a promise, moving the page on, and then letting the answer go. The checks
 * look at what the screen shows and at which requests the backend received.
 */
import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native'
import { Text } from 'react-native'
import { forgetShopper } from '@/backend/graphqlClient'
import { emptyState, setSessionState } from '@/backend/session'
import type { NativeBasket } from '@/basket/basketState'
import { readBasket } from '@/basket/currentBasket'
import { useOptionsPickerState } from '@/components/OptionsPicker/OptionsPickerContext'
import * as navigation from '@/navigation/service/navigationService'
import { AddToBasketButton } from '@/smart-components/AddToBasket/AddToBasketButton/AddToBasketButton'
import { BasketTabIcon } from '@/smart-components/BasketTabIcon/BasketTabIcon'
import { comeBackAfter } from '@/testing/comeBack'
import type { Answers, Sent } from '@/testing/fakeBackend'
import { aBasket, aBasketLine, aListedProduct, aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'
import { Basket } from './Basket'

type Line = ReturnType<typeof aBasketLine>

/** A fake backend with one basket, in which each unit costs 2. */
function retailer(fields: Partial<NativeBasket> = {}, others: Answers = {}) {
  let items: Line[] = [aBasketLine({ quantity: 2 })]
  // The record is built anew for each answer, so a test can change its fields object later and the
  // next read will show it. The fields are spread last and win over the computed values. Two units
  // give a total of 4, which the page shows as £4.00. A quantity of null counts as 0.
  const record = () => {
    const totalItems = items.reduce((sum, { quantity }) => sum + (quantity ?? 0), 0)
    return aBasket({ items, totalItems, total: 2 * totalItems, ...fields })
  }
  const answers: Answers = {
    GetBasket: () => ({ body: { data: { nativeBasket: record() } } }),
    UpdateBasket: ({ body }) => {
      // Only the first item of a request is read, and its quantity is given to each line. That is
      // enough here because the basket starts with a single line.
      const [wanted] = (body as { variables: { items: { quantity: number }[] } }).variables.items
      items = items.map((line) => ({ ...line, quantity: wanted?.quantity ?? 0 }))
      return { body: { data: { updateNativeBasket: record() } } }
    },
    ...others,
  }
  // The object is returned as it is, so that tests can swap its entries after the page has been
  // rendered.
  return answers
}

// The arrow function returns the call's result, so Jest waits for the session to be set before a
// test renders.
beforeEach(() => setSessionState({ ...emptyState, basketId: 'basket-1' }))

it('asks to save a changed quantity before closing its drawer, and updates all totals', async () => {
  const { backend } = renderApp(<Basket />, { answers: retailer() })
  await screen.findByText('Checkout (£4.00)')
  await userEvent.press(screen.getByText('Edit'))
  await userEvent.press(screen.getByLabelText('Increase quantity'))
  // The drawer holds 3 while the basket has 2, so pressing beside it must ask first and not close
  // it.
  fireEvent.press(screen.getByTestId('update-basket-drawer-backdrop'))
  expect(screen.getByText('Save changes?')).toBeOnTheScreen()

  // Searches within the alert, because the drawer beneath has an "Update" button too.
  const alert = screen.getByTestId('alert-provider-alert')
  fireEvent.press(within(alert).getByText('Update'))
  expect(await screen.findByText('Checkout (£6.00)')).toBeOnTheScreen()
  expect(screen.getByText('Total (3 items)')).toBeOnTheScreen()
  // The request carries the new quantity itself, 3, and not the increase of 1.
  expect(backend.variablesOf('UpdateBasket')).toEqual([
    { basketId: 'basket-1', items: [{ skuId: 'tea', quantity: 3 }] },
  ])
})

// The columns are the name, whether the line is a subscription, its frequency, the terms expected
// in the request, and the starting quantity. Terms may be sent only for a subscription, and a
// frequency of NONE must be left out.
it.each([
  ['a single purchase that still carries terms', false, 'TWO', {}],
  ['a subscription', true, 'TWO', { period: 'MONTHS', frequency: 'TWO' }],
  ['a subscription without a frequency', true, 'NONE', { period: 'MONTHS' }],
  ['a line that was answered without one', false, 'NONE', {}, null],
] as const)('changes only the quantity of %s', async (...row) => {
  // The default replaces undefined only. The null in the last row therefore reaches the page,
  // which must count it as 1 to arrive at the expected 2.
  const [, isSubscription, frequency, terms, quantity = 1] = row
  const subscription = { id: 'tea', isSubscription, period: 'MONTHS', frequency } as const
  const items = [aBasketLine({ quantity, subscription })]
  const { backend } = renderApp(<Basket />, { answers: retailer({ items }) })
  await userEvent.press(await screen.findByText('Edit'))
  await userEvent.press(screen.getByLabelText('Increase quantity'))
  await userEvent.press(screen.getByText('Update'))
  // A second read of the basket follows the update, so once it is sent the update has been dealt
  // with.
  await waitFor(() => expect(backend.sentTo('GetBasket')).toHaveLength(2))
  expect(backend.variablesOf('UpdateBasket')).toEqual([
    { basketId: 'basket-1', items: [{ skuId: 'tea', quantity: 2, ...terms }] },
  ])
})

/** Holds answers back until the test lets them go. */
function gate() {
  // The executor of a promise runs at once, so this placeholder has been replaced by the real
  // resolver before the function returns.
  let open = () => {}
  const opened = new Promise<void>((resolve) => (open = resolve))
  // One gate frees all the answers it holds, and later ones pass without a wait. The answer is an
  // argument, so it is worked out when the request arrives and not when the gate opens. The comma
  // after the type parameter keeps TSX from reading it as a tag.
  return { open, hold: <Answer,>(answer: Answer) => opened.then(() => answer) }
}

// Subscribing sends a first update, and the new quantity needs a second one before the first is
// answered. The second must carry the subscription's terms even if the answer to the first never
// arrives, or it would turn the line back into a single purchase.
it.each([
  ['answered late', false],
  ['carried out, and its answer lost', true],
])('keeps a new subscription when the quantity changes before it is %s', async (_, isLost) => {
  const items = [aBasketLine({ isSubscribable: true })]
  const late = gate()
  const changed = () => ({ body: { data: { updateNativeBasket: aBasket({ items }) } } })
  const { backend } = renderApp(<Basket />, {
    answers: retailer(
      { items },
      {
        UpdateBasket: ({ body }) => {
          const [wanted] = (body as { variables: { items: { quantity: number; period?: 'WEEKS' }[] } })
            .variables.items
          // A request without a period leaves null here, and the line becomes a single purchase,
          // as it would if the terms were forgotten.
          const { quantity = 0, period = null } = wanted ?? {}
          const subscription = {
            id: 'tea',
            isSubscription: Boolean(period),
            period,
            frequency: 'FOUR',
          } as const
          // The change is stored before any answer is given, so in the 503 case the subscription
          // exists although the page is told of a failure.
          items[0] = aBasketLine({ isSubscribable: true, quantity, subscription })
          // Quantity 1 marks the subscribing request, which is held. The later one with quantity 2
          // is answered straight away.
          return quantity > 1 ? changed() : late.hold(isLost ? { status: 503 } : changed())
        },
      },
    ),
  })
  await userEvent.press(await screen.findByRole('radio', { name: 'Subscribe & Save' }))
  await userEvent.press(screen.getByText('Edit'))
  await userEvent.press(screen.getByLabelText('Increase quantity'))
  await userEvent.press(screen.getByText('Update'))
  // Only the first request has left, because the quantity change has to wait for its answer.
  expect(backend.sentTo('UpdateBasket')).toHaveLength(1)
  late.open()
  const terms = { period: 'WEEKS', frequency: 'FOUR' }
  await waitFor(() =>
    expect(backend.variablesOf('UpdateBasket')).toEqual([
      { basketId: 'basket-1', items: [{ skuId: 'tea', quantity: 1, ...terms }] },
      { basketId: 'basket-1', items: [{ skuId: 'tea', quantity: 2, ...terms }] },
    ]),
  )
})

// The basket has 2 and the first change saves 3. A reopened drawer starts from the basket's 2, as
// the answer is still held, and three presses make 5. The drawer that stayed open goes on from 3
// and reaches 6. The late answer of 3 may not overwrite either number.
it.each([
  ['and the drawer was reopened', true, '5 products'],
  ['in the same drawer', false, '6 products'],
])('leaves the quantity that is being chosen alone when an earlier change is answered %s', async (...row) => {
  const [, isReopened, chosen] = row
  const late = gate()
  const answers = retailer()
  const update = answers.UpdateBasket as (request: Sent) => object
  // The original update runs as soon as the request arrives, so the fake basket already has the
  // new quantity and just the answer is late.
  renderApp(<Basket />, { answers: { ...answers, UpdateBasket: (request) => late.hold(update(request)) } })
  await userEvent.press(await screen.findByText('Edit'))
  await userEvent.press(screen.getByLabelText('Increase quantity'))
  await userEvent.press(screen.getByText('Update'))
  if (isReopened) {
    fireEvent.press(screen.getByTestId('update-basket-drawer-backdrop'))
    await userEvent.press(screen.getByText('Edit'))
  }
  for (let i = 0; i < 3; i++) await userEvent.press(screen.getByLabelText('Increase quantity'))
  await act(async () => late.open())
  // This shows that the late answer has reached the page, so the check after it can't pass too
  // early. The open drawer hides the page beneath, hence the option to include hidden elements.
  await screen.findByText('Total (3 items)', { includeHiddenElements: true })
  expect(screen.getByLabelText(chosen)).toBeOnTheScreen()
})

it('compares with the quantity that is being saved, and says so if that fails after the drawer was closed', async () => {
  const late = gate()
  const UpdateBasket = () => late.hold({ status: 503 })
  renderApp(<Basket />, { answers: retailer({}, { UpdateBasket }) })
  await userEvent.press(await screen.findByText('Edit'))
  await userEvent.press(screen.getByLabelText('Increase quantity'))
  await userEvent.press(screen.getByText('Update'))
  const beside = () => fireEvent.press(screen.getByTestId('update-basket-drawer-backdrop'))
  // This goes back to 2, which equals the basket last read but not the 3 that is being saved. A
  // comparison with the old basket would find no change and close without asking.
  await userEvent.press(screen.getByLabelText('Decrease quantity'))
  beside()
  expect(screen.getByText('Save changes?')).toBeOnTheScreen()
  await userEvent.press(screen.getByText('Cancel'))
  // The update fails only now, after the drawer has been dealt with, so the notice has to come
  // from outside it.
  await act(async () => late.open())
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
})

// The last column is the number of error notices expected. Both rows let the removal fail after
// the drawer has closed, and they differ only in whether the shopper was forgotten before that.
it.each([
  ['says that a removal has failed after the drawer was closed', false, 1],
  ['does not tell the next shopper about a failed removal', true, 0],
])('%s', async (_, isSignedOut, notices) => {
  const late = gate()
  renderApp(<Basket />, { answers: retailer({}, { RemoveFromBasket: () => late.hold({ status: 503 }) }) })
  await userEvent.press(await screen.findByText('Edit'))
  await userEvent.press(screen.getByText('Remove'))
  fireEvent.press(screen.getByTestId('update-basket-drawer-backdrop'))
  if (isSignedOut) forgetShopper()
  await act(async () => late.open())
  // Waiting for "Failed" makes sure that the failure has arrived. Without it, the row that expects
  // no notice would pass before there could be one.
  await screen.findByText('Failed', { includeHiddenElements: true })
  expect(screen.queryAllByText('Something went wrong')).toHaveLength(notices)
})

// The basket starts empty and gets its first line through the button beside the page. From then on
// reads are held, so the page knows that something was added but can't show it yet. It has to show
// the loader in that time.
it('does not call the basket empty while the first product is being read', async () => {
  const late = gate()
  const items: Line[] = []
  const record = () => ({ body: { data: { nativeBasket: aBasket({ items }) } } })
  const AddToBasket = () => {
    items.push(aBasketLine())
    // The answer to the addition lacks the line's deposit and the basket's status, so it isn't a
    // full basket and the page depends on the read that follows.
    const { deposit: _, ...incomplete } = aBasketLine()
    const basket = { ...aBasket({ items: [incomplete as Line] }), status: null }
    return { body: { data: { addToNativeBasket: basket } } }
  }
  renderApp(
    <>
      <Basket />
      <AddToBasketButton product={{ id: 'tea', name: 'Tea', availability: { status: 'INSTOCK' } }} />
    </>,
    { answers: { GetBasket: () => (items.length ? late.hold(record()) : record()), AddToBasket } },
  )
  await screen.findByText('Your basket is empty')
  await userEvent.press(screen.getByRole('button', { name: 'Add to basket, Tea' }))
  await waitFor(() => expect(screen.queryByText('Your basket is empty')).not.toBeOnTheScreen())
  expect(screen.getByTestId('overlay-loader-animation')).toBeOnTheScreen()
  late.open()
  expect(await screen.findByText('Edit')).toBeOnTheScreen()
})

// The drawer is open when its line disappears and the same line then returns. "Remove" is found
// only in the drawer, so its absence shows that the drawer is closed.
it('does not reopen the edit drawer when its product comes back to the basket', async () => {
  const fields = { items: [aBasketLine()] }
  renderApp(<Basket />, { answers: retailer(fields) })
  await userEvent.press(await screen.findByText('Edit'))
  // The fake backend reads this object for each answer, so a new list is all it takes to change
  // the basket.
  fields.items = []
  await act(readBasket)
  await waitFor(() => expect(screen.queryByText('Remove')).not.toBeOnTheScreen())
  fields.items = [aBasketLine()]
  await act(readBasket)
  // The line must be back on the page first, or the missing "Remove" would prove nothing.
  await screen.findByText('Edit')
  expect(screen.queryByText('Remove')).toBeNull()
})

it('keeps the newer number of items when an older one arrives late', async () => {
  let answerLate = () => {}
  const late = new Promise<void>((resolve) => (answerLate = resolve))
  // The older answer says 1 item, while the basket itself has been read with 2.
  const count = { body: { data: { nativeBasket: aBasket({ totalItems: 1 }) } } }
  renderApp(
    <>
      <Basket />
      <BasketTabIcon />
    </>,
    { answers: retailer({}, { FetchNativeBasketCount: () => late.then(() => count) }) },
  )
  await screen.findByText('Total (2 items)')
  answerLate()
  // The expected 2 is on screen already, so a waitFor would succeed at once. A real pause gives
  // the late answer time to do harm.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)))
  expect(screen.getByText('Total (2 items)')).toBeOnTheScreen()
  expect(within(screen.getByTestId('basket-tab-icon-badge')).getByText('2')).toBeOnTheScreen()
})

/**
 * Holds the card fields that the tests below share, with nothing known about the card. A test
 * spreads it and sets just what it needs.
 */
const card = {
  id: 'card',
  cardNumber: null,
  cardStatus: null,
  cardProgram: null,
  memberStatus: null,
  couponsValueExceedsBasketTotal: false,
  coupons: [],
}
// The last column is how often the member's card should be sent to the basket. A card marked
// REMOVED must count as the shopper's decision, unlike a basket that never had a card.
it.each([
  ["adds the member's card to a basket without a card", {}, 1],
  [
    "does not add the member's card again after it was removed",
    { oclCard: { ...card, cardStatus: 'REMOVED' } },
    0,
  ],
  ["does not add the member's card to an empty basket", { items: [] }, 0],
])('%s', async (_, fields, times) => {
  const { backend } = renderApp(<Basket />, {
    shopper: aShopper(),
    answers: retailer(fields, {
      GetUserOCLCards: { body: { data: { oclCards: [{ __typename: 'OclCard', cardNumber: '630' }] } } },
      GetUserOclPoints: { body: { data: { oclPoints: null } } },
      AddOCLCard: { body: { errors: [{ message: 'Not now' }] } },
    }),
  })
  const reads = () => backend.variablesOf('GetBasket').length
  // An attempt to add the card is followed by another read of the basket, even though the fake
  // refuses the card. The first row therefore expects 1 + 1 = 2 reads, and the others 1.
  await waitFor(() => expect(reads()).toBe(1 + times))
  await waitFor(() => expect(backend.variablesOf('AddOCLCard')).toHaveLength(times))
})

// The page is left and returned to three times: while the cards can't be read, after that has been
// mended, and once they are known. Only the last return must send no request for them.
it('reads the cards again if that has failed, and not once they are known', async () => {
  let isDown = true
  const cards = { body: { data: { oclCards: [{ __typename: 'OclCard', cardNumber: '630' }] } } }
  const { backend } = renderApp(stackOf({ Basket, Other: null }), {
    shopper: aShopper(),
    answers: retailer(undefined, {
      // The flag is looked up at each request, so setting it to false mends the backend for the
      // page that is already on screen.
      GetUserOCLCards: () => (isDown ? { status: 400 } : cards),
      GetUserOclPoints: { body: { data: { oclPoints: null } } },
      AddOCLCard: { body: { errors: [{ message: 'Not now' }] } },
    }),
  })
  const comeBack = async () => {
    act(() => navigation.navigationRef.navigate('Other' as never))
    await act(async () => navigation.goBack())
  }
  const reads = () => backend.sentTo('GetUserOCLCards').length
  // The exact number of failed tries isn't part of the test, so any number above 0 will do.
  await waitFor(() => expect(reads()).toBeGreaterThan(0))
  await comeBack()
  isDown = false
  await comeBack()
  // The card's number can come only from a successful read, so this request proves that the cards
  // are known before the count is taken.
  await waitFor(() => expect(backend.variablesOf('AddOCLCard')).toMatchObject([{ cardNumber: '630' }]))
  const known = reads()
  await comeBack()
  expect(reads()).toBe(known)
})

// The answer to the donation says less about the club card than the page already knows, and the
// full read after it is held. In that gap the card must stay on show, and the thanks must appear
// once the read is through.
it('adds one donation, says thanks, and keeps showing the club card meanwhile', async () => {
  const fields = {
    items: [aBasketLine()],
    oclCard: { ...card, __typename: 'NativeBasketOclCard', cardNumber: '630', cardStatus: 'ACTIVE' },
    charityDonation: {
      id: 'garden',
      skuId: 'gift',
      images: [],
      title: 'Plant a garden',
      subtitle: null,
      description: null,
    },
  }
  const answers = retailer(fields)
  // The original function is kept because the entry is replaced below, and the delayed read still
  // needs it.
  const read = answers.GetBasket as () => object
  let answerLate = () => {}
  const late = new Promise<void>((resolve) => (answerLate = resolve))
  answers.AddToBasket = () => {
    fields.items = [...fields.items, aBasketLine({ id: 'gift', name: 'Donation' })]
    answers.GetBasket = () => late.then(read)
    // Neither the card's number nor its status is in this answer. A page that took it over as it
    // stands would lose the card that was applied.
    const oclCard = { __typename: 'NativeBasketOclCard', coupons: [] }
    return { body: { data: { addToNativeBasket: { ...aBasket(fields), oclCard, status: [] } } } }
  }
  const { backend } = renderApp(<Basket />, { answers })
  await screen.findByText('Plant a garden')
  await userEvent.press(screen.getByText('Donate'))
  // The second read has been sent but not answered, so the check below sees the page in the gap.
  await waitFor(() => expect(backend.sentTo('GetBasket')).toHaveLength(2))
  expect(screen.getByText('Orchard Club card applied')).toBeOnTheScreen()
  answerLate()
  expect(await screen.findByText(/^Thanks! We've added your donation/)).toBeOnTheScreen()
  expect(backend.variablesOf('AddToBasket')).toEqual([
    { basketId: 'basket-1', items: [{ skuId: 'gift', quantity: 1 }] },
  ])
  // The charity's details came with the basket, so no query of their own may be sent.
  expect(backend.sentTo('GetCharityDonationDataQuery')).toEqual([])
})

it('still shows "Your basket is empty" if the basket cannot be read again', async () => {
  const answers = retailer({ items: [] })
  renderApp(<Basket />, { answers })
  await screen.findByText('Your basket is empty')
  // The next read fails with an error, and the page must keep the empty basket it read before.
  answers.GetBasket = { body: { errors: [{ message: 'Not now' }] } }
  await act(readBasket)
  expect(screen.getByText('Your basket is empty')).toBeOnTheScreen()
})

it('shows what the shopper adds on another device, and says so when they have ordered it there', async () => {
  const answers = retailer({ items: [] })
  renderApp(<Basket />, { answers })
  await screen.findByText('Your basket is empty')
  // The new answers are copied into the object that the rendered app already uses. A new object in
  // their place would never reach it. The basket now has two units, so the total is £4.00.
  Object.assign(answers, retailer())
  await comeBackAfter(0.02)
  expect(await screen.findByText('Checkout (£4.00)')).toBeOnTheScreen()
  // An error with code 404 says that the basket is gone, which the page must tell apart from a
  // read that merely failed.
  answers.GetBasket = { body: { errors: [{ message: 'No basket', extensions: { code: 404 } }] } }
  await comeBackAfter(0.02)
  expect(await screen.findByText(/^Your basket is no longer available/)).toBeOnTheScreen()
})

// The first try to open a basket fails and the page settles on its empty state. The second never
// gets an answer, and the page must not go back to loading while it waits.
it('leaves the page of an empty basket as it is while another try to open one takes long', async () => {
  jest.useFakeTimers()
  // This clears the basket id set before each test, so the page has to ask for a new basket.
  await setSessionState(emptyState)
  const answers = retailer({}, { CreateEmptyBasket: { status: 503 } })
  const { backend } = renderApp(<Basket />, { answers })
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(screen.getByText('Your basket is empty')).toBeOnTheScreen()
  answers.CreateEmptyBasket = () => new Promise(() => undefined)
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  // Two requests show that the second try really is under way. Without that, the unchanged page
  // would prove nothing.
  expect(backend.sentTo('CreateEmptyBasket')).toHaveLength(2)
  expect(screen.getByText('Your basket is empty')).toBeOnTheScreen()
  // Other tests wait on real timeouts, which would never fire on a fake clock.
  jest.useRealTimers()
})

// The suggestions fail at first, and the page is then left and returned to. It must ask again
// without bringing back the placeholder, and show the products when they arrive.
it('fetches its suggestions again when the shopper returns, if they failed to load', async () => {
  const content = {
    __typename: 'CMS',
    ...{ title: null, categoryCards: null, articleBanners: null, promotionalBanner: null, topArticles: null },
    ...{ sections: null, appExclusives: null, imageCarousel: null },
    productTitle: 'Picked for you',
    products: [aListedProduct()],
  }
  const answers = retailer({ items: [] }, { GetContent: { status: 400 } })
  renderApp(stackOf({ Basket, Reviews: null }), { answers })
  await screen.findByText('Your basket is empty')
  const placeholder = () => screen.queryByTestId('ghost-loader-products', { includeHiddenElements: true })
  // The placeholder goes when the first load has failed, and only then does the test leave the
  // page.
  await waitFor(() => expect(placeholder()).not.toBeOnTheScreen())
  let answer = () => {}
  const answered = new Promise<void>((resolve) => (answer = resolve))
  const again = jest.fn(() => answered.then(() => ({ body: { data: { cms: content } } })))
  answers.GetContent = again
  act(() => navigation.push('Reviews', {} as never))
  act(() => navigation.goBack())
  // The check below is worth something only while the new request is running, so its start is
  // awaited first.
  await waitFor(() => expect(again).toHaveBeenCalled())
  // A placeholder would move the page on each return until the content loads.
  expect(placeholder()).toBeNull()
  answer()
  expect(await screen.findByText('Picked for you')).toBeOnTheScreen()
})

// The page and the listing beside it share one options picker. The line whose frequency is being
// saved disappears before the save ends, and the picker must not stay busy for its next user.
it('does not block other pickers if the basket empties while a frequency is being saved', async () => {
  function Listing() {
    const { showPicker } = useOptionsPickerState()
    const sort = { title: 'Sort by', submitText: 'Sort', options: [], initialValue: '' }
    return <Text onPress={() => showPicker(sort)}>Listing</Text>
  }
  const subscription = {
    __typename: 'NativeBasketSubscription',
    id: 'tea',
    isSubscription: true,
    period: 'MONTHS',
    frequency: 'TWO',
  } as const
  const fields = { items: [aBasketLine({ isSubscribable: true, subscription })] }
  const emptied = async () => {
    // The pause keeps the save running after the picker was submitted. The basket is emptied just
    // before the answer, so the line and its picker vanish with that answer.
    await new Promise((resolve) => setTimeout(resolve, 100))
    fields.items = []
    return { body: { data: { updateNativeBasket: aBasket(fields) } } }
  }
  const answers = retailer(fields, { UpdateBasket: emptied })
  renderApp(
    <>
      <Basket />
      <Listing />
    </>,
    { answers },
  )
  await userEvent.press(await screen.findByText('Modify'))
  await userEvent.press(screen.getByTestId('subscription-frequency-input-input-touchable'))
  await userEvent.press(screen.getByTestId('sort-drawer-form-touchable'))
  await screen.findByText('Your basket is empty')
  await userEvent.press(screen.getByText('Listing'))
  // The test id is the same one that was pressed for the frequency. Being enabled here means that
  // the earlier save no longer blocks the button.
  expect(screen.getByTestId('sort-drawer-form-touchable')).toBeEnabled()
})

describe('checkout', () => {
  let opened: jest.SpiedFunction<typeof navigation.navigate>
  beforeEach(() => {
    // Navigation is replaced by a spy that does nothing, so the basket stays on screen and a test
    // can press again or look at what was asked for.
    opened = jest.spyOn(navigation, 'navigate').mockReturnValue(undefined)
  })
  const checkoutButton = async () => {
    // The total appears when the basket has been read, so a press can't come before there is
    // something to check out.
    await screen.findByText('Checkout (£4.00)')
    return screen.getByTestId('checkout-sheet-checkout-touchable')
  }
  // With null as the id, the request succeeds but brings no checkout, which the page has to treat
  // as a failure.
  const created = (id: string | null) => ({
    CreateCheckout: {
      body: { data: { createCheckout: { __typename: 'Checkout', id, customer: null } } },
    },
  })

  it('is created only once, and opened again by a later press', async () => {
    const { backend } = renderApp(<Basket />, {
      shopper: aShopper({ lastName: null }),
      answers: retailer({}, created('checkout-1')),
    })
    const button = await checkoutButton()
    fireEvent.press(button)
    // The second press comes right after the first, with no answer in between, and must not create
    // another checkout.
    fireEvent.press(button)
    await waitFor(() => expect(opened).toHaveBeenCalled())
    // The third press would have no effect on a disabled button, so the test waits until the first
    // round is over.
    await waitFor(() => expect(button).toBeEnabled())
    fireEvent.press(button)
    await waitFor(() => expect(opened.mock.calls.length).toBeGreaterThan(1))
    expect(opened).toHaveBeenLastCalledWith('Checkout', {
      screen: 'Checkout:Checkout',
      params: { checkoutId: 'checkout-1' },
    })
    // Three presses lead to a single request. The missing last name is sent as an empty string and
    // not as null.
    expect(backend.variablesOf('CreateCheckout')).toEqual([
      {
        basketId: 'basket-1',
        identity: {
          email: 'ann@example.com',
          customerId: 'user-1',
          ochId: 'och-1',
          emailMarketingConsent: false,
          contact: { firstName: 'Ann', lastName: '' },
        },
      },
    ])
  })

  it('opens while the shopper is being read again', async () => {
    // The shopper is known and logged in although loading is true, so checkout needn't wait for
    // the new read to finish.
    const reading = { ...defaultContext, loading: true, isLoggedIn: true, user: aShopper() }
    renderApp(
      <AuthenticationContext value={reading}>
        <Basket />
      </AuthenticationContext>,
      { shopper: aShopper(), answers: retailer({}, created('checkout-1')) },
    )
    fireEvent.press(await checkoutButton())
    await waitFor(() => expect(opened).toHaveBeenCalled())
  })

  // The shopper opens the edit drawer while the checkout is being created. The checkout may still
  // be made, but the page mustn't navigate away from an unfinished change.
  it('does not open while a product is being changed', async () => {
    const late = gate()
    const CreateCheckout = () => late.hold(created('checkout-1').CreateCheckout)
    renderApp(<Basket />, { shopper: aShopper(), answers: retailer({}, { CreateCheckout }) })
    fireEvent.press(await checkoutButton())
    await userEvent.press(screen.getByText('Edit'))
    await act(async () => late.open())
    // The success message proves that the answer has arrived, so the check after it covers the
    // moment when navigation would have happened. The drawer lies over the message, so hidden
    // elements are included.
    expect(await screen.findByText('Success', { includeHiddenElements: true })).toBeOnTheScreen()
    expect(opened).not.toHaveBeenCalled()
  })

  it('shows "Failed" and stays on the basket if it could not be created', async () => {
    renderApp(<Basket />, { shopper: aShopper(), answers: retailer({}, created(null)) })
    fireEvent.press(await checkoutButton())
    expect(await screen.findByText('Failed')).toBeOnTheScreen()
    expect(opened).not.toHaveBeenCalled()
  })

  it.each([
    ['a guest', undefined],
    ['a shopper without an email address', aShopper({ email: null })],
  ])('asks %s to sign in', async (_, shopper) => {
    renderApp(<Basket />, { shopper, answers: retailer() })
    fireEvent.press(await checkoutButton())
    // Nothing is awaited after the press, so the sign-in prompt must open within the press itself
    // and not after an answer from the backend.
    expect(opened).toHaveBeenCalledWith('Authentication', { screen: 'Authentication:AuthenticationPrompt' })
  })
})
