/*
 * Tests the choice and filling-in of a picture's address, and what the component does after a
 * failed load. The first tests call the pure helpers directly. The later ones render the
 * component, raise its `error` event by hand and read the props and styles that result. Pauses
 * between attempts are ended by moving fake timers forward or by notifying the listeners given to
 * the page context.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { PixelRatio } from 'react-native'
import { createListeners } from '@/platform/store'
import { PageMomentsContext } from '@/utils/freshness'
import { Text } from '../Text/Text'
import { Image } from './Image'
import { addResolution, BLANK_IMAGE, chooseImage, getImageSet } from './imageSource'

const renditions = [{ uri: 'a' }, { uri: 'b' }, { uri: 'c' }]

// The density is rounded up and capped at the length of the list: 1.5 becomes 2 and picks "b",
// while 4 is capped at 3 and picks "c".
it.each([
  [1, 'a'],
  [1.5, 'b'],
  [2, 'b'],
  [2.625, 'c'],
  [4, 'c'],
])('for a screen density of %d, chooses image "%s" from the sizes a, b and c', (density, uri) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density)
  expect(chooseImage(renditions)).toEqual({ uri })
})

it('shows a blank picture when the backend gives no address', () => {
  expect(getImageSet([{ address: 'x' }, {}, null])).toEqual([{ uri: 'x' }, BLANK_IMAGE, BLANK_IMAGE])
  expect(getImageSet([])).toBe(BLANK_IMAGE)
  expect(getImageSet(null)).toBe(BLANK_IMAGE)
})

it('puts the width into the address of a picture only if it is known', () => {
  const source = { uri: '/{resolution}/{resolution}.png' }
  // Only the first placeholder is filled, because `replace` with a string pattern stops after one
  // match.
  expect(addResolution(source, 724)).toEqual({ uri: '/724/{resolution}.png' })
  // A width of 0 counts as unknown, and the very same object comes back.
  expect(addResolution(source, 0)).toBe(source)
})

it('shows the text on a picture even if the picture fails to load', () => {
  render(
    <Image source={renditions} imageTestID="hero">
      <Text>Spring offers</Text>
    </Image>,
  )
  expect(screen.getByTestId('hero-wrapper')).toHaveStyle({ opacity: 0 })
  fireEvent(screen.getByTestId('hero'), 'error', { nativeEvent: { error: 'Not found' } })
  expect(screen.getByTestId('hero-wrapper')).toHaveStyle({ opacity: 1 })
})

const source = { uri: 'https://example.com/hero.png' }
/**
 * Gives undefined while nothing is requested, as during a pause, when the component passes on a
 * source without an address.
 */
const asked = () => (screen.getByTestId('hero').props.source as object[] | null)?.[0]
const fail = () => fireEvent(screen.getByTestId('hero'), 'error', { nativeEvent: { error: 'No network' } })

it('asks again for a picture that failed, after longer and longer pauses', () => {
  jest.useFakeTimers()
  const { rerender } = render(<Image source={source} imageTestID="hero" />)
  // The pauses follow 5000 * 2 ** (failures - 1). One millisecond before the end of each, the
  // picture must still be unrequested.
  for (const pause of [5_000, 10_000, 20_000]) {
    expect(asked()).toMatchObject(source)
    fail()
    act(() => jest.advanceTimersByTime(pause - 1))
    expect(asked()).toBeUndefined()
    act(() => jest.advanceTimersByTime(1))
  }
  fail()
  const next = { uri: 'https://example.com/next.png' }
  // The fourth failure starts a pause of 40 seconds, but failures belong to one address, so a new
  // picture is requested at once.
  rerender(<Image source={next} imageTestID="hero" />)
  expect(asked()).toMatchObject(next)
})

it('asks again for a picture that failed as soon as the shopper returns to the page', () => {
  const moments = createListeners()
  render(
    <PageMomentsContext value={moments.subscribe}>
      <Image source={source} imageTestID="hero" />
    </PageMomentsContext>,
  )
  fail()
  expect(asked()).toBeUndefined()
  act(() => moments.notify())
  expect(asked()).toMatchObject(source)
})

it('leaves a missing picture alone for an hour, however often the shopper returns to the page', () => {
  jest.useFakeTimers()
  const moments = createListeners()
  render(
    <PageMomentsContext value={moments.subscribe}>
      <Image source={source} imageTestID="hero" />
    </PageMomentsContext>,
  )
  for (let returns = 0; returns < 12; returns++) {
    fail()
    // A return ends the pause but keeps the count of failures.
    act(() => moments.notify())
  }
  fail()
  // After the thirteenth failure the exponent is capped at 10, so the pause is 5000 * 1024 =
  // 5,120,000 ms, which outlasts this hour.
  act(() => jest.advanceTimersByTime(3_600_000))
  expect(asked()).toBeUndefined()
})
