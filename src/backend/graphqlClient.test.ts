/*
 * Drives the real graphqlClient, with its links and cache, against a fake backend that answers by
 * operation name and records what was sent. The first tests write two answers one after the other
 * and read the cache to see how they were merged. The later ones follow what happens over time:
 * data held on the device, a change of shopper, retries and time limits. The client and the
 * reactive variables are shared by all tests, so each one depends on the store being emptied
 * before it.
 */
import { gql } from '@apollo/client'
import { fakeBackend, type Answers } from '@/testing/fakeBackend'
import { CmsWelcomeBannerDocument } from '@/backend/documents/cmsWelcomeBanner.generated'
import { CreateEmailSubscriptionDocument } from '@/backend/documents/createEmailSubscription.generated'
import { GetUserDataDocument } from '@/backend/documents/GetUserData.generated'
import { GetUserDataForPaymentsDocument } from '@/backend/documents/GetUserDataForPayments.generated'
import { GetUserOclPointsDocument } from '@/backend/documents/GetUserOclPoints.generated'
import { forgetShopper, graphqlClient } from './graphqlClient'
import { checkoutItemsVar, collectionCacheItemsVar, noCollection } from './localState'

/**
 * This waits in real time so that pending answers and cache broadcasts get through. It would never
 * resolve under fake timers.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20))

// A query reads the cache first by default, so a user left over from an earlier test would answer
// it without a request. Reactive variables are not part of the store and keep their values.
beforeEach(() => graphqlClient.clearStore())

/** Builds a query that selects exactly the fields of `data`. */
const queryFor = (data: object) => {
  // Walks the record recursively: a basket with the line '2' becomes nativeBasket { __typename id
  // items { __typename id } }.
  const selectionOf = (record: object): string =>
    Object.entries(record)
      .map(([field, value]: [string, unknown]) => {
        // The first entry stands for the whole list, so all entries need the same fields. An empty
        // list would be selected like a scalar, without subfields.
        const inner: unknown = Array.isArray(value) ? value[0] : value
        return inner && typeof inner === 'object' ? `${field} { ${selectionOf(inner)} }` : field
      })
      .join(' ')
  return gql(`query Ask { ${selectionOf(data)} }`)
}

const a = (type: string, fields: object) => ({ __typename: type, ...fields })
const basket = (fields: object) => ({ nativeBasket: a('NativeBasket', { id: 'b', ...fields }) })
const product = (fields: object) => ({ productDetail: a('SearchResultsProduct', { id: 'p', ...fields }) })
const location = (fields: object) => ({
  checkout: a('Checkout', {
    id: 'c',
    location: a('CheckoutDeliveryLocation', { type: 'DELIVERY', ...fields }),
  }),
})
const shipping = (fields: object) =>
  basket({ shipping: a('NativeBasketShipping', { deliveryType: 'HOME', ...fields }) })
const category = (fields: object) => product({ primaryCategory: a('SearchResultsPrimaryCategory', fields) })
const brand = (fields: object) => product({ brand: a('Brand', fields) })
const line = (id: string) => a('NativeBasketItem', { id })
/**
 * The value's id is 'dry' in every filter, on purpose. Apollo by default stores a record under its
 * type and id, so two filters would share one FilterValue, and the first would read back as 'Dry
 * hair' with 5.
 */
const filter = (id: string, name: string, count: number) =>
  a('AvailableFilter', { id, values: [a('FilterValue', { id: 'dry', name, count })] })
const filters = {
  searchResults: a('SearchResults', {
    id: 's',
    availableFilters: [filter('skin_type', 'Dry skin', 2), filter('hair_type', 'Dry hair', 5)],
  }),
}

