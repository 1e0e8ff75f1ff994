/*
 * Captures the app state listeners that rendering adds, then calls them directly to move the app
 * between states.
 */
import { act, screen } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { Text } from '@/components/Text/Text'
import { renderApp } from '@/testing/renderApp'
import { BackgroundObscurity } from './BackgroundObscurity'

it('covers the page in the app switcher and in the background, and shows it again in front', () => {
  // Clearing drops calls recorded earlier, so only listeners added from here on are called.
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear()
  renderApp(
    <BackgroundObscurity>
      <Text>Card number</Text>
    </BackgroundObscurity>,
  )
  // The cover stays mounted while it is hidden, so this relies on the query skipping elements with
  // `display: 'none'`.
  const isCovered = () => screen.queryByTestId('background-obscurity-screen') !== null
  const turn = (state: 'active' | 'inactive' | 'background') => {
    act(() => listen.mock.calls.forEach(([, change]) => change(state)))
    return isCovered()
  }
  expect(isCovered()).toBe(false)
  expect([turn('inactive'), turn('background'), turn('active')]).toEqual([true, true, false])
})
