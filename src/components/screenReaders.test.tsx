/*
 * Checks what the shared components tell a screen reader: labels and values, which views it stops
 * at, what is announced and where its focus can stay. No real screen reader runs. The tests set
 * the platform, the context or the answers of `AccessibilityInfo`, then look at the props of the
 * rendered views or at the calls that a spy has recorded.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native'
import { AccessibilityInfo, Platform } from 'react-native'
import { systemLinks } from '@/platform/systemLinks'
import { renderApp } from '@/testing/renderApp'
import { ScreenReaderContext } from '@/utils/screenReader'
import { Button } from './Button/Button'
import { HtmlContent } from './Html/HtmlContent'
import { Image } from './Image/Image'
import { InAppNotification } from './InAppNotification/InAppNotification'
import { MultilineTextLink } from './MultilineTextLink/MultilineTextLink'
import { NumberChooser } from './NumberChooser/NumberChooser'
import { ScrollView } from './ScrollView/ScrollView'
import { Text } from './Text/Text'

it('reads what a button shows after a label that leaves it out', () => {
  render(
    <>
      <Button text="Checkout (£5)" accessibilityLabel="Tap to checkout" />
      <Button text="Try again" accessibilityLabel="Tap to try again" />
    </>,
  )
  const [checkout, retry] = screen.getAllByRole('button')
  // "(£5)" is missing from the label, so the price would go unheard if the value did not carry the
  // button's text.
  expect(checkout).toHaveAccessibilityValue({ text: 'Checkout (£5)' })
  expect(retry).toHaveProp('accessibilityValue', undefined)
})

it.each([
  ['ios', 'View', true],
  // On a tile, TalkBack would stop at an accessible view, and leave it out of the tile.
  ['android', 'Text', false],
] as const)('reads a text that its label leaves out on %s, where that is essential', (os, type, isStop) => {
  jest.replaceProperty(Platform, 'OS', os)
  render(
    <Text isReadWhole accessibilityLabel="Joining benefit">
      300 points
    </Text>,
  )
  // The label comes first, then the shown text, joined by a full stop into one phrase.
  const found = screen.getByLabelText('Joining benefit. 300 points')
  // `Boolean` lets an `accessible` prop that is not set count as false.
  expect([found.type, Boolean(found.props.accessible)]).toEqual([type, isStop])
})

it('stops only at pictures that have a label', () => {
  render(
    <>
      <Image source={{ uri: 'a' }} imageTestID="plain" />
      <Image source={{ uri: 'b' }} imageTestID="labelled" accessibilityLabel="Tea" />
    </>,
  )
  // Here false has to be set explicitly: undefined would not equal it.
  expect(['plain', 'labelled'].map((id) => screen.getByTestId(id).props.accessible)).toEqual([false, true])
})

it('announces a quantity on an iPhone once it changes', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReset()
  const chooser = (value: number) => (
    <NumberChooser
      value={value}
      valueAccessibilityLabel={`Quantity ${value}`}
      onIncrease={jest.fn()}
      onDecrease={jest.fn()}
    />
  )
  const { rerender } = render(chooser(1))
  // The first render must stay silent, because nothing has changed yet.
  expect(say).not.toHaveBeenCalled()
  rerender(chooser(2))
  // Going back to 1 has to be announced too, so each value is compared with the one before it, not
  // with the first.
  rerender(chooser(1))
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Quantity 2', 'Quantity 1'])
})

it('opens no window of its own for a notice while VoiceOver is on, as that would take its focus', async () => {
  const isOn = jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(false)
  // Returns how many windows the notice opened. Each call mounts a new notice and removes it
  // again, so the second one starts afresh with the changed answer.
  const show = async () => {
    const { unmount } = render(<InAppNotification notification="Added" />)
    // The answer about the screen reader is a promise, so it has to settle before the windows are
    // counted.
    await act(async () => undefined)
    const windows = screen.UNSAFE_queryAllByType('RNSFullWindowOverlay' as never).length
    // The notice itself must appear either way; only its window depends on VoiceOver.
    expect(screen.getByText('Added')).toBeOnTheScreen()
    unmount()
    return windows
  }
  expect(await show()).toBe(1)
  isOn.mockResolvedValue(true)
  expect(await show()).toBe(0)
})

it.each([
  [
    'a paragraph',
    <MultilineTextLink key="1" text="Real." link="Read on" onPress={() => systemLinks.open('/x')} />,
  ],
  ['a formatted text', <HtmlContent key="2" html="<p><a href='/x'>Read on</a></p>" ignoreTags={[]} />],
])('makes %s that is one link a view, whose place VoiceOver always knows', async (_, link) => {
  // Both kinds of link open through `systemLinks`, so one spy covers them, and no link is really
  // opened.
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined)
  renderApp(link)
  // The pattern matches part of the name, as the view may also read out the text around the link.
  const found = screen.getByRole('link', { name: /Read on/ })
  expect(found.type).toBe('View')
  await userEvent.press(found)
  // Exactly one call shows that a press is not handled by both the view and a link inside it.
  expect(open).toHaveBeenCalledTimes(1)
})

// VoiceOver takes the page to end at the last view that is attached.
it.each([
  [true, false],
  [false, true],
])('detaches what is out of view only without a screen reader (%s)', (isScreenReaderEnabled, isDetached) => {
  render(
    <ScreenReaderContext value={{ isScreenReaderEnabled }}>
      <ScrollView scrollViewTestId="page">
        <Text>Advice</Text>
      </ScrollView>
    </ScreenReaderContext>,
  )
  expect(screen.getByTestId('page')).toHaveProp('removeClippedSubviews', isDetached)
})
