/*
 * Drives the product page through a fake backend and checks what the shopper sees and what gets
 * sent. Each test calls open(), whose product requests hang until come() releases the one for a
 * given sku id, so the page can be checked both before and after an answer. Time is fake too:
 * settle() moves it on by a second, and come() does so before and after the release. Leaving and
 * returning remounts the page, which shows what the cache keeps.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Dimensions } from 'react-native'
import type { ProductDetailQuery } from '@/backend/documents/ProductDetail.generated'
import type { Sent } from '@/testing/fakeBackend'
import { aBasket } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { Detail } from './Detail'
import type { LoadedProduct } from './shownProduct'

// Fake timers let settle() pass a second, and the cache test nine days, without waiting.
jest.useFakeTimers()

/**
 * One word serves as label and sku id, so press('large') and come('large') mean the same variant.
 */
const variant = (id: string) => ({
  id: `value-${id}`,
  value: id,
  productId: 'tea',
  isPromotion: false,
  product: { name: 'Tea' },
  sku: { id, isActive: true, isPublished: true },
})

/**
 * The given fields are spread last and replace the defaults. The id stays 'small' unless
 * overridden, so a test that switches to 'large' has to pass that id itself.
 */
const aProduct = (fields: Partial<LoadedProduct>): ProductDetailQuery['productDetail'] => ({
  ...({ __typename: 'SearchResultsProduct' } as object),
  id: 'small',
  name: 'Tea',
  availability: { status: 'INSTOCK' },
  finalPrice: 4,
  variants: [{ name: 'size', values: [variant('small'), variant('large')] }],
  isSubscribable: true,
  benefits: null,
  brand: null,
  campaignBanner: null,
  categorySlugs: null,
  content: null,
  deposit: null,
  description: null,
  flags: null,
  freeFrom: null,
  goodToKnow: null,
  howToUse: null,
  images: null,
  information: null,
  listPrice: null,
  message: null,
  numberOfReviews: null,
  nutritionalInformation: null,
  plantPoints: null,
  points: null,
  pricePerUom: null,
  primaryCategory: null,
  product: { id: 'tea' },
  promotions: null,
  rating: null,
  seasonal: null,
  slug: null,
  socialMessaging: null,
  stockPromotionThreshold: null,
  strapline: null,
  ...fields,
})

/**
 * What the page knows before an answer. Its price of 4 differs from the 5 that several tests load,
 * so £5.00 on the screen proves that the answer was used.
 */
const passed = { id: 'small', name: 'Tea', finalPrice: 4, availability: { status: 'INSTOCK' } }
const wanted = ({ body }: Sent) => (body as { variables: { skuId: string } }).variables.skuId
/**
 * The async form also runs promise callbacks between timers, which the held answers depend on; act
 * lets React apply the updates they cause.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000))
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }))
const add = () => userEvent.press(screen.getByTestId('add-to-basket-button'))
const price = () => screen.getByTestId('product-information-price')

/** Opens the page of the small tea. Each backend response is held until the test releases it. */
async function open(
  answerFor: (skuId: string) => { status?: number; body?: unknown },
  { beforeAdded }: { beforeAdded?: Promise<void> } = {},
) {
  // Holds one resolver for each sku id. A later request for the same id replaces the entry, so
  // come() releases the latest one.
  const waiting = new Map<string, () => void>()
  const page = <Detail route={{ params: { productData: passed } }} />
  const { backend, rerender } = renderApp(page, {
    flags: { 'mob-2035__enable_pdp_2_more_p13n_carousels': null },
    answers: {
      cmsDeliveryCountdown: { body: { data: { cmsDeliveryInformation: null } } },
      GetProductRecommendations: { body: { data: { productRecommendations: [] } } },
      GetBasket: { body: { data: { nativeBasket: aBasket() } } },
      // Without beforeAdded this awaits undefined and goes straight on, so adding is held up just
      // where a test passes a promise.
      AddToBasket: async () => {
        await beforeAdded
        return {
          body: { data: { addToNativeBasket: { ...aBasket(), status: [], voucherOrCouponWarnings: null } } },
        }
      },
      ProductDetail: async (request) => {
        await new Promise<void>((resolve) => waiting.set(wanted(request), resolve))
        // The answer is made after the release, not when the request comes in, so a test may still
        // change isDown or the price while the request waits.
        return answerFor(wanted(request))
      },
    },
  })
  // The first settle() gives the page time to send its request, or there would be no resolver to
  // call; the second lets the answer render. If nothing waits for the id, the call is skipped.
  const come = async (skuId: string) => {
    await settle()
    waiting.get(skuId)?.()
    await settle()
  }
  // Flattens the items of all the requests, so the length counts items and not requests.
  const added = () => backend.variablesOf<{ items: object[] }>('AddToBasket').flatMap(({ items }) => items)
  // The empty fragment unmounts the page, so its state is gone and what shows on return comes from
  // the params or the cache.
  const leaveAndReturn = async () => {
    rerender(<></>)
    await settle()
    rerender(page)
    await settle()
  }
  const asked = () => backend.sentTo('ProductDetail').length
  return { come, added, leaveAndReturn, asked }
}
const found = (fields: Partial<LoadedProduct>) => ({ body: { data: { productDetail: aProduct(fields) } } })

