import { act, screen } from '@testing-library/react-native'
import { hideBootSplash } from '@/platform/bootSplash'
import { renderApp } from '@/testing/renderApp'
import { Text } from '../Text/Text'
import { SplashScreen } from './SplashScreen'

jest.mock('@/platform/bootSplash', () => ({ hideBootSplash: jest.fn() }))
beforeEach(() => jest.useFakeTimers())

const splash = (isShowing: boolean) => (
  <SplashScreen isShowing={isShowing}>
    <Text>The shop</Text>
  </SplashScreen>
)
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time))
const isCovered = () => screen.queryByTestId('overlay-loader-animation') !== null
const isOpen = () => screen.queryByText('The shop') !== null

it('slides away from the app at each end of a start, and covers it again for a retry', async () => {
  const { rerender } = renderApp(splash(true))
  for (const attempt of ['the first start', 'a retry']) {
    await pass(500)
    expect([attempt, isCovered(), isOpen()]).toEqual([attempt, true, false])

    rerender(splash(false))
    await pass(550)
    expect([attempt, isCovered(), isOpen()]).toEqual([attempt, true, true])
    await pass(150)
    expect([attempt, isCovered(), isOpen()]).toEqual([attempt, false, true])

    rerender(splash(true))
  }
  // Or the picture of the system would stand before it all.
  expect(hideBootSplash).toHaveBeenCalled()
})
