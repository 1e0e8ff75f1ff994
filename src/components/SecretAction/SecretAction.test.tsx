import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '../Text/Text'
import { SecretAction } from './SecretAction'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** The pauses in milliseconds after each press. */
it.each([
  ['presses close to each other, however long they take together', [4900, 4900, 4900], 1],
  ['a pause after two', [0, 5100, 0], 0],
  ['a run begun anew after a pause', [0, 5100, 0, 0, 0], 1],
  ['twice as many', [0, 0, 0, 0, 0, 0], 2],
  ['fewer than twice as many', [0, 0, 0, 0, 0], 1],
])('counts %s', (_, pauses, times) => {
  const act = jest.fn()
  render(
    <SecretAction triggerAfterPresses={3} onSecretPress={act}>
      <Text>Version</Text>
    </SecretAction>,
  )
  for (const pause of pauses) {
    fireEvent.press(screen.getByText('Version'))
    jest.advanceTimersByTime(pause)
  }
  expect(act).toHaveBeenCalledTimes(times)
})
