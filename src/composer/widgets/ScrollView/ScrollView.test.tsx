import { fireEvent, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { renderApp } from '@/testing/renderApp'
import { ScrollView } from './ScrollView'

const ITEM = 700

it('draws a long page as far as the shopper comes, and never stops short of the screen', () => {
  renderApp(
    <ScrollView>
      {Array.from({ length: 30 }, (_, i) => (
        <View key={i} testID="item" />
      ))}
    </ScrollView>,
  )
  const page = screen.getByTestId('scroll-view')
  const drawn = () => screen.getAllByTestId('item').length
  const settle = (height: number) => {
    for (let before = 0; before < drawn();) {
      before = drawn()
      fireEvent(page, 'contentSizeChange', 390, before * height)
    }
    return drawn()
  }

  const atFirst = settle(ITEM)
  expect(atFirst).toBeLessThan(10)
  fireEvent.scroll(page, { nativeEvent: { contentOffset: { y: 5 * ITEM } } })
  expect(settle(ITEM)).toBe(atFirst + 5)
  // What was there has turned out to be empty.
  expect(settle(0)).toBe(30)
})
