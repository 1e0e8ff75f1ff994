import { act, screen, userEvent } from '@testing-library/react-native'
import { navigate, navigationRef } from '@/navigation/service/navigationService'
import { crashReports } from '@/platform/crashReports'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { logSink } from '@/utils/logSink'
import { Button } from './Button/Button'
import { OverlayError } from './Overlay/OverlayError'
import { Screen } from './Screen/Screen'
import { Text } from './Text/Text'

let isBroken = false

function Basket() {
  if (isBroken) throw new Error('No total')
  return <Text>Total</Text>
}
const BasketScreen = () => (
  <Screen analyticsName="Basket">
    <Basket />
  </Screen>
)
const Above = () => <Screen analyticsName={null} />

it('tracks a screen on each focus, reports a crash in it, and retries on the next focus', async () => {
  const report = jest.spyOn(crashReports, 'capture').mockReturnValue(undefined)
  jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  jest.spyOn(console, 'error').mockReturnValue(undefined)
  isBroken = true
  const { backend } = renderApp(stackOf({ 'Basket:Basket': BasketScreen, StoreLocator: Above }))
  expect(screen.getByText('Sorry!')).toBeOnTheScreen()
  expect(report).toHaveBeenCalledTimes(1)

  isBroken = false
  act(() => navigate('StoreLocator'))
  act(() => navigationRef.goBack())
  expect(screen.getByText('Total')).toBeOnTheScreen()
  const views = (await backend.told()).filter(([call]) => call === 'contentsquare screenView')
  expect(views).toEqual([
    ['contentsquare screenView', 'Basket'],
    ['contentsquare screenView', 'Basket'],
  ])
})

it('removes an error for screen readers too once it is resolved', async () => {
  const retry = jest.fn()
  const { rerender } = renderApp(<OverlayError showError onPressCta={retry} overlayErrorTestId="x" />)
  await userEvent.press(screen.getByRole('button', { name: 'Tap to try again' }))
  expect(retry).toHaveBeenCalledWith()
  rerender(<OverlayError showError={false} onPressCta={retry} overlayErrorTestId="x" />)
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)))
  expect(screen.queryByRole('button')).toBeNull()
})

it('ignores presses on a button that shows its loader', async () => {
  const press = jest.fn()
  renderApp(<Button text="Pay now" showLoader onPress={press} />)
  await userEvent.press(screen.getByRole('button', { name: 'Pay now' }))
  expect(press).not.toHaveBeenCalled()
  expect(screen.queryByText('Pay now')).toBeNull()
})
