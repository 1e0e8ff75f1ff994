/*
 * Checks that a text stays invisible while its renderer loads, and appears plain once the wait is
 * over.
 */
import { act, screen } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { Html } from './Html'

it('shows a text plain when what formats it does not arrive', () => {
  jest.useFakeTimers()
  renderApp(<Html htmlTestId="guide" html="<p>Read our guide</p>" />)
  expect(screen.getByTestId('guide')).toHaveStyle({ opacity: 0 })
  // The body never awaits, so the import cannot settle first; 3000 equals PATIENCE.
  act(() => jest.advanceTimersByTime(3000))
  expect(screen.getByTestId('guide')).not.toHaveStyle({ opacity: 0 })
  expect(screen.getByText('Read our guide')).toBeOnTheScreen()
})
