import { fireEvent, render, screen } from '@testing-library/react-native'
import { Image } from '@/components/Image/Image'
import { ImageWidget } from './ImageWidget'

const fit = { fitType: { value: 'fillWidth' } } as const
const load = (width: number, height: number) =>
  fireEvent(screen.getByTestId('image'), 'load', { nativeEvent: { source: { width, height } } })
const expectAspect = (aspectRatio: number) =>
  expect(screen.UNSAFE_getByType(Image).props.style).toEqual({ width: '100%', aspectRatio })

it('keeps the place of a picture of unknown shape, then takes its shape', () => {
  render(<ImageWidget properties={{ image: { url: 'a' }, fit }} />)
  expectAspect(1)
  load(0, 0)
  expectAspect(1)
  load(300, 200)
  expectAspect(1.5)
})

it('never moves for a picture whose shape the layout knows', () => {
  render(<ImageWidget properties={{ image: { url: 'a', dimensions: { aspect: 2 } }, fit }} />)
  load(300, 200)
  expectAspect(2)
})
