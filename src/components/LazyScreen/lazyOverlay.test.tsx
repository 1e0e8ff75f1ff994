/*
 * Checks that a failed load closes the overlay once and that reopening it starts a new load.
 */
import { act, screen } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { Text } from '../Text/Text'
import { lazyOverlay } from './lazyOverlay'

it('closes an overlay that failed to load, and loads it again when it is reopened', async () => {
  jest.spyOn(logSink, 'error').mockReturnValue()
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(() => <Text>Loaded</Text>)
  const Late = lazyOverlay(load)
  const close = jest.fn()
  const { rerender } = renderApp(<Late isOpen={false} onClose={close} />)
  // Rendering the closed overlay must not fetch its script.
  expect(load).not.toHaveBeenCalled()

  // The async `act` waits until the rejected promise has been handled.
  await act(async () => rerender(<Late isOpen onClose={close} />))
  expect(close).toHaveBeenCalledTimes(1)
  rerender(<Late isOpen={false} onClose={close} />)
  rerender(<Late isOpen onClose={close} />)
  expect(await screen.findByText('Loaded')).toBeOnTheScreen()
  // Still one call: the successful second load must not close the overlay.
  expect(close).toHaveBeenCalledTimes(1)
})
