/*
 * Renders the picture modal for several lists of addresses and checks the close link, the number
 * of pictures and the state of the dots. The modal leaves out the first address, so the starting
 * index counts from the second one.
 */
import { screen } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { ImageCarouselModal } from './ImageCarouselModal'

const set = (address: string) => [{ address }]

// With `tile`, `a` and `b` there are two pictures, so index 7 is lowered to 1 and the second dot
// is selected.
it.each([
  [
    'the picture that was pressed',
    ['tile', 'a', 'b', 'c'],
    1,
    ['0-not-selected', '1-selected', '2-not-selected'],
  ],
  ['the last picture if the index is too high', ['tile', 'a', 'b'], 7, ['0-not-selected', '1-selected']],
  ['no dots for a single picture', ['tile', 'a'], 0, []],
  ['only the close button without pictures', [], 0, []],
])('shows %s', (_, addresses, selectedIndex, dots) => {
  renderApp(<ImageCarouselModal route={{ params: { images: addresses.map(set), selectedIndex } }} />)
  expect(screen.getByRole('link', { name: 'Close' })).toBeOnTheScreen()
  // Without the floor of 0, the empty list would expect a length of -1.
  expect(screen.queryAllByTestId('image-carousel-modal-image')).toHaveLength(
    Math.max(0, addresses.length - 1),
  )
  expect(
    screen
      .queryAllByTestId(/^carousel-indicator-symbol/, { includeHiddenElements: true })
      .map(({ props }) => String(props.testID).replace('carousel-indicator-symbol-', '')),
  ).toEqual(dots)
})
