/** @jest-environment node */
import { addTypenameToDocument } from '@apollo/client/utilities'
import { Kind, print, type OperationDefinitionNode } from 'graphql'
import { createCache } from '../src/backend/cacheTypePolicies'
import { basketOf, checkouts, openCheckout } from './baskets/state'
import { idTokenFor } from './signIn/idTokens'
import { promotionalPageOf } from './content/pages'
import { documents as shared, served } from './core/testing'
import { customerOf } from './users/customers'
import { sandbox } from './handler'
import { campaigns } from './guidedSelling/campaigns'
import { shoppers } from './users/shoppers'
import { siteOf, sites, type Site } from './regions/sites'

/**
 * All tests share this one server, so what one test changes stays until the next reset. For a path
 * that `sandbox` passes on, the callback ends the response at once with no body.
 */
const server = served((req, res) => sandbox(req, res, () => res.end()))

beforeEach(async () => {
  await (await server).ask('POST', '/sandbox/reset')
  // `variablesFor` finds a checkout by its basket's id, so without this step its `checkoutId`
  // would be undefined. It has to follow the reset, which puts the shoppers back.
  for (const shopper of shoppers.current) openCheckout(basketOf(shopper)?.id ?? '')
})

const greatBritain = siteOf({})

/**
 * Apollo's cache by default identifies a record by its `__typename` and id. The queries therefore
 * have to ask for `__typename`, or the cache checks below could not tell when two answers hold the
 * same record.
 */
const documents = addTypenameToDocument(shared)
const operations = documents.definitions.filter(
  (definition): definition is OperationDefinitionNode => definition.kind === Kind.OPERATION_DEFINITION,
)

type Result = {
  data: Record<string, unknown> | null
  errors?: { message: string; extensions?: { code?: number } }[]
}

/**
 * Searches the current list on every call, so it finds a shopper who has just registered and no
 * longer finds one who was deleted.
 */
const shopperCalled = (name?: string) => shoppers.current.find(({ firstName }) => firstName === name)

/** Acts as a phone on a site, for a shopper or a guest. */
async function phone(site: Site, name?: string) {
  const { ask } = await server
  const shopper = shopperCalled(name)
  const headers: Record<string, string> = { 'site-id': `${site.id}`, 'fhx-siteid': `${site.id}` }
  const idToken = shopper ? idTokenFor(shopper, '', '').id_token : ''
  // Signing in trades the ID token for a session id and an app token, and later calls send both.
  // They belong together: the handler answers 401 to an app token for which it finds no shopper. A
  // guest sends neither.
  if (shopper) {
    const body = JSON.stringify({ token: idToken })
    const { headers: session } = await ask('POST', '/api/rest/authorization', { body })
    headers['session-id'] = `${session['session-id']}`
    headers['x-fhx-app-auth'] = `Bearer ${String(session['x-fhx-app-auth'])}`
  }
  // Sends the document with all operations each time, and `operationName` picks the one to run.
  // The HTTP status is not looked at, so a refusal shows only in the parsed body.
  const run = async (operationName: string, variables: object = {}, query = print(documents)) => {
    const body = JSON.stringify({ query, operationName, variables })
    return JSON.parse((await ask('POST', '/api/graphql', { headers, body })).text) as Result
  }
  return { run, idToken, headers }
}

/** Returns variables that fit any operation. Ids of personal records are those of the named shopper. */
function variablesFor(operation: string, name: string) {
  // The ids come from the named shopper, not from whoever holds the phone. That lets a test ask
  // for Emma's records as a guest or as Niamh.
  const shopper = shopperCalled(name)
  const [subscription] = customerOf(shopper)?.subscriptions ?? []
  const basketId = shopper && basketOf(shopper)?.id
  // The promotions page shows this product too, and it has variants.
  const product = promotionalPageOf(greatBritain).products.products.find(({ variants }) => variants.length)
  // One object can serve all operations, because GraphQL ignores variables that an operation does
  // not declare. Only `input` depends on the operation, as `reviewSubmit` needs another shape
  // under the same name. Values that are undefined drop out when the body is turned into JSON.
  return {
    basketId,
    checkoutId: [...checkouts.current.values()].find((checkout) => checkout.basketId === basketId)?.id,
    ochId: shopper?.ochId,
    subscriptionId: subscription?.id,
    orderId: `${shopper?.ochId}-${subscription?.due}`,
    path: 'Home',
    ...{ lat: 52, long: 1, latitude: 52, longitude: 1 },
    campaign: 'sleep-routine',
    answers: { 'a-1': ['tired'], 'a-4': ['tea', 'bath'] },
    ...{ skuId: product?.id, productId: product?.product.id, barcode: product?.barcode },
    categoryName: 'omega-3',
    input:
      operation === 'reviewSubmit'
        ? { productId: product?.product.id, rating: 5 }
        : { skuIds: [product?.id] },
    ...{ pageNumber: 1, pageSize: 10 },
    ...{ och: '', email: 'emma@example.com', sku: product?.id },
  }
}