// This one comes first: what other tests leave under way may still change the cache.
it('shows a product from the cache, and asks for its price again after over an hour, until it gets it', async () => {
  let finalPrice = 5
  let isDown = false
  // The cache holds no records without a type, such as the other tests' variants.
  const simple = { availability: null, variants: null, product: null }
  const { come, leaveAndReturn, asked } = await open(() =>
    isDown ? { status: 400 } : found({ ...simple, finalPrice }),
  )
  await come('small')
  // The new price must not show yet: a return this soon is served from the cache, and asked()
  // stays at 1.
  finalPrice = 6
  await leaveAndReturn()
  expect(asked()).toBe(1)

  // Moves the clock without firing timers, so the cached price is now nine days old. The request
  // that follows fails, and the cached £5.00 stays instead of the passed £4.00.
  jest.setSystemTime(Date.now() + 9 * 24 * 3_600_000)
  isDown = true
  await leaveAndReturn()
  await come('small')
  expect(price()).toHaveTextContent('£5.00')
  isDown = false
  // The failure did not count as a new price, so this return sends the third request. The last
  // return finds £6.00 still fresh and sends none.
  await leaveAndReturn()
  await come('small')
  expect(price()).toHaveTextContent('£6.00')
  await leaveAndReturn()
  expect(asked()).toBe(3)
})

it('still knows after the phone is rotated that the product is being added', async () => {
  const { come, added } = await open(() => found({}))
  await come('small')
  await add()
  const before = Dimensions.get('window')
  // Swaps to a wide, low window. Detail places the basket sheet elsewhere in the tree when
  // useIsLow() changes, so the knowledge that an add is under way has to outlive the sheet.
  act(() => Dimensions.set({ window: { ...before, width: 844, height: 390 } }))
  await add()
  act(() => Dimensions.set({ window: before }))
  await settle()
  expect(added()).toHaveLength(1)
})

it('adds the variant on show to the basket, and nothing while another one is loading', async () => {
  const large = { id: 'large', finalPrice: 9, isSubscribable: false }
  const { come, added } = await open((skuId) => found(skuId === 'large' ? large : {}))
  await press('Increase quantity')
  await come('small')
  await userEvent.press(screen.getByText('Subscribe & Save'))
  await add()
  await settle()
  // The quantity of 2 comes from the press before the product had loaded, so the answer must not
  // reset it.
  const subscribed = { skuId: 'small', quantity: 2, period: 'WEEKS', frequency: 'FOUR' }
  expect(added()).toEqual([subscribed])

  await press('large')
  await settle()
  expect(price()).toHaveTextContent('£4.00')
  // Large has been asked for but not answered, and small is still on show, so this press must add
  // nothing.
  await add()
  await come('large')
  expect(price()).toHaveTextContent('£9.00')
  await add()
  await settle()
  // Large is not subscribable, so its item has no period or frequency, and its quantity is 1
  // again.
  expect(added()).toEqual([subscribed, { skuId: 'large', quantity: 1 }])
})

it('does not say of one variant that it was added when another one was', async () => {
  // The placeholder is replaced on the next line, since a promise runs its executor at once.
  let answer = () => {}
  const beforeAdded = new Promise<void>((resolve) => (answer = resolve))
  const { come } = await open((skuId) => found({ id: skuId }), { beforeAdded })
  await come('small')
  await add()
  await press('large')
  await come('large')
  answer()
  // A shorter step than settle(), to look just after the answer about small came in while large is
  // on show.
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(screen.getByTestId('add-to-basket-button')).toHaveTextContent('Add')
})

it('does not offer to add what is sold out, on subscription either', async () => {
  const { come } = await open(() => found({ availability: { status: 'OUTOFSTOCK' } }))
  await come('small')
  await userEvent.press(screen.getByText('Subscribe & Save'))
  expect(screen.getByRole('button', { name: 'Out of stock, Tea' })).toBeDisabled()
})

