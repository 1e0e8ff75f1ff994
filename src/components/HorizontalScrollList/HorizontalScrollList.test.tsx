/*
 * Checks where the row scrolls when it opens. Tests have no real layout, so the sizes are sent as
 * events.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ScrollView, View } from 'react-native'
import { HorizontalScrollList } from './HorizontalScrollList'

/**
 * Ten items of 100 make 1000 of content in a row of 300.
 */
const ROW = 300
const ITEM = 100

// Item 5 has its middle at 550, and 550 - 150 is 400. Item 9 would give 800, but the end is at
// 1000 - 300 = 700. Item 1 ends at 200, already in sight.
it.each([
  ['stays at the start for an item in sight', 1, undefined],
  ['puts an item further on into the middle', 5, 400],
  ['does not scroll past the end', 9, 700],
  ['stays at the start without a choice', -1, undefined],
])('%s', (_, opensAt, x) => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear()
  render(
    <HorizontalScrollList opensAt={opensAt}>
      {Array.from({ length: 10 }, (_item, i) => (
        <View key={i} />
      ))}
    </HorizontalScrollList>,
  )
  const layOut = () => {
    const item = screen.getAllByTestId('horizontal-scroll-list-item')[opensAt]
    const list = screen.getByTestId('horizontal-scroll-list')
    // With -1 there is no such item, so no item size is sent.
    if (item) fireEvent(item, 'layout', { nativeEvent: { layout: { x: opensAt * ITEM, width: ITEM } } })
    fireEvent(list, 'contentSizeChange', 10 * ITEM, 50)
    fireEvent(list, 'layout', { nativeEvent: { layout: { width: ROW } } })
  }
  layOut()
  // Afterwards the row stays where the shopper has put it.
  layOut()
  expect(scrollTo.mock.calls).toEqual(x === undefined ? [] : [[{ x, animated: false }]])
})
