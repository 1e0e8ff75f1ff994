/*
 * Checks which aspect ratio the image widget uses before and after its picture loads, with and
 * without one from the layout.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Image } from '@/components/Image/Image'
import { ImageWidget } from './ImageWidget'

const fit = { fitType: { value: 'fillWidth' } } as const
/**
 * Plays the part of the native load event, which reports the picture's own size.
 */
const load = (width: number, height: number) =>
  fireEvent(screen.getByTestId('image'), 'load', { nativeEvent: { source: { width, height } } })
const expectAspect = (aspectRatio: number) =>
  expect(screen.UNSAFE_getByType(Image).props.style).toEqual({ width: '100%', aspectRatio })

it('reserves a square for a picture of unknown size until it has loaded', () => {
  render(<ImageWidget properties={{ image: { url: 'a' }, fit }} />)
  expectAspect(1)
  // A size of 0 by 0 has no usable ratio, so the square must stay.
  load(0, 0)
  expectAspect(1)
  load(300, 200)
  expectAspect(1.5)
})

it('keeps the aspect ratio that the layout gives for a picture', () => {
  render(<ImageWidget properties={{ image: { url: 'a', dimensions: { aspect: 2 } }, fit }} />)
  // This load would give 1.5, but the layout's 2 has to win.
  load(300, 200)
  expectAspect(2)
})
