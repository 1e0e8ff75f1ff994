/*
 * Checks that a press on the radio button or on the frequency input selects the subscription only
 * until the started work settles.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { PurchaseOptionsList } from './PurchaseOptionsList'

const subscribe = () => screen.getByRole('radio', { name: 'Subscribe & Save' })

it('selects a pressed option while it is being saved, and then shows the saved one', async () => {
  let finish = () => {}
  // Each call stores the resolver of its own promise in finish, so the test decides when the
  // latest work ends.
  const work = () => new Promise<void>((resolve) => (finish = resolve))
  renderApp(<PurchaseOptionsList onPressOption={work} onPressSubscriptionInput={work} />)
  for (const press of [subscribe(), screen.getByLabelText('Text input field')]) {
    await userEvent.press(press)
    expect(subscribe()).toBeChecked()
    await act(async () => finish())
    expect(subscribe()).not.toBeChecked()
  }
})
