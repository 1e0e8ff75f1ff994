/*
 * Tests how the cover, the children and the system's splash screen take turns, with the boot
 * splash module mocked and time moved by hand. The first test takes one mounted tree through two
 * rounds of start and reveal, and the second lets a child throw at the moment of reveal.
 */
import { act, screen } from '@testing-library/react-native'
import { DecisionKeys } from '@/analytics/decisionKeys'
import { hideBootSplash } from '@/platform/bootSplash'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { ErrorBoundary } from '../ErrorBoundary/ErrorBoundary'
import { Text } from '../Text/Text'
import { SplashScreen } from './SplashScreen'

jest.mock('@/platform/bootSplash', () => ({ hideBootSplash: jest.fn() }))
beforeEach(() => jest.useFakeTimers())

const splash = (isShowing: boolean) => (
  <SplashScreen isShowing={isShowing}>
    <Text>The shop</Text>
  </SplashScreen>
)
/**
 * The async act also lets pending promises and state updates settle before the next expectation.
 */
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time))
const isCovered = () => screen.queryByTestId('overlay-loader-animation') !== null
const isOpen = () => screen.queryByText('The shop') !== null

it('uncovers the app after each start, and covers it again for a retry', async () => {
  const { rerender } = renderApp(splash(true))
  for (const attempt of ['the first start', 'a retry']) {
    await pass(500)
    expect([attempt, isCovered(), isOpen()]).toEqual([attempt, true, false])

    // The exit takes two steps of 300 ms. At 550 ms the cover is still mounted above the children,
    // and at 700 ms it is gone.
    rerender(splash(false))
    await pass(550)
    expect([attempt, isCovered(), isOpen()]).toEqual([attempt, true, true])
    await pass(150)
    expect([attempt, isCovered(), isOpen()]).toEqual([attempt, false, true])

    rerender(splash(true))
  }
  // Otherwise the native splash screen would cover everything.
  expect(hideBootSplash).toHaveBeenCalled()
})

it("hides the system's splash screen when the app fails to render, so that the error shows", async () => {
  jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  jest.spyOn(console, 'error').mockReturnValue(undefined)
  const Broken = () => {
    throw new Error('Not to be drawn')
  }
  // SplashScreen leaves its children out while isShowing is true, so Broken first throws on the
  // rerender with false.
  const app = (isShowing: boolean) => (
    <ErrorBoundary fallback={<Text>Try again</Text>}>
      <SplashScreen isShowing={isShowing}>
        <Broken />
      </SplashScreen>
    </ErrorBoundary>
  )
  const { rerender } = renderApp(app(true), { flags: { [DecisionKeys.ENABLE_SPLASH_ANIMATION]: 'on' } })
  await pass(500)
  // Drops earlier calls, so that the last expectation can only be met by one made during or after
  // the failed render.
  jest.mocked(hideBootSplash).mockClear()
  rerender(app(false))
  expect(screen.getByText('Try again')).toBeOnTheScreen()
  expect(hideBootSplash).toHaveBeenCalled()
})
