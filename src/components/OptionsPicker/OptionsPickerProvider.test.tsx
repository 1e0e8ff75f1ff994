/*
 * Tests the options picker from a shopper's side: a small page opens it through the context, and
 * the tests turn the wheel, press "Apply" or leave. What they check is mostly order and timing,
 * that is, which callbacks run, how often, and whether before or after the drawer has slid away.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { navigate } from '@/navigation/service/navigationService'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { logSink } from '@/utils/logSink'
import { useOptionsPickerState, type OptionsPickerConfig } from './OptionsPickerContext'
import { OptionsPickerProvider } from './OptionsPickerProvider'
import { Button } from '../Button/Button'

// The provider delays a submission by 300 ms and the form may wait up to 2000 ms for the wheel.
// With fake timers the tests step through both without real waiting.
jest.useFakeTimers()

const sorts = [
  { value: 'price', label: 'Price' },
  { value: 'name', label: 'Name' },
]

/**
 * Its button reads "Sorting" while the picker is showing and "Sort" otherwise, which lets the
 * tests read pickerIsShowing from the screen.
 */
function Listing(config: Partial<OptionsPickerConfig>) {
  const { showPicker, pickerIsShowing } = useOptionsPickerState()
  const sort = () =>
    showPicker({ title: 'Sort by', submitText: 'Apply', options: sorts, initialValue: '', ...config })
  return <Button text={pickerIsShowing ? 'Sorting' : 'Sort'} onPress={sort} />
}

/**
 * Opens the picker, reports a value from the wheel and applies it. No touch precedes the value, so
 * the form has nothing to wait for and submits on the press.
 */
const choose = async (value: string, config: Partial<OptionsPickerConfig>) => {
  renderApp(
    <OptionsPickerProvider>
      <Listing {...config} />
    </OptionsPickerProvider>,
  )
  await userEvent.press(screen.getByText('Sort'))
  fireEvent(screen.getByTestId('sort-drawer-form-picker'), 'valueChange', value)
  await userEvent.press(screen.getByText('Apply'))
}
/**
 * 400 ms is longer than the provider's delay of 300 ms, so a submission that is due has run
 * afterwards.
 */
const slide = () => act(() => jest.advanceTimersByTimeAsync(400))

it('reports the close at once, and submits the choice after the picker has slid away', async () => {
  const calls: unknown[] = []
  await choose('name', {
    onClose: () => void calls.push('close'),
    onDismiss: () => calls.push('dismiss'),
    onSubmit: (...choice) => calls.push(choice),
  })
  expect(screen.getByText('Sort')).toBeOnTheScreen()
  // The submission is still waiting for its timer here. "dismiss" is missing from both lists
  // because a choice was made.
  expect(calls).toEqual(['close'])
  await slide()
  expect(calls).toEqual(['close', ['name', 'Name']])
})

it.each([
  ['takes the value at which the wheel comes to rest', 'name', 'Name'],
  ['takes the former value if the wheel reports nothing', undefined, 'Price'],
])('%s after "Apply" was pressed', async (_, rest, label) => {
  const onSubmit = jest.fn()
  renderApp(
    <OptionsPickerProvider>
      <Listing initialValue="price" onSubmit={onSubmit} />
    </OptionsPickerProvider>,
  )
  await userEvent.press(screen.getByText('Sort'))
  const wheel = screen.getByTestId('sort-drawer-form-picker')
  // Letting go of the wheel starts the wait of up to 2000 ms, so the press that follows does not
  // submit yet.
  fireEvent(wheel, 'touchEnd')
  await userEvent.press(screen.getByText('Apply'))
  await slide()
  // Only 400 of the 2000 ms have passed, so the picker is still open.
  expect(screen.getByText('Sorting')).toBeOnTheScreen()
  // A reported value ends the wait early and 'name' is submitted. Without one the wait runs out
  // and the initial 'price' stands.
  if (rest) fireEvent(wheel, 'valueChange', rest)
  else await act(() => jest.advanceTimersByTimeAsync(2000))
  await slide()
  expect(onSubmit.mock.calls).toEqual([[label.toLowerCase(), label]])
})

it("keeps the rows of an iPhone's wheel when one of them is chosen", async () => {
  renderApp(
    <OptionsPickerProvider>
      <Listing />
    </OptionsPickerProvider>,
  )
  await userEvent.press(screen.getByText('Sort'))
  const wheel = screen.getByTestId('sort-drawer-form-picker')
  const rows = () => (wheel.props.items as { label: string }[]).map(({ label }) => label)
  const before = rows()
  // The initial value "" matches neither sort, so the wheel starts on a row with an empty label.
  // That row has to stay after a choice, or the rows would move under the wheel.
  expect(before[wheel.props.selectedIndex]).toBe('')
  fireEvent(wheel, 'valueChange', 'name')
  expect(rows()).toEqual(before)
  expect(before[wheel.props.selectedIndex]).toBe('Name')
})

it('submits nothing if the drawer is closed while "Apply" waits for the wheel', async () => {
  const onSubmit = jest.fn()
  renderApp(
    <OptionsPickerProvider>
      <Listing initialValue="price" onSubmit={onSubmit} />
    </OptionsPickerProvider>,
  )
  await userEvent.press(screen.getByText('Sort'))
  await slide()
  const wheel = screen.getByTestId('sort-drawer-form-picker')
  fireEvent(wheel, 'touchEnd')
  await userEvent.press(screen.getByText('Apply'))
  // The spinner shows that the press was taken and is waiting.
  expect(screen.getByTestId('button-submit-spinner')).toBeOnTheScreen()
  fireEvent.press(screen.getByTestId('sort-drawer-backdrop'))
  // This ends the wait after the drawer was closed. The late submission must then be dropped, not
  // passed on.
  fireEvent(wheel, 'valueChange', 'name')
  await slide()
  expect(onSubmit).not.toHaveBeenCalled()
})

it('closes after "Apply" even if its caller refuses, and logs a failed submission', async () => {
  const log = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  // The refusal has no effect because the provider hides the drawer itself on submit. The
  // rejection surfaces only after the delay, where it is caught and logged.
  await choose('price', { onClose: () => false, onSubmit: () => Promise.reject(new Error('Offline')) })
  await slide()
  expect(screen.getByText('Sort')).toBeOnTheScreen()
  expect(log).toHaveBeenCalledTimes(1)
})

it('does not stay over another page that a link opens', async () => {
  const dismiss = jest.fn()
  const Page = () => <Listing onDismiss={dismiss} />
  renderApp(
    <OptionsPickerProvider>{stackOf({ 'Browse:Listing': Page, StoreLocator: null })}</OptionsPickerProvider>,
  )
  await userEvent.press(screen.getByText('Sort'))
  expect(screen.getByTestId('sort-drawer-form-picker')).toBeOnTheScreen()
  act(() => navigate('StoreLocator'))
  // No time is advanced after navigating, so the picker has to vanish at once instead of sliding
  // away.
  expect(screen.queryByTestId('sort-drawer-form-picker')).toBeNull()
  expect(dismiss).toHaveBeenCalledTimes(1)
})