it('shows nutrition, plant points and further texts, but leaves out incomplete texts', async () => {
  const fact = (name: string, position: number, value: string) => ({ name, position, value })
  const { come } = await open(() =>
    found({
      nutritionalInformation: [
        { amount: 'Per 100 g', facts: [fact('Salt', 2, '1 g'), fact('Fat', 1, '3 g')] },
        { amount: '', facts: [fact('Iron', 1, '2 mg')] },
      ],
      plantPoints: { value: 7, description: '<p>Seven herbs</p>' },
      information: [
        { id: '1', type: null, name: 'Storage', description: '<p>Keep dry</p>' },
        { id: '2', type: null, name: 'Origin', description: null },
        { id: '3', type: null, name: null, description: '<p>Nameless</p>' },
      ],
    }),
  )
  await come('small')
  // The press comes first and the lookup after settle(), so the section has time to open.
  const section = async (title: string, testId: string) => {
    await userEvent.press(screen.getByText(title))
    await settle()
    return screen.getByTestId(testId)
  }
  // Facts keep the order of the answer: Salt comes before Fat although their positions are 2 and
  // 1.
  expect(await section('Nutritional information', 'nutritional-information')).toHaveTextContent(
    'Per 100 gSalt1 gFat3 gIron2 mg',
  )
  expect(screen.getByLabelText('Salt value is: 1 g')).toBeOnTheScreen()
  expect(await section('Contains 7/30 plant points', 'plant-points-information')).toHaveTextContent(
    'Seven herbs',
  )
  // Origin lacks a description and the third entry a name, so Storage alone is left.
  expect(await section('Additional information', 'additional-information')).toHaveTextContent(
    'StorageKeep dry',
  )
})

it('shows no brand and no rating until it knows whether there are any', async () => {
  const { come } = await open(() => found({}))
  const facts = () => screen.getByTestId('product-information')
  await settle()
  // Nothing has been released yet, so this is the passed data alone. After the answer, even a null
  // brand and rating are written out.
  expect(facts()).toHaveTextContent('SKU: small£4.00')
  expect(screen.queryByText(/0\.0/)).not.toBeOnTheScreen()
  await come('small')
  expect(facts()).toHaveTextContent('SKU: smallSee more by  - 0.0 £4.00')
})

const tryAgain = 'Tap to try again'
const search = 'Search Fernhall'

// A null product and a GraphQL error are both answers, so they lead to the search; a failed
// response leads to another try.
it.each([
  ['an answer without the product', { body: { data: { productDetail: null } } }, search],
  ['a refusal', { body: { errors: [{ message: 'Gone' }] } }, search],
  ['a lost connection', { status: 400 }, tryAgain],
])('after %s, offers either another try or a search', async (_, answer, button) => {
  const { come } = await open(() => answer)
  await come('small')
  expect(screen.getByRole('button', { name: button })).toBeOnTheScreen()
})

it('asks again for a product that was not available, but only once each time the page opens', async () => {
  let answer: ReturnType<typeof found> = { body: { data: { productDetail: null } } }
  const { come, leaveAndReturn, asked } = await open(() => answer)
  await come('small')
  await leaveAndReturn()
  await come('small')
  expect(screen.getByRole('button', { name: search })).toBeOnTheScreen()
  await settle()
  // One request for each of the two openings: a null product must not make the page ask in a loop.
  expect(asked()).toBe(2)

  answer = found({ finalPrice: 5 })
  await leaveAndReturn()
  await come('small')
  expect(price()).toHaveTextContent('£5.00')
  await leaveAndReturn()
  // With the product now cached, the price is there on return and the count stays at 3.
  expect([price(), asked()]).toEqual([expect.anything(), 3])
})

it('"Tap to try again" loads the variant that failed to load', async () => {
  let isDown = true
  const { come } = await open((skuId) =>
    skuId === 'large' && isDown
      ? { status: 400 }
      : found({ id: skuId, finalPrice: skuId === 'large' ? 9 : 4 }),
  )
  await come('small')
  await press('large')
  await come('large')
  isDown = false
  // The retry has to ask for large, the variant that failed, and not for the small one the route
  // named.
  await press(tryAgain)
  await come('large')
  expect(screen.queryByRole('button', { name: tryAgain })).not.toBeOnTheScreen()
  expect(price()).toHaveTextContent('£9.00')
})

/**
 * Gives access to the refresh control in the scroll view's props, so the test can call onRefresh
 * in place of a pull.
 */
type Pulled = { refreshControl: ReactElement<{ onRefresh(): void }> }

it('keeps the page if a refresh fails, and says so', async () => {
  let isDown = false
  const { come } = await open(() => (isDown ? { status: 400 } : found({ finalPrice: 5 })))
  await come('small')
  isDown = true
  const { refreshControl } = screen.getByTestId('detail-scroll-panel').props as Pulled
  act(() => refreshControl.props.onRefresh())
  await come('small')
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen()
  // The page had loaded, so the failure shows as a notice beside the £5.00 and not as the full
  // error with its button.
  expect(screen.queryByRole('button', { name: tryAgain })).not.toBeOnTheScreen()
  expect(price()).toHaveTextContent('£5.00')
})