// Each case gives the first answer, the second answer and what must be readable afterwards. Lists
// of lines are replaced, while nested objects without an id are merged field by field.
it.each([
  [
    'only the lines that the basket still has',
    basket({ items: [line('1'), line('2')] }),
    basket({ items: [line('2')] }),
    basket({ items: [line('2')] }),
  ],
  [
    'the other fields of the delivery method',
    shipping({ destination: 'Leeds' }),
    shipping({ price: 3 }),
    shipping({ destination: 'Leeds', price: 3 }),
  ],
  [
    'the other fields of the delivery, of its address and of its contact',
    location({
      instructions: 'Ring twice',
      address: a('CheckoutAddress', { city: 'Leeds', postalCode: 'LS1' }),
      contact: a('CheckoutContact', { firstName: 'Ann', phoneNumber: '0113' }),
    }),
    location({
      label: 'Home',
      address: a('CheckoutAddress', { city: 'York' }),
      contact: a('CheckoutContact', { firstName: 'Ben' }),
    }),
    location({
      instructions: 'Ring twice',
      label: 'Home',
      address: a('CheckoutAddress', { city: 'York', postalCode: 'LS1' }),
      contact: a('CheckoutContact', { firstName: 'Ben', phoneNumber: '0113' }),
    }),
  ],
  [
    'the other fields of a category',
    category({ slug: 'soap' }),
    category({ path: '/soap' }),
    category({ slug: 'soap', path: '/soap' }),
  ],
  [
    'the id of a brand when the answer has only its name',
    brand({ id: '1', name: 'Fern', slug: 'fern' }),
    brand({ name: 'Fern' }),
    brand({ id: '1', name: 'Fern', slug: 'fern' }),
  ],
  ['values of two filters apart when they have the same id', filters, filters, filters],
])('after another answer, the cache keeps %s', async (_, before, after, left) => {
  for (const data of [before, after]) {
    fakeBackend({ Ask: { body: { data } } })
    // Only network-only makes sure that the second answer is requested and merged, even where the
    // cache could already answer.
    await graphqlClient.query({ query: queryFor(data), fetchPolicy: 'network-only' })
  }
  // The read selects the fields of both answers at once. It gives null if just one of them was
  // lost, so a partial merge fails too.
  expect(graphqlClient.readQuery({ query: queryFor(left) })).toEqual(left)
})

it("keeps the messages of a product's page when a list answers null for its own", () => {
  const asking = (part: string) => gql(`{ productDetail { id socialMessaging { ${part} { text } } } }`)
  const answer = (part: string, socialMessaging: object | null) =>
    graphqlClient.writeQuery({ query: asking(part), data: product({ socialMessaging }) })
  const messaging = (fields: object) => a('SearchResultsSocialMessaging', fields)
  const bubbles = [a('Bubble', { text: 'Popular!' })]

  // The second answer is null but was asked only for purchases, so the bubbles of the first must
  // survive it.
  answer('bubbles', messaging({ bubbles }))
  answer('purchases', null)
  expect(graphqlClient.readQuery({ query: asking('bubbles') })).toEqual(
    product({ socialMessaging: messaging({ bubbles }) }),
  )
  // Now the null belongs to the query for bubbles, so it does clear them. The purchases that
  // follow bring the object back, with bubbles known to be null and not merely missing.
  answer('bubbles', null)
  answer('purchases', messaging({ purchases: a('Purchases', { text: '9 bought' }) }))
  expect(graphqlClient.readQuery({ query: asking('bubbles') })).toEqual(
    product({ socialMessaging: messaging({ bubbles: null }) }),
  )
})

it('reads data that only the device holds without a request, and follows its changes', async () => {
  const { sent } = fakeBackend()
  const query = gql`
    query GetBillingAddress {
      checkoutCacheItems @client {
        billingContact {
          firstName
        }
      }
    }
  `
  const seen: unknown[] = []
  const watch = graphqlClient.watchQuery({ query }).subscribe(({ data }) => seen.push(data))
  // Setting the variable is enough to make the watching query emit again. The last name and phone
  // number do not show up in what was seen, because the query selects only firstName.
  checkoutItemsVar({
    billingAddress: null,
    billingContact: { firstName: 'Ann', lastName: null, phoneNumber: null },
  })
  await settled()
  watch.unsubscribe()
  expect(seen).toEqual([
    { checkoutCacheItems: { billingContact: null } },
    { checkoutCacheItems: { billingContact: { firstName: 'Ann' } } },
  ])
  expect(sent).toEqual([])
})

/**
 * This needs every field that the payments document selects as well, because the tests read the
 * cached user through that document without requesting it.
 */
const ann = {
  __typename: 'UserData',
  id: '1',
  atgId: '1',
  ochId: '1',
  ochIdHash: '1',
  firstName: 'Ann',
  lastName: 'Lee',
  email: 'ann@example.com',
  mobileNumber: '1',
  digitalIdHash: '1',
}
const banner = {
  __typename: 'CmsWelcomeBanner',
  id: '1',
  title: 'Hello',
  subtitle: null,
  buttonText: null,
  promotionalCode: null,
  accessibilityDescription: null,
  isEnabled: true,
}
const answers: Answers = {
  GetUserData: { body: { data: { userData: ann } } },
  GetUserOclPoints: { body: { data: { oclPoints: { __typename: 'OclPoints', availablePoints: 9 } } } },
  cmsWelcomeBanner: { body: { data: { cmsWelcomeBanner: banner } } },
}