/**
 * The operations that must fail for a guest. The list is compared with sorted names, so keep it in
 * the order of `sort()`, which puts capitals before small letters: `deleteAccount` comes last.
 */
const personal = [
  'Checkout',
  'GetBasket',
  'GetGroupedSubscriptions',
  'GetSubscriptionOrder',
  'GetUpcomingSubscriptionOrders',
  'SkipSubscriptionOrder',
  'deleteAccount',
]

const fragments = documents.definitions.filter(({ kind }) => kind === Kind.FRAGMENT_DEFINITION)
const isQuery = ({ operation }: OperationDefinitionNode) => operation === 'query'

// Runs once per site and visitor: two sites would give four runs, each site with a guest and with
// Emma.
it.each(sites.flatMap((site) => [undefined, 'Emma'].map((name) => ({ site, name }))))(
  'answers every operation of the app on site $site.id (shopper: $name)',
  async ({ site, name }) => {
    const { run } = await phone(site, name)
    const answers: (Result & { operation: OperationDefinitionNode; variables: object })[] = []
    // One at a time, because mutations change what later operations see. The variables are made
    // anew before each run for the same reason.
    for (const operation of operations) {
      const variables = variablesFor(operation.name?.value ?? '', 'Emma')
      answers.push({ operation, variables, ...(await run(operation.name?.value ?? '', variables)) })
    }
    const named = (some: typeof answers) => some.map(({ operation }) => operation.name?.value).sort()
    // For a guest the failures must be exactly the personal operations, so this also proves that
    // all the others work without signing in.
    expect(named(answers.filter(({ errors }) => errors))).toEqual(name ? [] : personal)
    // Looks only at the top-level fields. A guest is exempt.
    if (name)
      expect(named(answers.filter(({ data }) => Object.values(data ?? {}).includes(null)))).toEqual([])
    const texts = JSON.stringify(answers.map(({ data }) => data))
    // Catches values that were lost while a text was put together, and placeholders that were
    // never filled: `{count}` matches, but `${count}` does not.
    expect(texts.match(/undefined|NaN|(?<!\$)\{\w+\}/)).toBeNull()

    // Records with the same id must be equal, or the app's cache mixes them up.
    const cache = createCache()
    // Mutations are left out, and so are queries that failed without data. Each remaining
    // operation gets a document of its own with all fragments, since its selections may refer to
    // them.
    const queries = answers
      .filter(({ operation, data }) => isQuery(operation) && data)
      .map(({ operation, ...answer }) => ({
        ...answer,
        name: operation.name?.value,
        query: { kind: Kind.DOCUMENT, definitions: [operation, ...fragments] } as const,
      }))
    // Everything is written before anything is read. If a later answer holds a different version
    // of a shared record, the earlier query then reads back changed.
    for (const { query, variables, data } of queries) cache.writeQuery({ query, variables, data })
    for (const { query, variables, data } of queries)
      expect(cache.readQuery({ query, variables })).toEqual(data)

    // Nor may an answer take fields away from an earlier one, whose page would then be loaded again.
    const other = createCache()
    // `reverse` turns the array itself around, so the answers are now written in the opposite
    // order. `readQuery` returns null as soon as one field of a query is missing.
    for (const { query, variables, data } of queries.reverse()) other.writeQuery({ query, variables, data })
    const incomplete = queries.filter(({ query, variables }) => !other.readQuery({ query, variables }))
    expect(incomplete.map((query) => query.name)).toEqual([])
  },
)

it('shows personal records to nobody but their owner', async () => {
  const { run } = await phone(greatBritain, 'Niamh')
  // `deleteAccount` is left out because it takes no id: it acts on the caller's own account. The
  // name stands beside the code so that a failure tells which operation it was.
  for (const operationName of personal.filter((name) => name !== 'deleteAccount')) {
    const { errors } = await run(operationName, variablesFor(operationName, 'Emma'))
    expect([operationName, errors?.[0]?.extensions?.code]).toEqual([operationName, 404])
  }
})

it('moves each product of a skipped subscription order to its next delivery', async () => {
  const { run } = await phone(greatBritain, 'Emma')
  const variables = variablesFor('', 'Emma')
  const upcoming = async () => {
    const { data } = await run('GetUpcomingSubscriptionOrders', variables)
    const orders = data?.subscriptionOrdersUpcoming as { id: string; items: { quantity: number }[] }[]
    return orders.map(({ items }) => items.map(({ quantity }) => quantity))
  }
  // One order holds two products, with quantities 1 and 2. After the skip each has an order of its
  // own, and the product with quantity 2 now comes first.
  expect(await upcoming()).toEqual([[1, 2]])
  expect((await run('SkipSubscriptionOrder', variables)).errors).toBeUndefined()
  expect(await upcoming()).toEqual([[2], [1]])
  // The variables were made before the first skip, so their `orderId` still carries the old due
  // date, and a repeat must fail.
  expect((await run('SkipSubscriptionOrder', variables)).errors).toHaveLength(1)
})

