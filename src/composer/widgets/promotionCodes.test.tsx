import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { eventBus } from '@/events/eventBus'
import { writeClipboard } from '@/platform/clipboard'
import { GlobalBannerHero } from './GlobalBannerHero/GlobalBannerHero'
import { InStorePromotion } from './InStorePromotion/InStorePromotion'
import { OnlinePromotion } from './OnlinePromotion/OnlinePromotion'

jest.mock('@/platform/clipboard', () => ({ writeClipboard: jest.fn(() => Promise.resolve()) }))

const happened: unknown[] = []
const meta = { layoutName: 'Home Page', widgetName: 'promotion' }

beforeAll(() => {
  eventBus.subscribe('sendAnalyticsEvent', (event) => happened.push(event))
  eventBus.subscribe('toggleBottomSheet', ({ children }) => happened.push(children))
})
beforeEach(() => {
  happened.length = 0
  jest.mocked(writeClipboard).mockClear()
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

const press = (testID: string) => {
  fireEvent.press(screen.getByTestId(testID))
  act(() => jest.advanceTimersByTime(100))
}

const banner = (code: string) => (
  <GlobalBannerHero meta={meta} properties={{ promotionalCode: { label: 'Use code:', code }, terms: {} }} />
)
const online = (discountCode: string) => (
  <OnlinePromotion meta={meta} properties={{ discountText: 'Use code:', discountCode }} />
)

it.each<[string, ReactElement, string, string, string[], string, object]>([
  [
    'a banner',
    banner('DEAL'),
    'global-promo-code',
    'Use code: DEAL',
    ['DEAL'],
    'global_use_code',
    { coupon: 'DEAL' },
  ],
  [
    'a banner without a code',
    banner(''),
    'global-promo-code',
    'Use code: ',
    [],
    'global_use_code',
    { coupon: '' },
  ],
  [
    'an online promotion',
    online('Appy20'),
    'discount-code',
    'USE CODE: APPY20',
    ['Appy20'],
    'use_code',
    { code: 'Appy20' },
  ],
])(
  'copies the code, if any, and tracks the press on %s',
  (_, widget, testID, text, copied, event, params) => {
    render(widget)
    expect(screen.getByTestId(testID)).toHaveTextContent(text, { normalizer: String })
    press(testID)
    expect(jest.mocked(writeClipboard).mock.calls.flat()).toEqual(copied)
    expect(happened).toEqual([
      { eventName: `home_page_tap_${event}`, eventParams: { component: 'promotion', ...params } },
    ])
  },
)

it('tracks a press on "Use in store", and then shows the code in the bottom sheet', async () => {
  const properties = { title: '15% off', discountCode: '123456', share: {}, button: { text: 'Use in store' } }
  render(<InStorePromotion meta={meta} properties={properties} />)
  press('in-store-promotion-button')
  const [event, sheet] = happened
  expect(event).toEqual({
    eventName: 'home_page_tap_use_in_store',
    eventParams: { component: 'promotion', code: '123456' },
  })
  jest.useRealTimers()
  render(sheet as ReactElement)
  expect(screen.getByText('15% off in store')).toBeOnTheScreen()
  expect(screen.getByText('123456')).toBeOnTheScreen()
  const barcode = screen.getByTestId('barcode', { includeHiddenElements: true })
  await waitFor(() => expect(barcode).not.toHaveStyle({ width: 0 }))
})
