/*
 * Renders the carousel through the CarouselCards widget, and one dot on its own, to check what is
 * drawn, announced and tracked. Four of the tests mount the widget with `show`, passing either
 * malformed cards or the shared `cards` list. They then read the props of the mocked or rendered
 * scroll view, so they depend on its test ids and on the offsets that the carousel computes.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Dimensions, ScrollView } from 'react-native'
import { makeMutable } from 'react-native-reanimated'
import { eventBus } from '@/events/eventBus'
import { CarouselCards } from '@/composer/widgets/CarouselCards/CarouselCards'
import { windowSize } from '@/platform/size'
import { CarouselControlsIndicator } from './CarouselControls/CarouselControlsIndicator'

type Cards = NonNullable<ComponentProps<typeof CarouselCards>['properties']>['cards']

/**
 * Takes unknown, so that a test can pass cards of a wrong type, such as a string.
 */
const show = (cards: unknown) =>
  render(
    <CarouselCards
      meta={{ layoutName: 'Home', widgetName: 'carouselcards' }}
      properties={{ title: 'Offers', cards: cards as Cards }}
    />,
  )
/**
 * The null is dropped before positions are counted, so these three entries make two slides and the
 * last one is "2 of 2".
 */
const cards = [
  { title: 'One', link: 'a' },
  null,
  { title: 'Two', link: 'b', accessibility: { hint: 'Opens b' } },
]

afterEach(() => jest.useRealTimers())

it.each([[undefined], ['cards'], [[]], [[null]]])(
  'shows nothing, not even its title, when its cards are %p',
  (none) => {
    expect(show(none).toJSON()).toBeNull()
  },
)

it('fills the width with a single slide, which needs no dots', () => {
  // One card and the null, which leaves a single slide.
  show(cards.slice(0, 2))
  expect(screen.getByTestId('reanimated-carousel-item')).toHaveStyle({ width: windowSize().width - 20 })
  expect(screen.getByTestId('reanimated-carousel')).toHaveProp('scrollEnabled', false)
  expect(screen.queryByTestId('carousel-controls-container')).not.toBeOnTheScreen()
})

it('stays on its slide when the phone is rotated', async () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo')
  const before = Dimensions.get('window')
  show(cards)
  // Reads the prop again at each call, because a new window width gives new offsets.
  const placeOfSecond = () =>
    (screen.getByTestId('reanimated-carousel').props as { snapToOffsets: number[] }).snapToOffsets[1]
  const nativeEvent = { contentOffset: { x: placeOfSecond() } }
  // Tells the carousel that it came to rest on its second slide, or it would have only the first
  // to return to.
  fireEvent(screen.getByTestId('reanimated-carousel'), 'momentumScrollEnd', { nativeEvent })
  act(() => Dimensions.set({ window: { ...before, width: 844, height: 390 } }))
  // Proves that the rotation moved the slide. Otherwise the next check could pass with the old
  // offset.
  expect(placeOfSecond()).not.toBe(nativeEvent.contentOffset.x)
  await waitFor(() => expect(scrollTo).toHaveBeenLastCalledWith({ x: placeOfSecond(), animated: false }))
  // Other tests share these dimensions.
  act(() => Dimensions.set({ window: before }))
})

it('reads out the position of each slide, and tracks it with a press', () => {
  jest.useFakeTimers()
  const report = jest.fn()
  eventBus.subscribe('sendAnalyticsEvent', report)
  show(cards)
  expect(screen.getAllByTestId('carousel-controls-indicator')).toHaveLength(2)
  const second = screen.getByTestId('carousel-card-1')
  expect(second).toHaveProp('accessibilityHint', 'Opens b, which is 2 of 2 items in list.')
  fireEvent.press(second)
  act(() => jest.advanceTimersByTime(100))
  expect(report).toHaveBeenCalledWith({
    eventName: 'home_tap_carousel_banner',
    eventParams: { component: 'carouselcards', link: 'b', index: '2' },
  })
})

it('gives a dot a valid colour when the carousel stops slightly beside a slide', () => {
  // Android reports the offset less precisely than the width, here of a screen with 1220 pixels at 3.25 to a point.
  const width = 1220 / 3.25
  // Single precision changes the width by less than one part in ten million, so the distance to
  // slide 1 is tiny but need not be zero. Rounded to thousandths it becomes 0, which gives the
  // pure active colour.
  render(<CarouselControlsIndicator index={1} relativePosition={makeMutable(Math.fround(width) / width)} />)
  expect(screen.getByTestId('carousel-controls-indicator')).toHaveStyle({
    backgroundColor: 'rgba(0, 89, 76, 1)',
  })
})
