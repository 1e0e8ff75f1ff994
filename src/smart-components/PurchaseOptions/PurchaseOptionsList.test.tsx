import { act, screen, userEvent } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { PurchaseOptionsList } from './PurchaseOptionsList'

const subscribe = () => screen.getByRole('radio', { name: 'Subscribe & Save' })

it('shows a pressed option until the owner has done what came of it, and then what the owner has', async () => {
  let finish = () => {}
  const work = () => new Promise<void>((resolve) => (finish = resolve))
  renderApp(<PurchaseOptionsList onPressOption={work} onPressSubscriptionInput={work} />)
  for (const press of [subscribe(), screen.getByLabelText('Text input field')]) {
    await userEvent.press(press)
    expect(subscribe()).toBeChecked()
    await act(async () => finish())
    expect(subscribe()).not.toBeChecked()
  }
})
