/*
 * Tests the delivery page of a checkout, from the choice of an address to the saved delivery
 * option. `open` renders a small navigation stack with a fake backend, writes the checkout's
 * location to the Apollo cache and opens the page on top of the checkout. The cases then press
 * elements by test id and check the visible step, the current route and the variables that were
 * sent. Answers given as functions are worked out for each request, so a case can change what the
 * backend holds; some wait for a promise, which lets the shopper act while a save is pending.
 */
import { act, renderHook, screen, userEvent, waitFor, within } from '@testing-library/react-native'
import { graphqlClient } from '@/backend/graphqlClient'
import { deliveryNominatedDayIdVar } from '@/backend/localState'
import { BasketRecordContext, type BasketRecord, type NativeBasket } from '@/basket/basketState'
import { useUnconfirmedWrite } from '@/checkout/useCheckoutMutations'
import { getCurrentRouteName, goBack, navigate } from '@/navigation/service/navigationService'
import { useSummarisedCheckout } from '@/smart-components/CheckoutSummary/useSummarisedCheckout'
import { SelectedDeliveryAddressFragmentDocument } from '@/smart-components/HomeDelivery/homeDelivery.generated'
import type { Answers, Sent } from '@/testing/fakeBackend'
import { aBasket, aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { Delivery } from './Delivery'

/**
 * A basket that has been read completely and without failure. `readAgain` does nothing, so the
 * record stays the same throughout a case.
 */
const record: BasketRecord = {
  basket: aBasket({ total: 20 }) as unknown as NativeBasket,
  isComplete: true,
  isLoading: false,
  isReading: false,
  hasFailed: false,
  readAgain: async () => undefined,
}

const contact = { __typename: 'CheckoutContact', title: 'Ms', firstName: 'Ann', lastName: 'Fields' }
/**
 * The country is "FR" and there is a state, although neither is sent when the address is chosen.
 * This lets the test of the sent variables notice if they slip through.
 */
const anAddress = (addressLine1: string, externalId: string | null) => ({
  __typename: 'SavedDeliveryAddress',
  contact: { ...contact, phoneNumber: '07700900123' },
  address: {
    __typename: 'CheckoutAddress',
    addressLine1,
    addressLine2: '',
    addressLine3: 'Mill Quarter',
    postalCode: 'ZW3 8QT',
    city: 'Wrenford',
    country: 'FR',
    state: 'Wrenshire',
  },
  metadata: {
    __typename: 'AddressMetadata',
    defaultContact: true,
    defaultDelivery: false,
    externalId,
  },
})
/**
 * The second address has no `externalId` and is not listed. The list therefore has two rows, and
 * with no address chosen yet, row 1 is "3 Quay".
 */
const saved = [anAddress('1 Mill Lane', 'mill'), anAddress('2 Hill Road', null), anAddress('3 Quay', 'quay')]

/**
 * `id` and `optionId` differ on purpose, so that the sent variables show which of the two was
 * used.
 */
const aDay = (from: string) => ({
  __typename: 'DeliverySubOption',
  id: from,
  optionId: `on ${from}`,
  cutoff: null,
  price: { __typename: 'CheckoutPrice', amount: '6.5', currency: 'GBP' },
  timeWindow: { __typename: 'TimeWindow', from, to: from },
})
const anOption = (id: string, fields: object = {}) => ({
  __typename: 'DeliveryOption',
  id,
  optionId: `${id} itself`,
  label: id,
  description: null,
  freeForStaff: false,
  price: null,
  cutoff: null,
  timeWindow: null,
  subOptions: null,
  isSelected: false,
  ...fields,
})
/**
 * The later day comes first, so the order on the screen proves that the page sorts them. After
 * sorting, the first day on the screen is `days[1]`, 2 May.
 */
const days = ['2031-05-03T08:00:00+02:00', '2031-05-02T08:00:00Z']
const options = [anOption('post'), anOption('chosen day', { optionId: '', subOptions: days.map(aDay) })]

/**
 * The default is the address "3 Quay" without a delivery option. It is also one of the saved
 * addresses, so the list can mark it.
 */
const aLocation = (fields: object = {}) => ({
  __typename: 'CheckoutDeliveryLocation',
  type: 'DELIVERY',
  contact: { ...contact, phoneNumber: null },
  address: saved[2]?.address,
  metadata: saved[2]?.metadata,
  instructions: null,
  deliveryOption: null,
  ...fields,
})
/** The option that a checkout holds. */
const held = (id: string) => ({ __typename: 'CheckoutDeliveryOption', id, price: null })
/**
 * `field` is the name of the mutation's result, so both mutations can share this answer. Type and
 * id match the cache entry "Checkout:7", which is how the answer reaches the page.
 */
const located = (field: string, fields?: object) => ({
  body: { data: { [field]: { __typename: 'Checkout', id: '7', location: aLocation(fields) } } },
})

const usual: Answers = {
  GetSavedDeliveryAddressesForDelivery: { body: { data: { checkoutDeliveryAddresses: saved } } },
  GetDeliveryOptions: { body: { data: { deliveryOptions: options } } },
  // Sends back the address it was given, laid over the first saved one. The saved one supplies the
  // fields that are not sent, such as the type name, so a newly typed address can appear on the
  // page.
  AddDeliveryInformationToCheckout: ({ body }: Sent) => {
    const { address } = (body as { variables: { address: object } }).variables
    return located('addDeliveryInformation', { address: { ...saved[0]?.address, ...address } })
  },
  AddDeliveryOption: located('selectDeliveryOption'),
}

/**
 * A complete checkout for the summary's query, which some cases use as the second reading after an
 * incomplete answer.
 */
const summarised = (fields: object) => {
  const customer = { __typename: 'CheckoutCustomer', customerId: '1', email: 'ann@example.com', ochId: null }
  const checkout = {
    __typename: 'Checkout',
    id: '7',
    basketId: 'basket-1',
    customer,
    location: aLocation(fields),
  }
  return { body: { data: { checkout } } }
}

/** Reads the checkout, as the checkout's page does beneath this one. */
function Checkout() {
  useSummarisedCheckout('7')
  return null
}

type Start = { location?: object | null; answers?: Answers; isGuest?: boolean }

/**
 * A null `location` means that no address has been chosen yet. Answers of the case replace those
 * in `usual` by operation name.
 */
async function open({ location = null, answers, isGuest }: Start = {}) {
  const { backend } = renderApp(
    <BasketRecordContext value={record}>
      {stackOf({ Basket: null, 'Checkout:Checkout': Checkout, 'Checkout:Delivery': Delivery })}
    </BasketRecordContext>,
    { answers: { ...usual, ...answers }, shopper: isGuest ? undefined : aShopper() },
  )
  // Has to happen before the navigation, because the page picks its first step from the location
  // in the cache.
  graphqlClient.writeFragment({
    id: 'Checkout:7',
    fragment: SelectedDeliveryAddressFragmentDocument,
    data: { __typename: 'Checkout', id: '7', location } as never,
  })
  // The checkout is opened first, so that going back from the delivery page has somewhere to lead.
  act(() => navigate('Checkout:Checkout', { checkoutId: '7' }))
  act(() => navigate('Checkout:Delivery', { checkoutId: '7', method: 'DELIVERY' }))
  return backend
}
/**
 * Waits for at least one match. If there are fewer than `i + 1`, nothing is pressed, and the case
 * fails at its next expectation instead.
 */
const press = async (id: string, i = 0) => {
  const found = (await screen.findAllByTestId(id))[i]
  if (found) await userEvent.press(found)
}
/**
 * The first three each mark one step of the page: the form for a new address, the list of saved
 * ones and the delivery options.
 */
const ENTRY = 'address-entry-form-container'
const LIST = 'delivery-method-switch-title'
const OPTIONS = 'delivery-options-title'
const ROW = 'address-summary-customer-details'
const CONFIRM = 'dispatch-method-delivery-submit-delivery-option'

// Both values live outside the rendered tree and would carry over into the next case, as all cases
// use checkout "7". The second can be reached only through a hook, hence the short-lived
// `renderHook`.
beforeEach(() => {
  deliveryNominatedDayIdVar('')
  renderHook(() => useUnconfirmedWrite('7')).result.current.clearUnconfirmedWrite()
})

// The last row shows that an option alone is not enough: without an address the shopper still
// starts at the list.
it.each([
  ['a shopper to the saved addresses', {}, LIST],
  ['a guest to a new address', { isGuest: true }, ENTRY],
  ['a shopper with a chosen address to the delivery options', { location: aLocation() }, OPTIONS],
  [
    'a shopper with only an option to the saved addresses',
    { location: aLocation({ contact: null, address: null, deliveryOption: { id: 'post' } }) },
    LIST,
  ],
])('takes %s', async (_, start: Start, first) => {
  await open(start)
  expect(await screen.findByTestId(first)).toBeOnTheScreen()
  // Filtering all three steps proves that the expected one is shown alone.
  expect([ENTRY, LIST, OPTIONS].filter((id) => screen.queryByTestId(id))).toEqual([first])
  expect(Boolean(screen.queryByText('Confirm'))).toBe(first !== LIST)
})

it('saves the chosen address and delivery day, and goes back to the checkout', async () => {
  const { variablesOf } = await open()
  expect(await screen.findAllByTestId(ROW)).toHaveLength(2)
  await press(ROW, 1)
  expect(await screen.findByTestId(OPTIONS)).toBeOnTheScreen()
  // The country is "GB" although the saved address says "FR", and the state and type names are
  // left out.
  expect(variablesOf('AddDeliveryInformationToCheckout').at(-1)).toEqual({
    checkoutId: '7',
    address: {
      addressLine1: '3 Quay',
      addressLine2: '',
      addressLine3: 'Mill Quarter',
      city: 'Wrenford',
      postalCode: 'ZW3 8QT',
      country: 'GB',
    },
    contact: { firstName: 'Ann', lastName: 'Fields', phoneNumber: '07700900123' },
    metadata: { defaultContact: true, defaultDelivery: false, externalId: 'quay' },
  })

  await press('delivery-option-chosen day')
  // This option consists of days, so confirming it without a day must give an error and save
  // nothing.
  await press(CONFIRM)
  expect(await screen.findByText('Please choose an option')).toBeOnTheScreen()
  const dates = screen.getAllByTestId('delivery-suboption-date-text')
  expect(dates.map((date) => within(date).getByText(/May/).props.children)).toEqual(['2 May', '3 May'])
  await press('delivery-suboption-touchable')
  expect(screen.queryByText('Please choose an option')).toBeNull()
  expect(screen.getByText('£6.50')).toBeOnTheScreen()
  await press(CONFIRM)
  await waitFor(() => expect(getCurrentRouteName()).toBe('Checkout:Checkout'))
  // The option's own id is sent together with the `optionId` of the day. The first day on the
  // screen was pressed, so that is 2 May, the second entry in `days`.
  expect(variablesOf('AddDeliveryOption').at(-1)).toEqual({
    checkoutId: '7',
    deliveryOption: 'chosen day',
    optionId: `on ${days[1]}`,
  })
})

// A failed request and two answers with status-free bodies that lack the location must look the
// same to the shopper.
it.each([
  ['refused', { status: 503 }],
  ['answered without the checkout', { body: { data: { addDeliveryInformation: null } } }],
  [
    'answered without a location',
    { body: { data: { addDeliveryInformation: { __typename: 'Checkout', id: '7', location: null } } } },
  ],
])(
  'shows an error if the choice of an address is %s, and lets the shopper choose again',
  async (_, failure) => {
    // The answer is a function that reads this flag for every request, so the same row fails first
    // and works on the second press.
    let isDown = true
    await open({
      answers: {
        AddDeliveryInformationToCheckout: () => (isDown ? failure : located('addDeliveryInformation')),
      },
    })
    await press(ROW)
    expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
    expect(screen.getByTestId(LIST)).toBeOnTheScreen()
    isDown = false
    await press(ROW)
    expect(await screen.findByTestId(OPTIONS)).toBeOnTheScreen()
  },
)

it.each([
  ['shows the new address and its options', true],
  ['does not go on', false],
])('%s if the answer is incomplete and the checkout can be read again: %s', async (_, isReadable) => {
  // Separates the backend's state before and after the write. The address and the options both
  // depend on it, so anything left over from the old address would show up as "to the quay".
  let isWritten = false
  await open({
    location: aLocation(),
    answers: {
      // Before the write the checkout holds "3 Quay", afterwards "1 Mill Lane". In the unreadable
      // case only the reading after the write fails.
      GetCheckoutDataForCheckoutSummary: () =>
        isWritten && !isReadable
          ? { status: 400 }
          : summarised({ address: saved[isWritten ? 0 : 2]?.address }),
      GetDeliveryOptions: () => ({
        body: { data: { deliveryOptions: [anOption(isWritten ? 'to the mill' : 'to the quay')] } },
      }),
      // The write takes effect, but its answer also carries an error, so the page cannot rely on
      // it and needs a new reading.
      AddDeliveryInformationToCheckout: () => {
        isWritten = true
        const { data } = located('addDeliveryInformation', { address: saved[0]?.address }).body
        return { body: { data, errors: [{ message: 'No contact' }] } }
      },
    },
  })
  await press('delivery-use-different-address-link-container')
  // The chosen "3 Quay" is listed first, which puts "1 Mill Lane" in row 1.
  await press(ROW, 1)
  if (isReadable) {
    expect(await screen.findByText('to the mill')).toBeOnTheScreen()
    expect(screen.getByText(/1 Mill Lane/)).toBeOnTheScreen()
  } else {
    expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
    expect(screen.getByTestId(LIST)).toBeOnTheScreen()
  }
})

// The shopper confirms "post", but both the answer and the new reading hold "chosen day". The
// choice was therefore not saved, and closing the page would hide that.
it('does not close when the checkout comes back with another delivery option and an error', async () => {
  const deliveryOption = { __typename: 'DeliveryOption', id: 'chosen day', price: null }
  const { body } = located('selectDeliveryOption', { deliveryOption })
  await open({
    location: aLocation(),
    answers: {
      AddDeliveryOption: { body: { ...body, errors: [{ message: 'Too late' }] } },
      GetCheckoutDataForCheckoutSummary: summarised({ deliveryOption: { ...deliveryOption, label: null } }),
    },
  })
  await press('delivery-option-post')
  await press(CONFIRM)
  expect(await screen.findByText('Failed')).toBeOnTheScreen()
  expect(getCurrentRouteName()).toBe('Checkout:Delivery')
})

it('saves a new address, and goes back one step at a time', async () => {
  const { variablesOf } = await open({ location: aLocation() })
  await press('delivery-use-different-address-link-container')
  await press('dispatch-method-delivery-add-new-address')
  expect(await screen.findByTestId(ENTRY)).toBeOnTheScreen()
  // Going back moves from the form to the list and then to the options, without leaving the page.
  act(() => goBack())
  // The chosen address is listed first.
  expect(within((await screen.findAllByTestId(ROW))[0] as never).getByText('3 Quay, ZW3 8QT...')).toBeTruthy()
  act(() => goBack())
  expect(await screen.findByTestId(OPTIONS)).toBeOnTheScreen()

  await press('delivery-use-different-address-link-container')
  await press('dispatch-method-delivery-add-new-address')
  await userEvent.press(await screen.findByText('Enter address manually'))
  // The keys are the endings of the form fields' test ids. The name is not typed, yet it is
  // expected among the sent variables.
  const typed = {
    'phone-number': '07700900123',
    'house-number': '9 New Street',
    'town-city': 'Wren',
    postcode: 'SW1A 1AA',
  }
  for (const [field, text] of Object.entries(typed)) {
    await userEvent.type(screen.getByTestId(`contact-form-${field}`), text)
  }
  await press('dispatch-method-delivery-submit-delivery-address')
  expect(await screen.findByText(/9 New Street/)).toBeOnTheScreen()
  // Unlike a saved address, a new one is sent without metadata.
  expect(variablesOf('AddDeliveryInformationToCheckout').at(-1)).toEqual({
    checkoutId: '7',
    address: {
      addressLine1: '9 New Street',
      addressLine2: '',
      addressLine3: '',
      city: 'Wren',
      postalCode: 'SW1A 1AA',
      country: 'GB',
    },
    contact: { firstName: 'Ann', lastName: 'Fields', phoneNumber: '07700900123' },
  })
  // Although the options were reached through the list and the form, one step back now leaves the
  // page, because the address has been saved.
  act(() => goBack())
  expect(getCurrentRouteName()).toBe('Checkout:Checkout')
})

it('shows the options for a new address, even if the shopper went back while it was saved', async () => {
  let answer = () => {}
  // The promise runs its callback at once, so `answer` is the real resolver before anything is
  // pressed.
  const late = new Promise<void>((resolve) => (answer = resolve))
  let isWritten = false
  await open({
    location: aLocation(),
    answers: {
      GetDeliveryOptions: () => ({
        body: { data: { deliveryOptions: [anOption(isWritten ? 'to the mill' : 'to the quay')] } },
      }),
      // `isWritten` changes only after the wait. Options requested before that still belong to the
      // old address.
      AddDeliveryInformationToCheckout: async () => {
        await late
        isWritten = true
        return located('addDeliveryInformation', { address: saved[0]?.address })
      },
    },
  })
  await press('delivery-use-different-address-link-container')
  await press(ROW, 1)
  // Returns to the options while the address is still being saved. The page has to show a loader
  // there, since the options it has are for "3 Quay".
  act(() => goBack())
  const loader = { includeHiddenElements: true }
  expect(await screen.findByTestId('delivery-options-form-loader', loader)).toBeTruthy()
  answer()
  expect(await screen.findByText('to the mill')).toBeOnTheScreen()
})

// The second visit opens while the save of the first is pending. Showing the backend's state at
// that moment would mark "post", although "courier" is about to be saved.
it('shows the option that the shopper chose before going back, although it was still being saved', async () => {
  let answer = () => {}
  const late = new Promise<void>((resolve) => (answer = resolve))
  let chosen = 'post'
  const choices = ['post', 'courier']
  const { variablesOf } = await open({
    location: aLocation({ deliveryOption: held('post') }),
    answers: {
      GetDeliveryOptions: () => {
        const deliveryOptions = choices.map((id) => anOption(id, { isSelected: id === chosen }))
        return { body: { data: { deliveryOptions } } }
      },
      AddDeliveryOption: async () => {
        await late
        chosen = 'courier'
        return located('selectDeliveryOption')
      },
    },
  })
  await press('delivery-option-courier')
  await press(CONFIRM)
  // Going back before the request has left would test something else, so the case waits for it
  // first.
  await waitFor(() => expect(variablesOf('AddDeliveryOption')).toHaveLength(1))
  act(() => goBack())
  act(() => navigate('Checkout:Delivery', { checkoutId: '7', method: 'DELIVERY' }))
  // The new visit waits for the pending save and asks for the options afterwards, when the backend
  // marks "courier".
  expect(await screen.findByTestId('delivery-options-form-loader')).toBeOnTheScreen()
  answer()
  expect(await screen.findByTestId('delivery-option-courier')).toBeChecked()
})

it('keeps the list open when the default address becomes known, and goes on if that is pressed', async () => {
  const { variablesOf } = await open()
  await screen.findByTestId(LIST)
  // A location that arrives while the list is open only marks its row. Opened with the same
  // location, the page would have started at the options.
  act(() => {
    graphqlClient.writeFragment({
      id: 'Checkout:7',
      fragment: SelectedDeliveryAddressFragmentDocument,
      data: { __typename: 'Checkout', id: '7', location: aLocation() } as never,
    })
  })
  await waitFor(() => expect(screen.getAllByRole('radio', { checked: true }).length).toBe(1))
  expect(screen.getByTestId(LIST)).toBeOnTheScreen()
  await press(ROW)
  expect(await screen.findByTestId(OPTIONS)).toBeOnTheScreen()
  // The pressed row is already the checkout's address, so the page goes on without saving it
  // again.
  expect(variablesOf('AddDeliveryInformationToCheckout')).toEqual([])
})

it('saves the marked address again if another one may have been saved meanwhile', async () => {
  let saves = 0
  const { variablesOf } = await open({
    location: aLocation(),
    answers: {
      // The first save breaks off without an answer, so the backend may or may not hold "1 Mill
      // Lane".
      AddDeliveryInformationToCheckout: () =>
        ++saves === 1 ? Promise.reject(new Error('The line is cut')) : located('addDeliveryInformation'),
    },
  })
  await press('delivery-use-different-address-link-container')
  await press(ROW, 1)
  await screen.findByText('Something went wrong')
  // Row 0 is "3 Quay", which the cache still marks as chosen. It has to be sent this time, unlike
  // in the case above, because the mark can no longer be relied on.
  await press(ROW)
  expect(await screen.findByTestId(OPTIONS)).toBeOnTheScreen()
  const sent = variablesOf('AddDeliveryInformationToCheckout') as { address: { addressLine1: string } }[]
  expect(sent.map(({ address }) => address.addressLine1)).toEqual(['1 Mill Lane', '3 Quay'])
})

it('takes no input while it saves, and goes on with what was chosen if that fails', async () => {
  let fail = () => {}
  // Stays pending until `fail` is called and then gives the status 400, which keeps the form in
  // its saving state for as long as the case needs.
  const refused = new Promise<void>((resolve) => (fail = resolve)).then(() => ({ status: 400 }))
  let saves = 0
  const { variablesOf } = await open({
    location: aLocation(),
    answers: { AddDeliveryOption: () => (++saves === 1 ? refused : located('selectDeliveryOption')) },
  })
  // Includes hidden elements, because the form is hidden while it saves and the field could not be
  // found otherwise.
  const writeInstructions = async () => {
    const field = screen.getByTestId('delivery-option-instructions-input', { includeHiddenElements: true })
    await userEvent.type(field, 'Ring twice')
  }
  await press('delivery-option-chosen day')
  await press('delivery-suboption-touchable')
  await press(CONFIRM)
  await waitFor(() => expect(saves).toBe(1))
  // This text must be ignored. If it were accepted, the second request would hold "Ring twice" two
  // times over.
  await writeInstructions()
  expect(screen.queryByTestId('delivery-option-post')).toBeNull()

  fail()
  expect(await screen.findByTestId('delivery-option-chosen day')).toBeChecked()
  await writeInstructions()
  await waitFor(() => expect(screen.getByTestId(CONFIRM)).toBeEnabled())
  await press(CONFIRM)
  await waitFor(() => expect(getCurrentRouteName()).toBe('Checkout:Checkout'))
  const chosen = { checkoutId: '7', deliveryOption: 'chosen day', optionId: `on ${days[1]}` }
  // The first request has no instructions, and the second has the text typed after the failure.
  // The option and the day survived without being chosen again.
  expect(variablesOf('AddDeliveryOption')).toEqual([chosen, { ...chosen, instructions: 'Ring twice' }])
})

// The backend's answers mark the option but not the day within it, so the page has to remember the
// saved day itself.
it('offers the day that was saved, and not one that was only pressed', async () => {
  const deliveryOption = held('chosen day')
  await open({
    location: aLocation({ deliveryOption }),
    answers: {
      AddDeliveryOption: located('selectDeliveryOption', { deliveryOption }),
      GetDeliveryOptions: { body: { data: { deliveryOptions: [{ ...options[1], isSelected: true }] } } },
    },
  })
  // Gives one value for each day in the order on the screen, so [false, true] means that 3 May is
  // selected.
  const isChosen = () =>
    screen.getAllByTestId('delivery-suboption-touchable').map((day) => day.props.accessibilityState?.selected)
  await press('delivery-suboption-touchable', 1)
  await press(CONFIRM)
  await waitFor(() => expect(getCurrentRouteName()).toBe('Checkout:Checkout'))
  const reopen = () => act(() => navigate('Checkout:Delivery', { checkoutId: '7', method: 'DELIVERY' }))
  reopen()
  // Selects 2 May without confirming it. After going back and opening the page again, this choice
  // must be gone and the saved 3 May selected.
  await press('delivery-suboption-touchable', 0)
  expect(isChosen()).toEqual([true, false])
  act(() => goBack())
  reopen()
  await screen.findAllByTestId('delivery-suboption-touchable')
  expect(isChosen()).toEqual([false, true])
})

it('does not navigate if the shopper went back while saving', async () => {
  let answer = () => undefined as void
  const late = new Promise<void>((resolve) => (answer = resolve))
  const { variablesOf } = await open({
    location: aLocation(),
    answers: { AddDeliveryOption: () => late.then(() => located('selectDeliveryOption')) },
  })
  await press('delivery-option-post')
  await press(CONFIRM)
  await waitFor(() => expect(variablesOf('AddDeliveryOption')).toHaveLength(1))
  act(() => goBack())
  // The asynchronous `act` lets the late answer take effect before the route is read. Another step
  // back at that point would leave the checkout.
  await act(async () => answer())
  expect(getCurrentRouteName()).toBe('Checkout:Checkout')
})

it('tells a shopper who went back that the chosen day was refused', async () => {
  let refuse = () => undefined as void
  const refused = new Promise<void>((resolve) => (refuse = resolve)).then(() => ({ status: 400 }))
  const { variablesOf } = await open({
    location: aLocation({ deliveryOption: held('chosen day') }),
    answers: { AddDeliveryOption: () => refused },
  })
  await press('delivery-option-chosen day')
  await press('delivery-suboption-touchable')
  await press(CONFIRM)
  await waitFor(() => expect(variablesOf('AddDeliveryOption')).toHaveLength(1))
  act(() => goBack())
  // Shows that the message is not there before the answer, so the one found below comes from the
  // refusal.
  expect(screen.queryByText('Something went wrong')).not.toBeOnTheScreen()
  refuse()
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
})

// In each row the checkout holds "balloon", which is not among the options offered. The first row
// has other options, the second an empty list and the third null, which counts as a failure to
// load.
it.each([
  ['a delivery option that is no longer offered', { deliveryOptions: options }, 'Please choose an option'],
  ['an address without any delivery options', { deliveryOptions: [] }, /We can't deliver to this address/],
  ['delivery options that failed to load', { deliveryOptions: null }, 'Try again'],
])('shows an error and saves nothing for %s', async (_, data, text) => {
  const { variablesOf } = await open({
    location: aLocation({ deliveryOption: held('balloon') }),
    answers: { GetDeliveryOptions: { body: { data } } },
  })
  // Confirming during the loading would prove nothing about the options, so the case waits for the
  // loader to go.
  await waitFor(() => expect(screen.queryByTestId('delivery-options-form-loader')).not.toBeOnTheScreen())
  await press(CONFIRM)
  expect(await screen.findByText(text)).toBeOnTheScreen()
  expect(variablesOf('AddDeliveryOption')).toEqual([])
})