it("forgets a shopper's data on signing out, and does not request it again", async () => {
  const { sent } = fakeBackend(answers)
  // This watch stays open across the sign-out, like a screen that has not closed yet. It is the
  // one that would request the points again if the eviction were broadcast.
  const watch = graphqlClient.watchQuery({ query: GetUserOclPointsDocument }).subscribe(() => undefined)
  await graphqlClient.query({ query: GetUserDataDocument })
  await graphqlClient.query({ query: CmsWelcomeBannerDocument })
  await settled()
  expect(graphqlClient.readQuery({ query: GetUserDataForPaymentsDocument })?.userData?.firstName).toBe('Ann')

  collectionCacheItemsVar({ collectionId: 'collect-1', searchCriteria: null, storeId: '1' })
  forgetShopper()
  // Unsubscribing before this pause would hide an unwanted refetch.
  await settled()
  watch.unsubscribe()
  // Evicting removes the shopper's fields from ROOT_QUERY, and the garbage collection then removes
  // the user record, which nothing refers to any more. The banner is still referenced and stays.
  expect(graphqlClient.cache.extract()).toEqual({
    ROOT_QUERY: { __typename: 'Query', cmsWelcomeBanner: { __ref: 'CmsWelcomeBanner:1' } },
    'CmsWelcomeBanner:1': banner,
  })
  expect(checkoutItemsVar()).toEqual({ billingAddress: null, billingContact: null })
  expect(collectionCacheItemsVar()).toEqual(noCollection)
  // These are the points, the user and the banner. A fourth would be a refetch as a guest.
  expect(sent).toHaveLength(3)
})

it('ignores an answer for the last shopper that arrives after the next one has signed in', async () => {
  const shoppers = [ann, { ...ann, id: '2', firstName: 'Ben' }]
  // The first request to be answered gets Ann and the next gets Ben, whoever is signed in by then.
  fakeBackend({ GetUserData: () => ({ body: { data: { userData: shoppers.shift() } } }) })
  const read = () => graphqlClient.query({ query: GetUserDataDocument, fetchPolicy: 'network-only' })
  void read()
  // This runs while the first read is in flight. Its answer then belongs to an earlier shopper, so
  // lateAnswers drops it and asks again.
  forgetShopper()
  expect((await read()).data?.userData?.firstName).toBe('Ben')
  // The cache is checked as well, since a late answer could overwrite Ben there after the read had
  // returned him.
  expect(graphqlClient.readQuery({ query: GetUserDataForPaymentsDocument })?.userData?.firstName).toBe('Ben')
})

describe('after a failure', () => {
  // This keeps the retry pauses short. With 0, the library that reads source maps would recurse too deeply.
  beforeEach(() => jest.spyOn(Math, 'random').mockReturnValue(0.1))

  const read = () => graphqlClient.query({ query: GetUserDataDocument })
  const write = () =>
    graphqlClient.mutate({
      mutation: CreateEmailSubscriptionDocument,
      variables: { och: '1', email: 'ann@example.com', sku: '1' },
    })
  const down = { status: 503, body: 'Down' }

  // Three sends are the first one and two repeats. A 401 counts as refused, a cut connection has
  // no status and is repeated, and a mutation goes out once whatever the failure.
  it.each([
    ['repeats a read when the server is down', read, { GetUserData: down }, 3],
    ['repeats a read when the connection is cut', read, {}, 3],
    ['does not repeat a read that is refused', read, { GetUserData: { status: 401 } }, 1],
    ['does not repeat a write when the server is down', write, { createEmailSubscription: down }, 1],
    ['does not repeat a write when the connection is cut', write, {}, 1],
  ])('%s', async (_, send, failures: Answers, times) => {
    const { sent } = fakeBackend(failures)
    await expect(send()).rejects.toThrow()
    expect(sent).toHaveLength(times)
  })

  it('returns the answer to a repeated read', async () => {
    // The first send takes the failure off the list and the repeat takes the user.
    const later = [down, answers.GetUserData]
    fakeBackend({ GetUserData: () => later.shift() as object })
    expect((await read()).data?.userData?.firstName).toBe('Ann')
  })
})

// The read's limit lies outside the retries and covers all of them together, while a write is
// limited inside its single request.
it.each([
  ['read', 30, () => graphqlClient.query({ query: GetUserDataDocument })],
  [
    'write',
    60,
    () =>
      graphqlClient.mutate({
        mutation: CreateEmailSubscriptionDocument,
        variables: { och: '', email: '', sku: '' },
      }),
  ],
])('gives up a %s that nobody answers after %d seconds', async (_, seconds, send) => {
  jest.useFakeTimers()
  const never = () => new Promise<never>(() => undefined)
  fakeBackend({ GetUserData: never, createEmailSubscription: never })
  const ended = jest.fn()
  send().catch(ended)
  // One millisecond short of the limit the call must still be pending, so 29,999 for the read; the
  // next millisecond ends it. This pins the limit exactly.
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1)
  expect(ended).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(ended).toHaveBeenCalled()
  jest.useRealTimers()
})
