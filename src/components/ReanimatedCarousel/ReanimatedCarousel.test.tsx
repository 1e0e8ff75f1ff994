/*
 * Checks automatic scrolling under fake timers by recording the calls to `scrollTo` and turning
 * their offsets into page numbers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { ScrollView } from 'react-native'
import { windowSize } from '@/platform/size'
import { renderApp } from '@/testing/renderApp'
import { Text } from '../Text/Text'
import { ReanimatedCarousel } from './ReanimatedCarousel'

it('changes slides by itself, from the last to the first too, until the shopper drags it', () => {
  jest.useFakeTimers()
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo')
  const shown = () => scrollTo.mock.calls.map(([to]) => (to as { x: number }).x / windowSize().width)
  renderApp(
    <ReanimatedCarousel length={3} autoAnimationBehavior="autoScroll">
      {() => ['a', 'b', 'c'].map((slide) => <Text key={slide}>{slide}</Text>)}
    </ReanimatedCarousel>,
  )
  // Each step needs its own `act`, because the effect that starts the next timer runs only after
  // the new index has rendered.
  for (let i = 0; i < 4; i++) act(() => jest.advanceTimersByTime(3100))
  expect(shown()).toEqual([1, 2, 0, 1])

  fireEvent(screen.getByTestId('reanimated-carousel'), 'scrollBeginDrag')
  act(() => jest.advanceTimersByTime(10000))
  // The count stays at four, although 10000 ms would have covered three more intervals.
  expect(shown()).toHaveLength(4)
})
