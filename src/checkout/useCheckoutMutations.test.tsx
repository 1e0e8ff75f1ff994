/*
 * Tests how the steps of a checkout are saved, and what counts as saved when the answer has
 * errors, is lost or comes late. `open` renders the hook beside the summary query for checkout
 * '7', so a test can watch the address line in the cache while it saves. That query has to be
 * mounted, since a step whose answer was incomplete has it read again before it ends.
 */
import { waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { useSummarisedCheckout } from '@/smart-components/CheckoutSummary/useSummarisedCheckout'
import type { Answers, Sent } from '@/testing/fakeBackend'
import { address, contact, homeDelivery } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { isTooLate, savedDayVar } from './chosenDay'
import { useCheckoutMutations } from './useCheckoutMutations'

const customer = {
  __typename: 'CheckoutCustomer',
  customerId: '1',
  email: 'ann@example.com',
  ochId: null,
}
/**
 * The given fields come last, so they replace the usual customer or home delivery.
 */
const checkout = (fields: object = {}) => ({
  ...{ __typename: 'Checkout', id: '7', basketId: 'basket-1' },
  ...{ customer, location: homeDelivery, ...fields },
})
const at = (addressLine1: string) => ({
  location: { ...homeDelivery, address: { ...address, addressLine1 } },
})
const store = (id: string) => ({
  __typename: 'CheckoutStoreLocation',
  type: 'STORE',
  contact,
  deliveryOption: { __typename: 'CheckoutDeliveryOption', id, optionId: null },
  storeDetails: null,
})

async function open(answers: Answers) {
  // Follows the latest render: `save` has the hook's functions, and `line` is the first address
  // line in the cache, undefined for a store.
  const now = {} as { save: ReturnType<typeof useCheckoutMutations>; line?: string | null }
  function Checkout() {
    const save = useCheckoutMutations()
    const location = useSummarisedCheckout('7').checkout?.location
    const line = location && 'address' in location ? location.address?.addressLine1 : undefined
    useEffect(() => void Object.assign(now, { save, line }))
    return null
  }
  const summary = { GetCheckoutDataForCheckoutSummary: { body: { data: { checkout: checkout() } } } }
  const { backend } = renderApp(<Checkout />, { answers: { ...summary, ...answers } })
  // Saving starts only once the summary is in the cache, so that a later change of `line` comes
  // from the save.
  await waitFor(() => expect(now.line).toBe(address.addressLine1))
  return { now, backend }
}

type Saves = ReturnType<typeof useCheckoutMutations>
/**
 * Keeps the usual postal code and contact, so the first address line alone decides whether an
 * answer holds the choice.
 */
const move = (save: Saves, addressLine1: string) =>
  save.addDeliveryInformationToCheckout('7', { addressLine1, postalCode: address.postalCode }, contact)

// `taken` is what the answer holds if the choice was saved, `kept` if it was not. An empty `kept`
// leaves the usual checkout. The taken values are spelled differently on purpose: '2, Mill lane'
// must still match '2 Mill Lane'. In the last case the kept location names no delivery option, so
// no id can contradict 'quay', and the wrong kind of location alone must make the step fail.
describe.each<
  [what: string, field: string, save: (save: Saves) => Promise<void>, taken: object, kept: object]
>([
  [
    'AddCustomerToCheckout',
    'addCustomerIdentity',
    (save) => save.addCustomerToCheckout('7', { email: 'Ben@example.com' }),
    { customer: { ...customer, email: 'ben@example.com' } },
    {},
  ],
  [
    'AddDeliveryInformationToCheckout',
    'addDeliveryInformation',
    (save) => move(save, '2 Mill Lane'),
    at('2, Mill lane'),
    {},
  ],
  [
    'AddCollectionOptionToCheckout',
    'selectCollectionOption',
    (save) => save.addCollectionOptionToCheckout('7', 'quay', contact),
    { location: store('quay') },
    { location: store('mill') },
  ],
  [
    'AddCollectionOptionToCheckout',
    'selectCollectionOption',
    (save) => save.addCollectionOptionToCheckout('7', 'quay', contact),
    { location: store('quay') },
    { location: { __typename: 'CheckoutDeliveryLocation' } },
  ],
])('when %s is answered with an error beside the checkout', (operation, field, save, taken, kept) => {
  it.each([
    ['is done if the checkout holds the choice', taken, 'done'],
    ['fails if the checkout is unchanged', kept, 'failed'],
  ])('it %s', async (_, fields, expected) => {
    // Data and errors together make the answer incomplete, so the step is judged by comparing the
    // saved part with the choice.
    const body = { data: { [field]: checkout(fields) }, errors: [{ message: 'No' }] }
    const { now } = await open({ [operation]: { body } })
    const outcome = save(now.save).then(
      () => 'done',
      () => 'failed',
    )
    expect(await outcome).toBe(expected)
  })
})

// After a refusal the backend still has the earlier day, so it stays noted. After a lost answer it
// may have either, so the day is forgotten.
it.each([
  ['keeps the earlier day if another one is refused', () => ({ status: 400 }), true],
  ['forgets the day if the answer is lost', () => Promise.reject(new Error('The line is cut')), false],
])('%s', async (_, failure, isKept) => {
  let hasFailed = false
  const saved = { body: { data: { selectDeliveryOption: checkout() } } }
  // The same operation succeeds first and fails once `hasFailed` is set, so there is an earlier
  // day to keep or forget.
  const { now } = await open({ AddDeliveryOption: () => (hasFailed ? failure() : saved) })
  const choose = () =>
    now.save.addDeliveryOptionToCheckout('7', 'standard', '1', undefined, { cutoff: '2040-01-01T20:00Z' })
  await choose()
  hasFailed = true
  await expect(choose()).rejects.toThrow()
  // A forgotten day counts as 0 here, which is before now. The kept one closes in 2040.
  expect((savedDayVar()?.closesAt ?? 0) > Date.now()).toBe(isKept)
})

it('takes a collection whose time has passed by the phone’s clock, which must be wrong then', async () => {
  // The window ended in 2020 and there is no cutoff, so by the clock alone this collection would
  // be too late. The backend has just accepted it, and that has to count for more.
  const timeWindow = { __typename: 'TimeWindow', from: '2020-01-01T10:00Z', to: '2020-01-01T17:00Z' }
  const fields = { type: 'STORE', price: null, cutoff: null, timeWindow }
  const location = { ...store('quay'), deliveryOption: { ...store('quay').deliveryOption, ...fields } }
  const { now } = await open({
    AddCollectionOptionToCheckout: { body: { data: { selectCollectionOption: checkout({ location }) } } },
  })
  await now.save.addCollectionOptionToCheckout('7', 'quay', contact)
  expect(isTooLate('7')).toBe(false)
})

it('ends with the last address, in whatever order the answers come', async () => {
  // Holds one release function for each request that has reached the backend, so its length tells
  // how many have been sent, and the test decides when each is answered.
  const answers: (() => void)[] = []
  const { now, backend } = await open({
    AddDeliveryInformationToCheckout: ({ body }: Sent) => {
      const { addressLine1 } = (body as { variables: { address: { addressLine1: string } } }).variables
        .address
      // Each answer repeats the address of its own request, so the final line shows whose answer
      // was written last.
      const answer = { body: { data: { addDeliveryInformation: checkout(at(addressLine1)) } } }
      return new Promise((resolve) => answers.push(() => resolve(answer)))
    },
  })
  // Both are started without waiting. Sent side by side, the first could be answered last and
  // leave '1 First Street' in the cache.
  const saves = [move(now.save, '1 First Street'), move(now.save, '2 Last Street')]
  const sent = () => backend.sentTo('AddDeliveryInformationToCheckout')
  await waitFor(() => expect(answers).toHaveLength(1))
  // The second waits for the first, so no answer can be overtaken.
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(sent()).toHaveLength(1)
  // Only this answer lets the second request go out, which then adds its own release function.
  answers[0]?.()
  await waitFor(() => expect(answers).toHaveLength(2))
  answers[1]?.()
  await Promise.all(saves)
  await waitFor(() => expect(now.line).toBe('2 Last Street'))
})
