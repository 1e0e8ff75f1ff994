import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Platform, ScrollView, View } from 'react-native'
import { PagingScroller } from '.'

it('leaves no empty page on Android when the last pages go', () => {
  jest.useFakeTimers()
  jest.replaceProperty(Platform, 'OS', 'android')
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo')
  render(
    <PagingScroller testID="pages">
      <View />
    </PagingScroller>,
  )
  const resize = (width: number) => {
    fireEvent(screen.getByTestId('pages'), 'contentSizeChange', width, 100)
    act(() => jest.advanceTimersByTime(100))
  }
  resize(300)
  fireEvent(screen.getByTestId('pages'), 'momentumScrollEnd', { nativeEvent: { contentOffset: { x: 200 } } })
  resize(400)
  expect(scrollTo).not.toHaveBeenCalled()
  resize(100)
  // Android moves any scroll beyond the end to the end.
  expect(scrollTo).toHaveBeenCalledWith({ x: 200, animated: false })
})
