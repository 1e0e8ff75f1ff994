/*
 * Renders the brands screen against a fake backend and checks searching, opening a brand, the
 * letter index and the retry. The small directory below is built so that each search text tells
 * one matching rule from another. Its null entries stand for gaps in the backend's answer.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { getRootState } from '@/navigation/service/navigationService'
import type { Answers } from '@/testing/fakeBackend'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { Brands } from './Brands'

/**
 * The answer is keyed by the name of the query. The listing route has no screen of its own here;
 * it exists so that opening a brand has somewhere to go.
 */
const open = (GetBrandsDirectory: Answers[string]) =>
  renderApp(stackOf({ 'Browse:Brands': Brands, 'Browse:Listing': null }), { answers: { GetBrandsDirectory } })

const directoryOf = (directory: object[] | null) => ({
  body: { data: { brandsDirectory: { directory, content: null } } },
})

/**
 * A null label stays null while its slug becomes the text 'null', which gives a brand that has a
 * slug but nothing to show.
 */
const brands = (...labels: (string | null)[]) =>
  labels.map((label) => ({ slug: `${label}`.toLowerCase(), label }))

/**
 * There are eight entries, but only six can be listed: under D, both the null entry and the brand
 * without a label have to be dropped.
 */
const directory = [
  { title: 'A', data: brands('Abbey (Organic)', 'Amber') },
  { title: 'C', data: brands('Crème d’Or') },
  { title: 'D', data: [null, ...brands('Dabble', null)] },
  { title: 'F', data: brands('Fern. Co', 'Fernhall') },
]

it('lists the brands that contain the typed text, also special characters, and opens one', async () => {
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReset()
  open(directoryOf(directory))
  await screen.findByText('Amber')
  const shown = (text: string) => {
    fireEvent.changeText(screen.getByTestId('search-form-term-input'), text)
    return screen.queryAllByTestId('brands-directory-item-text').map(({ props }) => props.children as string)
  }
  const letters = () => screen.queryAllByTestId('list-letter-index-item').length
  expect(letters()).toBe(4)
  expect(shown('AB')).toEqual(['Abbey (Organic)', 'Dabble'])
  // The index disappears as soon as a text is typed, even though two brands are still listed.
  expect(letters()).toBe(0)
  // The bracket, and the full stop and asterisk below, are matched as plain characters and not as
  // a search pattern.
  expect(shown('(')).toEqual(['Abbey (Organic)'])
  expect(shown('.')).toEqual(['Fern. Co'])
  // A single space is a search text of its own and finds the labels that contain one. In the next
  // search the space at the end is ignored, as are the accent and the shape of the apostrophe.
  expect(shown(' ')).toEqual(['Abbey (Organic)', 'Crème d’Or', 'Fern. Co'])
  expect(shown("creme d'or ")).toEqual(['Crème d’Or'])
  // Every search so far found something, so a screen reader must not have been told otherwise.
  expect(said).not.toHaveBeenCalled()
  expect(shown('*')).toEqual([])
  expect(said).toHaveBeenCalledWith('Sorry, no results found', expect.anything())
  expect(screen.getByText('Sorry, no results found')).toBeOnTheScreen()
  expect(shown('')).toHaveLength(6)
  expect(letters()).toBe(4)

  fireEvent.press(screen.getByText('Fernhall'))
  expect(getRootState()?.routes[1]).toMatchObject({
    name: 'Browse:Listing',
    params: { brand: { slug: 'fernhall', name: 'Fernhall' } },
  })
})

it('hides the letters while there is too little room for them, as above a keyboard', async () => {
  open(directoryOf(directory))
  const letters = () => screen.queryAllByTestId('list-letter-index-item').length
  const index = await screen.findByTestId('list-letter-index')
  const resize = (height: number) => fireEvent(index, 'layout', { nativeEvent: { layout: { height } } })
  // A height of 36 is too little for the four letters and 50 is enough, so the index has to return
  // once there is room.
  resize(36)
  expect(letters()).toBe(0)
  resize(50)
  expect(letters()).toBe(4)
})

it('offers another try when there is no directory', async () => {
  let next: object[] | null = null
  // The answer is a function, so the retry gets the directory that was assigned after the first,
  // empty answer.
  open(() => directoryOf(next))
  const retry = await screen.findByText('Try again')
  next = directory
  fireEvent.press(retry)
  expect(await screen.findByText('Amber')).toBeOnTheScreen()
})
