import { act, render, screen } from '@testing-library/react-native'
import { SocialProof } from './SocialProof'
import { bubbleLines } from './socialMessaging'

it.each([
  ['Popular! ${VALUE} people love it', 'Popular! ', '54 people love it'],
  ['${VALUE} sold', '', '54 sold'],
  ['Popular!', 'Popular!', '54'],
  ['Sold ${VALUE} of ${VALUE} today', 'Sold ', '54 of '],
])('puts the figure into "%s"', (text, leadIn, figure) => {
  expect(bubbleLines({ text, value: '54' })).toEqual({ leadIn, figure })
})

it('shows one bubble after the other, whatever the page draws meanwhile', () => {
  jest.useFakeTimers()
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  const sequence = () => <SocialProof bubbles={[{ text: 'First' }, null, { text: 'Second', type: 'new' }]} />
  const { rerender } = render(sequence())
  const shown = () => screen.queryAllByText(/First|Second/).map(({ props }) => String(props.children))
  wait(1000)
  expect(shown()).toEqual(['First'])
  rerender(sequence())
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
