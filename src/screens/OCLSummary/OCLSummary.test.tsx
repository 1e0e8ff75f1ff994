/*
 * Renders the summary against a fake backend and checks the points, the vouchers, the retries and
 * the fetch on mount. Most tests go through open, which answers every query successfully unless a
 * test overrides it by its operation name. The last one sets the loyalty context directly, because
 * it depends on what is known before the screen mounts.
 */
import { screen, userEvent } from '@testing-library/react-native'
import { defaultContext, OCLContext } from '@/loyalty/loyaltyState'
import * as Clipboard from '@/platform/clipboard'
import { RegionConfigProvider } from '@/regional/regionConfig'
import type { Answers } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { OCLSummary } from './OCLSummary'

/**
 * Carries GraphQL errors and no data, which makes the query fail.
 */
const refused = { body: { errors: [{ message: 'No' }] } }
const cards = { body: { data: { oclCards: [{ __typename: 'OclCard', cardNumber: '630' }] } } }
const pointsOf = (availablePoints: number) => ({
  body: { data: { oclPoints: { __typename: 'OclPoints', availablePoints } } },
})
/**
 * Only number, status and expiry vary, as the tests depend on these alone.
 */
const coupon = (couponNumber: string, couponStatus: string, couponExpirationDate = '2027-03-01') => ({
  __typename: 'OclCoupon',
  couponNumber,
  couponStatus,
  couponAmount: 2.5,
  couponStartDate: null,
  couponExpirationDate,
  couponCurrencyCode: 'GBP',
  couponUsedDate: null,
})

/**
 * Answers given by a test are spread last and so replace the default of the same name; the others
 * stay in place.
 */
const open = (answers: Answers = {}, pointsPerCurrencyUnit = 4) =>
  renderApp(
    <RegionConfigProvider regionConfig={{ pointsPerCurrencyUnit }}>
      <OCLSummary />
    </RegionConfigProvider>,
    {
      shopper: aShopper(),
      answers: {
        GetUserOCLCards: cards,
        GetUserOclPoints: pointsOf(50),
        GetOCLCoupons: { body: { data: { oclCoupons: [] } } },
        ...answers,
      },
    },
  )

// At 4 per pound the targets are multiples of 25: 49 points aim for 50, while 50 points have
// reached that and aim for 75, 25 away. At 3 per pound the target is 68, which is 2 × 34, so 50
// points need 18 more.
it.each([
  [49, 4, ['49', '£0.50', '50'], 'You need a minimum of 50 points to redeem a voucher'],
  [50, 4, ['50', '£0.75', '75'], 'Collect 25 more points to get a £0.75 voucher'],
  [50, 3, ['50', '£0.68', '68'], 'Collect 18 more points to get a £0.68 voucher'],
])(
  'says how many points the next voucher still needs with %d points, at %d per pound',
  async (points, perUnit, figures, text) => {
    open({ GetUserOclPoints: pointsOf(points) }, perUnit)
    expect(await screen.findByText(text)).toBeOnTheScreen()
    expect(
      ['ocl-card-points', 'ocl-next-voucher-amount', 'ocl-bar-max'].map(
        (id) => screen.getByTestId(id).props.children as string,
      ),
    ).toEqual(figures)
  },
)

it('shows only the balance if the value of the points is unknown', async () => {
  // Zero points per pound gives the points no value, so no voucher amount can be worked out.
  open({}, 0)
  expect(await screen.findByText('Card number: 630')).toBeOnTheScreen()
  expect(screen.getByTestId('ocl-card-points')).toHaveTextContent('50')
  expect(screen.queryByText('next voucher')).toBeNull()
  expect(screen.queryByTestId('ocl-bar')).toBeNull()
})

it('sorts vouchers into those to use and those that are used, and copies the number of one', async () => {
  // Stands in for the real clipboard, so the copied text can be checked.
  const copy = jest.spyOn(Clipboard, 'writeClipboard').mockResolvedValue()
  // Voucher 4 has a status that neither tab takes, and voucher 2 has an expiry that is no date.
  const coupons = [
    coupon('1', 'AVAILABLE'),
    coupon('2', 'USED', 'soon'),
    coupon('3', 'AVAILABLE'),
    coupon('4', 'LOST'),
  ]
  open({ GetOCLCoupons: { body: { data: { oclCoupons: coupons } } } })
  await screen.findByTestId('ocl-vouchers-active-table-heading-value')
  // Hidden elements are included because the used vouchers sit on the tab that is not open.
  const numbers = (table: string) =>
    screen
      .getAllByTestId(`ocl-vouchers-${table}-table-number`, { includeHiddenElements: true })
      .map(({ props }) => props.children as string)
  // Vouchers 1 and 3 keep their order, 2 is on the other tab, and 4 is missing from both.
  expect([numbers('active'), numbers('inactive')]).toEqual([['1', '3'], ['2']])
  expect(
    screen.getByTestId('ocl-vouchers-inactive-table-expiration', { includeHiddenElements: true }),
  ).toHaveTextContent('-')

  // One date for each of the two active vouchers.
  expect(screen.getAllByText('1 March 2027')).toHaveLength(2)
  // The press lands on the number's text, but the whole row handles it.
  await userEvent.press(screen.getByText('3'))
  expect(copy).toHaveBeenCalledWith('3')
  expect(await screen.findByText('Copied your code "3" to the clipboard')).toBeOnTheScreen()
})

it('offers another try after a failure instead of showing no points or vouchers', async () => {
  // The answers are functions that read these flags on each request, so a test can turn a failure
  // into a success between two presses.
  let areCardsThere = false
  let areCouponsThere = false
  open({
    GetUserOCLCards: () => (areCardsThere ? cards : refused),
    GetOCLCoupons: () => (areCouponsThere ? { body: { data: { oclCoupons: [] } } } : refused),
  })
  const retry = async () => userEvent.press(await screen.findByText('Try again'))

  expect(await screen.findByText('Oops, something went wrong')).toBeOnTheScreen()
  areCardsThere = true
  await retry()
  // With the cards loaded, the vouchers are requested for the first time and fail on their own,
  // which leaves the rest of the page in place.
  expect(await screen.findByTestId('error-message-title')).toBeOnTheScreen()
  // A failed request must not pass for an empty list.
  expect(screen.queryByText('You have no available vouchers')).toBeNull()
  areCouponsThere = true
  await userEvent.press(screen.getByTestId('error-message-action'))
  expect(await screen.findByText('You have no available vouchers')).toBeOnTheScreen()
})

// No known cards means one fetch on mount; a known card means none.
it.each([
  [[], 1],
  [['630'], 0],
])('with the cards %j known from the sign-in, fetches the cards again %d times', async (oclCards, times) => {
  // Wraps the default function, so calls are counted while its behaviour stays the same.
  const refetchOclCards = jest.fn(defaultContext.refetchOclCards)
  renderApp(
    <OCLContext value={{ ...defaultContext, loadingOcl: false, oclCards, refetchOclCards }}>
      <OCLSummary />
    </OCLContext>,
  )
  expect(await screen.findByTestId('ocl-points-summary')).toBeOnTheScreen()
  expect(refetchOclCards).toHaveBeenCalledTimes(times)
})
