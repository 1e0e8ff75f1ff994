import { fireEvent, render, screen } from '@testing-library/react-native'
import { PixelRatio } from 'react-native'
import { Text } from '../Text/Text'
import { Image } from './Image'
import { addResolution, BLANK_IMAGE, chooseImage, getImageSet } from './imageSource'

const renditions = [{ uri: 'a' }, { uri: 'b' }, { uri: 'c' }]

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
  expect(addResolution(source, 724)).toEqual({ uri: '/724/{resolution}.png' })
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
