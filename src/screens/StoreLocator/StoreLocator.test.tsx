/*
 * Drives the store search as a shopper would: a test types into the field, presses a town and
 * checks the requests, notices or announcements that follow. Look-ups of towns and searches for
 * stores get prepared answers, either fixed or worked out for each request. The latitudes sent
 * with the store query serve as a record of the searches made. Position, permission, screen reader
 * and build settings are replaced by spies where a test has to control them.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import * as geolocation from '@/platform/geolocation'
import { permissions } from '@/platform/permissions'
import { defaultContext, LocalesContext } from '@/regional/locales'
import { renderApp } from '@/testing/renderApp'
import * as configuration from '@/utils/buildConfiguration'
import { StoreLocator } from './StoreLocator'

/**
 * The description is also the id, so two suggestions in one answer need different descriptions.
 */
const suggestion = (description: string, lat: number, lng: number) => ({
  id: description,
  description,
  location: { lat, lng },
})
const bath = suggestion('Bath', 51.38, -2.36)

const LOOK_UP = '/api/rest/localities/autocomplete'
/**
 * A search that succeeds without finding stores. Several tests wait for the notice it brings as
 * the sign that the search is over.
 */
const found = { body: { data: { storeLocations: { locations: [], page: 1, pageCount: 0 } } } }

/**
 * Lists the latitudes in the order of the requests, such as [51.38] after one search around Bath.
 * That is enough to tell the places in these tests apart.
 */
const searched = ({ variablesOf }: ReturnType<typeof renderApp>['backend']) =>
  variablesOf<{ latitude: number }>('GetStoreLocations').map(({ latitude }) => latitude)

/**
 * Typing adds to what the field holds: "a&" followed by "b #c" leaves "a&b #c".
 */
const type = async (text: string) => userEvent.type(await screen.findByTestId('locality-query-input'), text)

it('keeps the town that was chosen when the position comes late', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('GRANTED')
  // Does nothing until the promise below is created and puts its own resolve function here. The
  // test can then decide when the position arrives.
  let locate: (place: { latitude: number; longitude: number }) => void = () => undefined
  jest.spyOn(geolocation, 'getPosition').mockReturnValue(new Promise((resolve) => (locate = resolve)))
  const { backend } = renderApp(<StoreLocator />, {
    answers: { [LOOK_UP]: { body: [bath] }, GetStoreLocations: found },
  })
  await type('bat')
  await userEvent.press(await screen.findByText('Bath'))
  await waitFor(() => expect(searched(backend)).toEqual([51.38]))
  // The position comes only after the search around Bath has gone out. `act` lets the updates it
  // causes finish before anything is checked.
  await act(async () => locate({ latitude: 55.95, longitude: -3.19 }))
  await screen.findByText(/^No stores found/)
  // If the late position had replaced the town, 55.95 would follow in this list.
  expect(searched(backend)).toEqual([51.38])
})

it('opens for a site without a map region, and can search for the same town twice', async () => {
  const { backend } = renderApp(
    <LocalesContext value={{ ...defaultContext, locales: { ...defaultContext.locales, siteId: 30 } }}>
      <StoreLocator />
    </LocalesContext>,
    { answers: { [LOOK_UP]: { body: [bath] }, GetStoreLocations: found } },
  )
  // The second round chooses the very same coordinates, which alone would give the map nothing
  // new. Only a second request proves that the repeated choice counts.
  for (const searches of [1, 2]) {
    await type('bat')
    await userEvent.press(await screen.findByText('Bath'))
    await waitFor(() => expect(searched(backend)).toHaveLength(searches))
    // Ends the round, so that the next one does not begin while this search is still running.
    await screen.findByText(/^No stores found/)
  }
})

it('tells screen readers how many stores each search has found', async () => {
  // The reset drops calls recorded before this test, so that the counts below start from zero.
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReset()
  // The two stores differ in their ids but share the point that is searched.
  const locations = ['1', '2'].map((id) => ({
    id,
    name: id,
    rangeDescription: null,
    weeklyOpening: null,
    location: { latitude: bath.location.lat, longitude: bath.location.lng },
  }))
  renderApp(<StoreLocator />, {
    answers: {
      [LOOK_UP]: { body: [bath] },
      GetStoreLocations: { body: { data: { storeLocations: { locations, page: 1, pageCount: 1 } } } },
    },
  })
  // Both rounds find the same stores and so give the same text, yet each search has to be
  // announced once.
  for (const searches of [1, 2]) {
    await type('bat')
    await userEvent.press(await screen.findByText('Bath'))
    await waitFor(() => expect(said).toHaveBeenCalledTimes(searches))
  }
  expect(said).toHaveBeenLastCalledWith('2 stores found', expect.anything())
})

it('reports one search for two quick presses on a town', async () => {
  // Both settings are changed so that events are really sent and the backend can be asked what it
  // was told.
  jest.spyOn(configuration, 'isTesting').mockReturnValue(false)
  jest.spyOn(configuration, 'getAnalyticsEnabled').mockReturnValue(true)
  const { backend } = renderApp(<StoreLocator />, {
    answers: { [LOOK_UP]: { body: [bath] }, GetStoreLocations: found },
  })
  await type('bat')
  const town = await screen.findByText('Bath')
  // Both presses go to the element found before, with no await in between, so the second arrives
  // before any asynchronous work can go on.
  fireEvent.press(town)
  fireEvent.press(town)
  await screen.findByText(/^No stores found/)
  // The second item of each entry is the event's name; other events are left out of the count.
  const searches = (await backend.told()).filter(([, event]) => event === 'location_search')
  expect(searches).toHaveLength(1)
})

it('offers another try if the stores fail to load', async () => {
  let isDown = true
  renderApp(<StoreLocator />, {
    answers: {
      [LOOK_UP]: { body: [bath] },
      // The flag is read at each request, so changing it later lets the retry succeed with the
      // same set-up.
      GetStoreLocations: () => (isDown ? { status: 400 } : found),
    },
  })
  await type('bath')
  await userEvent.press(await screen.findByText('Bath'))
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
  isDown = false
  await userEvent.press(screen.getByText('Try again'))
  expect(await screen.findByText(/^No stores found/)).toBeOnTheScreen()
})

it('shows towns for the newest text only, and none once a look-up has failed', async () => {
  const { backend } = renderApp(<StoreLocator />, {
    answers: {
      // Repeats the query in the town's name, which shows whether characters such as "&" and "#"
      // survive their way through the address. A text ending in "!" makes the look-up fail.
      [LOOK_UP]: ({ url }) => {
        const query = new URL(url).searchParams.get('query') ?? ''
        return query.endsWith('!') ? { status: 503 } : { body: [suggestion(`Town of ${query}`, 1, 1)] }
      },
    },
  })
  await type('a&')
  expect(backend.sentTo(LOOK_UP)).toEqual([])
  await type('b #c')
  expect(await screen.findByText('Town of a&b #c')).toBeOnTheScreen()
  // A single item means that no town is left over from a shorter text typed on the way, such as
  // "a&b".
  expect(screen.getAllByTestId('localities-suggestion-item')).toHaveLength(1)
  await type('!')
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen()
  // The town found for the text before must not stay in the list beside the failure.
  expect(screen.queryByTestId('localities-suggestion-item')).toBeNull()
})
