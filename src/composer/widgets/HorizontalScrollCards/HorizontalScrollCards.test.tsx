/*
 * Renders two brand cards from the same item and checks the ids and the event that the list
 * derives from their positions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { eventBus } from '@/events/eventBus'
import { HorizontalScrollCards } from './HorizontalScrollCards'

it('gives cards test ids and analytics by position, unless they have their own test id', () => {
  jest.useFakeTimers()
  const report = jest.fn()
  eventBus.subscribe('sendAnalyticsEvent', report)
  const item = { image: { url: 'https://pictures.example/tea.png' }, link: 'shop/brands/tea' }
  render(
    <HorizontalScrollCards
      meta={{ layoutName: 'Home', widgetName: 'horizontalscrollcards' }}
      properties={{ type: 'BrandCards', items: [item, { ...item, accessibility: { testID: 'own' } }] }}
    />,
  )
  expect(screen.getByTestId('home-horizontal-scroll-brand-cards')).toBeOnTheScreen()
  expect(screen.getByTestId('own')).toBeOnTheScreen()
  // The first card counts from 0 in its test id but from 1 in its event, hence 'brand-card-0' here
  // and index '1' below.
  fireEvent.press(screen.getByTestId('brand-card-0'))
  // Fake time has to pass before the event is checked, as the press is not expected to report at
  // once.
  act(() => jest.advanceTimersByTime(100))
  expect(report).toHaveBeenCalledWith({
    eventName: 'home_tap_top_brand',
    eventParams: { component: 'horizontalscrollcards', index: '1' },
  })
  jest.useRealTimers()
})
