/*
 * Checks what Android's back key does while an alert is open. The stubbed `BackHandler` keeps the
 * latest listener in `press`, so the test can press the key itself and read from the return value
 * whether the alert took it.
 */
import { act, render, screen } from '@testing-library/react-native'
import { BackHandler } from 'react-native'
import { useOnMount } from '@/utils/useOnMount'
import { useAlert, type AlertOptions } from './AlertContext'
import { AlertProvider } from './AlertProvider'

function Question({ options }: { options?: AlertOptions }) {
  const { alert } = useAlert()
  useOnMount(() => alert('Delete?', undefined, 'question', null, options))
  return null
}

it.each([
  ['closes an alert that can be cancelled', { cancelable: true }, true],
  ['closes an alert with a cross', { closable: true }, true],
  ['does not close an alert that needs an answer', {}, false],
])("Android's back key %s, and does not leave the page", (_, options, closes) => {
  let press: () => boolean | null | undefined = () => false
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, listener) => {
    press = () => listener({} as never)
    // Once the listener is removed, a press reports false, as when nothing handles the key.
    return { remove: () => (press = () => false) }
  })
  const onDismiss = jest.fn()
  render(
    <AlertProvider>
      <Question options={{ ...options, onDismiss }} />
    </AlertProvider>,
  )
  expect(screen.getByText('Delete?')).toBeOnTheScreen()
  const taken: unknown[] = []
  act(() => void taken.push(press()))
  act(() => void taken.push(press()))
  // An alert that closes takes only the first press, which gives [true, false]. One that stays
  // open takes both.
  expect(taken).toEqual([true, !closes])
  expect(onDismiss).toHaveBeenCalledTimes(closes ? 1 : 0)
})
