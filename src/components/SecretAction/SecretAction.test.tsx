import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '../Text/Text'
import { SecretAction } from './SecretAction'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** The pauses in milliseconds after each press. */
it.each([
  ['once after three presses with less than 5 seconds between them', [4900, 4900, 4900], 1],
  ['not at all if the third press comes more than 5 seconds later', [0, 5100, 0], 0],
  ['once if three presses follow after a long pause', [0, 5100, 0, 0, 0], 1],
  ['twice after six presses', [0, 0, 0, 0, 0, 0], 2],
  ['once after five presses', [0, 0, 0, 0, 0], 1],
])('runs the secret action %s', (_, pauses, times) => {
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
