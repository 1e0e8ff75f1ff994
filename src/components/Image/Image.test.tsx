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
])('takes of three renditions for a screen of density %d the one called %s', (density, uri) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density)
  expect(chooseImage(renditions)).toEqual({ uri })
})

it('has a blank picture for what the backend has no address of', () => {
  expect(getImageSet([{ address: 'x' }, {}, null])).toEqual([{ uri: 'x' }, BLANK_IMAGE, BLANK_IMAGE])
  expect(getImageSet([])).toBe(BLANK_IMAGE)
  expect(getImageSet(null)).toBe(BLANK_IMAGE)
})

it('asks for a width only where it has one', () => {
  const source = { uri: '/{resolution}/{resolution}.png' }
  expect(addResolution(source, 724)).toEqual({ uri: '/724/{resolution}.png' })
  expect(addResolution(source, 0)).toBe(source)
})

it('shows what stands on a picture also when that has failed', () => {
  render(
    <Image source={renditions} imageTestID="hero">
      <Text>Spring offers</Text>
    </Image>,
  )
  expect(screen.getByTestId('hero-wrapper')).toHaveStyle({ opacity: 0 })
  fireEvent(screen.getByTestId('hero'), 'error', { nativeEvent: { error: 'Not found' } })
  expect(screen.getByTestId('hero-wrapper')).toHaveStyle({ opacity: 1 })
})
