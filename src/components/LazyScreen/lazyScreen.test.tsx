/*
 * Checks that the retry button recovers a screen whose first load was rejected.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { Text } from '../Text/Text'
import { lazyScreen } from './lazyScreen'

// Both cases are needed because a failed part of a page renders a different error component from a
// full screen.
it.each([false, true])(
  '"Try again" loads a screen that failed to load (as part of a page: %s)',
  async (isPart) => {
    const log = jest.spyOn(logSink, 'error').mockReturnValue()
    const load = jest
      .fn()
      .mockRejectedValueOnce(new Error('offline'))
      .mockResolvedValue(() => <Text>Loaded</Text>)
    const Late = lazyScreen(load, undefined, isPart)
    renderApp(<Late />)
    fireEvent.press(await screen.findByText('Try again'))
    expect(await screen.findByText('Loaded')).toBeOnTheScreen()
    // One failed call and one retry.
    expect(load).toHaveBeenCalledTimes(2)
    log.mockRestore()
  },
)
