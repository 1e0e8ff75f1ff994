/*
 * Tests how the banner and its countdown work together, and the countdown alone. A fake clock
 * stands at a fixed moment, so the remaining time is exact and passes only when a test moves it.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { Countdown } from './Countdown'
import { PromotionalBanner } from './PromotionalBanner'

const now = new Date('2026-03-02T10:00:00Z')
const later = (seconds: number) => new Date(now.getTime() + seconds * 1000)
/**
 * Runs the countdown's ticks inside act, so the new label is rendered before the next check.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))

beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => jest.useRealTimers())

it('disappears when its countdown ends, and returns with the next promotion', () => {
  const banner = (isEnabled: boolean) => (
    <PromotionalBanner
      promotionalBannerTestId="banner"
      titleText="Two days only"
      isEnabled={isEnabled}
      isCountDown
      endAt={later(2).toISOString()}
    />
  )
  const { rerender } = renderApp(banner(true))
  expect(screen.getByText('2s')).toBeOnTheScreen()
  pass(1)
  expect(screen.getByText('1s')).toBeOnTheScreen()
  // The clock now equals the end, which already counts as over: the tick gets an empty label and
  // switches the banner off.
  pass(1)
  expect(screen.queryByText('Two days only')).toBeNull()
  // The banner follows changes of isEnabled, so it must go to false before true can bring it back.
  // The end is still the same, but a countdown that starts when it is over leaves the banner
  // alone.
  rerender(banner(false))
  rerender(banner(true))
  expect(screen.getByText('Two days only')).toBeOnTheScreen()
})

// Each row gives the props, the expected label or null, and how often the banner is told to hide.
// In the last row endTime is still ahead but endDate is not, so the first tick finds no label and
// reports once.
it.each([
  ['shows no countdown while it is hidden', { endTime: later(60).getTime() }, null, 0],
  ['shows no countdown without an end', { hidden: false }, null, 0],
  ['shows no countdown after the end', { hidden: false, endTime: later(-1).getTime() }, null, 0],
  [
    'shows the time left in its largest unit if there is no end date',
    { hidden: false, endTime: later(7300).getTime() },
    '2 hours',
    0,
  ],
  [
    'hides the banner when the end date has passed',
    { hidden: false, endTime: later(9).getTime(), endDate: now.toISOString() },
    null,
    1,
  ],
])('%s', (_, props, label, timesOver) => {
  const setIsBannerEnabled = jest.fn()
  renderApp(<Countdown {...props} setIsBannerEnabled={setIsBannerEnabled} />)
  pass(3)
  if (label) expect(screen.getByText(label)).toBeOnTheScreen()
  else expect(screen.queryByText(/\d/)).toBeNull()
  expect(setIsBannerEnabled).toHaveBeenCalledTimes(timesOver)
})

it('shows "T&C apply" for a promotion, but no code and no link if it has none', async () => {
  jest.useRealTimers()
  const onLinkPress = jest.fn()
  renderApp(
    <PromotionalBanner
      promotionalBannerTestId="promotional-banner"
      isEnabled
      isInStore
      onLinkPress={onLinkPress}
    />,
  )
  expect(screen.getByText('T&C apply')).toBeOnTheScreen()
  expect(screen.queryByTestId('promotional-banner-button-text')).toBeNull()
  // The in-store button can be pressed even without a link, so the handler itself has to stop
  // here.
  await userEvent.press(screen.getByTestId('promotional-banner-use-in-store-pressable'))
  expect(onLinkPress).not.toHaveBeenCalled()
})