it('forgets a shopper who deletes the account, on every phone', async () => {
  const [one, other] = [await phone(greatBritain, 'Emma'), await phone(greatBritain, 'Emma')]
  expect((await one.run('deleteAccount')).data).toMatchObject({
    deleteAccount: { ochId: expect.any(String) },
  })
  // This phone still sends the headers from before the deletion. It must get a GraphQL answer with
  // an empty user, not the handler's 401, whose body has no `data`.
  expect((await other.run('GetUserData')).data).toEqual({ userData: null })
  expect((await other.run('deleteAccount')).errors).toHaveLength(1)
  expect(shopperCalled('Emma')).toBeUndefined()
})

describe('registration', () => {
  const register = async (email: string, password: string, preference = 'OPT_OUT') => {
    const { ask } = await server
    const signupDetails = { email, password, firstName: 'Noor', lastName: 'Visser' }
    const body = JSON.stringify({ signupDetails, loyalty: { preference } })
    const { status, text } = await ask('POST', '/api/rest/customer/register', { body })
    // Puts the status and the fields of the body into one object, so that a test can compare both
    // at once.
    return { status, ...(JSON.parse(text) as object) }
  }

  // Each row has one reason to fail: the first password and the second address are accepted in the
  // tests below.
  it.each([
    ['an email address that has an account', 'Emma.Clarke@example.com', 'Meadow42path', 409],
    ['a common password', 'noor@example.com', 'Password1', 400],
    ['a short password', 'noor@example.com', 'Abc123', 400],
  ])('refuses %s', async (_, email, password, status) => {
    expect(await register(email, password)).toEqual({ status, errorMessage: expect.any(String) })
    expect(shopperCalled('Noor')).toBeUndefined()
  })

  it('tells the app when a new shopper has ordered as a guest before', async () => {
    expect(await register('rosa.guest@example.com', 'Meadow42path')).toMatchObject({ wasGuest: true })
    expect(shopperCalled('Noor')).toMatchObject({ emailVerified: false })
  })

  it('creates a shopper, who can join the Orchard Club at once or later, but only once', async () => {
    const { ask } = await server
    // Signs in afresh on each call, so the cards are those that a new session sees.
    const cardsOf = async (name: string) => {
      const { data } = await (await phone(greatBritain, name)).run('GetUserOCLCards')
      return data?.oclCards
    }
    expect(await register('noor@example.com', 'Meadow42path', 'OPT_IN')).toMatchObject({ wasGuest: false })
    expect(await cardsOf('Noor')).toHaveLength(1)

    const join = async (authorization: string) => {
      const { text } = await ask('POST', '/v1/apigw/customer/loyalty-signup', {
        headers: { authorization },
        body: '{}',
      })
      return (JSON.parse(text) as { body: { loyaltySignup: { success: boolean } } }).body.loyaltySignup
        .success
    }
    const { idToken } = await phone(greatBritain, 'Niamh')
    // The elements are awaited from left to right, so the third call repeats the second after it
    // has succeeded. The first has no token and must fail.
    expect([await join(''), await join(idToken), await join(idToken)]).toEqual([false, true, false])
    expect(await cardsOf('Niamh')).toHaveLength(1)
  })
})

it.each([...campaigns.values()])(
  'leads from every answer of the quiz $name to its results',
  ({ questions, steps }) => {
    for (const [key, { answers }] of Object.entries(questions)) {
      const number = Number(key.split('-')[1])
      for (const { id, next } of answers) {
        // An answer without `next` on "a-2" leads to "a-3", and so does one on "b-2", because the
        // default is always in group "a". At the last step the number equals `steps`, and no
        // further question is needed.
        const to = next ? `${next.nextQuestionGroup}-${next.nextQuestionNumber}` : `a-${number + 1}`
        expect([id, number === steps || to in questions]).toEqual([id, true])
      }
    }
  },
)

it('serves a picture at each picture address of its content', async () => {
  const { ask, origin } = await server
  const { run } = await phone(siteOf({ 'site-id': '40' }), 'Daan')
  const names = [
    'GetContent',
    'cmsPromotionalPage',
    'GetGuidedSelling',
    'SubmitGuidedSellingResults',
    'GetBasket',
  ]
  const answers = await Promise.all(names.map((name) => run(name, variablesFor(name, 'Daan'))))
  const addresses = [...JSON.stringify(answers).matchAll(/http[^"]+\.svg/g)]
    .map(([address]) => address.replace(origin, ''))
    .filter((address) => !address.startsWith('/media/product/'))
  // Without a minimum, the loop below would pass even if the pattern found nothing.
  expect(addresses.length).toBeGreaterThan(40)
  for (const address of new Set(addresses)) {
    expect([address, (await ask('GET', address)).status]).toEqual([address, 200])
  }
})
