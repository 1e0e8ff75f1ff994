/*
 * Tests how many of its children a scroll view renders as the page grows, scrolls, is fetched
 * again or is covered. The test renderer measures nothing, so the tests fire the size, scroll and
 * layout events themselves, with heights of their choice. `drawn` then counts the items that are
 * present.
 */
import { NavigationContext } from '@react-navigation/native'
import { fireEvent, screen } from '@testing-library/react-native'
import type { ContextType } from 'react'
import { View } from 'react-native'
import { renderApp } from '@/testing/renderApp'
import { ScrollView } from './ScrollView'

/**
 * The height that each item is taken to have, so 3 items make a content height of 2100.
 */
const ITEM = 700

const pageOf = (length: number) => (
  <ScrollView>
    {Array.from({ length }, (_, i) => (
      <View key={i} testID="item" />
    ))}
  </ScrollView>
)
const drawn = () => screen.getAllByTestId('item').length

it('renders a long page as far as it is scrolled, and always fills the screen', () => {
  renderApp(pageOf(30))
  const page = screen.getByTestId('scroll-view')
  // Reports the height of the items drawn so far, which may cause more to be drawn, and repeats
  // this until a report adds none. `before` is read ahead of the event, so the loop ends when the
  // count has not moved.
  const settle = (height: number) => {
    for (let before = 0; before < drawn();) {
      before = drawn()
      fireEvent(page, 'contentSizeChange', 390, before * height)
    }
    return drawn()
  }

  const atFirst = settle(ITEM)
  expect(atFirst).toBeLessThan(10)
  // Scrolling down by the height of 5 items must bring in exactly 5 more.
  fireEvent.scroll(page, { nativeEvent: { contentOffset: { y: 5 * ITEM } } })
  expect(settle(ITEM)).toBe(atFirst + 5)
  // The widgets rendered so far have turned out to be empty.
  expect(settle(0)).toBe(30)
})

it('shows the widgets that are added to a short page when it is fetched again', () => {
  const { rerender } = renderApp(pageOf(4))
  const placed = new Set<unknown>()
  // Fires `onLayout` for new views only: nothing else moves on a page that fits the screen.
  const place = () => {
    const views = screen.getByTestId('scroll-view').findAll(({ props }) => Boolean(props.onLayout))
    const fresh = views.filter((view) => !placed.has(view))
    for (const view of fresh) {
      placed.add(view)
      fireEvent(view, 'layout', { nativeEvent: { layout: { y: 100, height: 0 } } })
    }
    // Laying out one view may cause others to be rendered, so this repeats until a pass finds no
    // new view.
    if (fresh.length) place()
  }
  place()
  rerender(pageOf(8))
  place()
  expect(drawn()).toBe(8)
})

it('renders no further widgets while another screen covers the page', () => {
  // Stands for a screen without focus. `addListener` must return a function, because subscribers
  // call it to unsubscribe.
  const covered = { isFocused: () => false, addListener: () => () => undefined }
  renderApp(
    <NavigationContext value={covered as unknown as ContextType<typeof NavigationContext>}>
      {pageOf(30)}
    </NavigationContext>,
  )
  const before = drawn()
  // The browser takes a covered page out of the layout, so its size becomes 0.
  fireEvent(screen.getByTestId('scroll-view'), 'contentSizeChange', 0, 0)
  // On an open page, a height of 0 looks like unfilled space and brings in the remaining items, as
  // the first test shows. A covered page must ignore it.
  expect(drawn()).toBe(before)
})
