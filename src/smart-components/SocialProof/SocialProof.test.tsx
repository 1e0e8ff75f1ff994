/*
 * Tests how a text is split into lines, how the bubbles take turns, and which design and icon the
 * second variation draws. The two timed tests switch to fake timers at their start and back to
 * real ones in their last step.
 */
import { act, render, screen, within } from '@testing-library/react-native'
import { DecisionKeys } from '@/analytics/decisionKeys'
import { renderApp } from '@/testing/renderApp'
import { LightningIcon } from './LightningIcon'
import { PDPSocialProofBubblesExperiment } from './PDPSocialProofBubblesExperiment'
import { SocialProof } from './SocialProof'
import { SocialProofOutlined } from './SocialProofOutlined'
import { bubbleLines, SocialMessagingBubblesType } from './socialMessaging'

// Only the first two parts of the split are used, so with two markers the words after the second
// one are not in the figure. A text without a marker leaves the bare value on the second line.
it.each([
  ['Popular! ${VALUE} people love it', 'Popular! ', '54 people love it'],
  ['${VALUE} sold', '', '54 sold'],
  ['Popular!', 'Popular!', '54'],
  ['Sold ${VALUE} of ${VALUE} today', 'Sold ', '54 of '],
])('puts the figure into "%s"', (text, leadIn, figure) => {
  expect(bubbleLines({ text, value: '54' })).toEqual({ leadIn, figure })
})

it('shows one bubble after the other, even if the page renders again meanwhile', () => {
  jest.useFakeTimers()
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  const sequence = () => <SocialProof bubbles={[{ text: 'First' }, null, { text: 'Second', type: 'new' }]} />
  const { rerender } = render(sequence())
  const shown = () => screen.queryAllByText(/First|Second/).map(({ props }) => String(props.children))
  wait(1000)
  expect(shown()).toEqual(['First'])
  // Passes a new but equal array just after the first bubble appears; the waits below only add up
  // if this does not restart the timing.
  rerender(sequence())
  // 1000 + 6500 reaches 7500, when the first bubble is due to go, and 300 ms more pass before none
  // is expected. Another 700 make 8500, when the second is due.
  wait(6500)
  wait(300)
  expect(shown()).toEqual([])
  wait(700)
  expect(shown()).toEqual(['Second'])
  wait(60_000)
  wait(300)
  expect(shown()).toEqual([])
  jest.useRealTimers()
})

it('draws the outlined bubbles, with the icon of their type, in the second variation', async () => {
  jest.useFakeTimers()
  const flag = DecisionKeys.PDP_SOCIAL_PROOF_2
  const bubble = {
    type: SocialMessagingBubblesType.GOING_QUICKLY,
    text: 'Going fast! ${VALUE} sold',
    value: '54',
  }
  renderApp(<PDPSocialProofBubblesExperiment bubbles={[bubble]} />, {
    flags: { [flag]: `${flag}__variation2` },
  })
  // Lets pending promises and zero-delay timers run before the 1000 ms up to the first bubble are
  // counted.
  await act(() => jest.advanceTimersByTimeAsync(0))
  await act(() => jest.advanceTimersByTimeAsync(1000))
  const outlined = within(screen.UNSAFE_getByType(SocialProofOutlined))
  // The lead-in is "Going fast! " with a trailing space, which `getByText` trims by default before
  // it compares.
  expect(outlined.getByText('Going fast!')).toBeOnTheScreen()
  expect(outlined.getByText('54 sold')).toBeOnTheScreen()
  expect(outlined.UNSAFE_queryByType(LightningIcon)).not.toBeNull()
  jest.useRealTimers()
})
