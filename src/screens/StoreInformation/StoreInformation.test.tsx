/*
 * Renders the store page against prepared answers to its query and checks what it shows and which
 * links it opens. A spy stands in for the system's links, so no other app is started and the tests
 * can read the links back. Two tests keep the answer in a variable that is read at each request,
 * so a later request can end differently from the first.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { systemLinks } from '@/platform/systemLinks'
import { renderApp } from '@/testing/renderApp'
import { StoreInformation } from './StoreInformation'

/**
 * These params carry no address, hours or place, so a page opened with them alone depends on the
 * query.
 */
const params = { storeId: '1002', storeName: 'Bristol' }
/**
 * The empty second line has to disappear when the address is joined: the tests expect "12 Mill
 * Lane, Bristol, BS1 4CV" without a doubled comma.
 */
const address = { addressLines: ['12 Mill Lane', ''], city: 'Bristol', zipCode: 'BS1 4CV' }
const store = {
  id: '1002',
  name: 'Bristol',
  contact: { phone: '+441632960002' },
  address,
  rangeDescription: null,
  weeklyOpening: null,
  location: null,
}
const friday = { opens: '09:00', closes: '17:30' }
const answered = (storeInformation: object | null) => ({ body: { data: { storeInformation } } })

/**
 * Returns a function and not a list, because the links are opened only after the spy is in place.
 * `flat` turns the argument lists of the calls into one list of links.
 */
const opened = () => {
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue()
  return () => open.mock.calls.flat()
}

it('shows a store, calls it, and opens directions to it', async () => {
  const links = opened()
  renderApp(<StoreInformation route={{ params }} />, { answers: { GetStoreInformation: answered(store) } })
  expect(await screen.findByText('12 Mill Lane, Bristol, BS1 4CV')).toBeOnTheScreen()
  await userEvent.press(screen.getByText('Call'))
  await userEvent.press(screen.getByText('Get directions'))
  // The order follows the two presses. The destination is percent-encoded, with %2C for a comma
  // and %20 for a space.
  expect(links()).toEqual([
    'tel:+441632960002',
    'https://maps.apple.com/?daddr=Fernhall%2C%2012%20Mill%20Lane%2C%20Bristol%2C%20BS1%204CV',
  ])
})

it('does not offer to call a store without a telephone', async () => {
  const answer = answered({ ...store, contact: { phone: null } })
  renderApp(<StoreInformation route={{ params }} />, { answers: { GetStoreInformation: answer } })
  // Waits until the details are there; otherwise the button could be missing merely because
  // nothing has loaded yet.
  await screen.findByText('12 Mill Lane, Bristol, BS1 4CV')
  expect(screen.queryByText('Call')).toBeNull()
})

it('offers another try when nothing is known of the store', async () => {
  let answer = answered(null)
  renderApp(<StoreInformation route={{ params }} />, { answers: { GetStoreInformation: () => answer } })
  const again = await screen.findByText('Try again')
  answer = answered(store)
  await userEvent.press(again)
  expect(await screen.findByText('12 Mill Lane, Bristol, BS1 4CV')).toBeOnTheScreen()
})

it('shows what the previous page knew of the store if it fails to load, and leads there', async () => {
  const links = opened()
  let answer: object = { status: 400 }
  const location = { latitude: 51.75, longitude: -1.26 }
  // Friday's hours make this week count as known, so a day without hours may be shown as closed.
  // There is no address, which leaves the coordinates as the destination.
  const optimistic = { id: '1002', location, weeklyOpening: { monday: null, friday } }
  renderApp(<StoreInformation route={{ params: { ...params, optimistic } }} />, {
    answers: { GetStoreInformation: () => answer },
  })
  expect(await screen.findByText('Closed')).toBeOnTheScreen()
  expect(screen.queryByText('Try again')).toBeNull()
  await userEvent.press(screen.getByText('Get directions'))
  expect(links()).toEqual(['https://maps.apple.com/?daddr=51.75%2C-1.26'])

  // The button is there although the details failed, because the id is enough to ask again. This
  // first press fails as well and gives a notice; the second one gets the number and dials it.
  await userEvent.press(screen.getByText('Call'))
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
  answer = answered(store)
  await userEvent.press(screen.getByText('Call'))
  await waitFor(() => expect(links()).toContain('tel:+441632960002'))
})

it('does not show "Closed" for a store with unknown opening times', async () => {
  // No day has hours, so the week says nothing certain and the page leaves it out, while the
  // heading stays.
  const optimistic = { id: '1002', address, weeklyOpening: { monday: null, friday: null } }
  renderApp(<StoreInformation route={{ params: { ...params, optimistic } }} />)
  expect(await screen.findByText('Opening times')).toBeOnTheScreen()
  expect(screen.queryByText('Closed')).toBeNull()
})
