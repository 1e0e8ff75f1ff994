/*
 * Checks when the group switches from side by side to stacked, by faking how a label was split
 * into lines.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, type ViewProps } from 'react-native'
import { Button } from '../Button/Button'
import { ButtonGroup } from './ButtonGroup'

// A break after a space or a hyphen leaves the words whole, while `Verwijder` + `en` splits one.
it.each([
  { lines: ['Keep my ', 'region'], isStacked: false },
  { lines: ['Club-', 'kaart'], isStacked: false },
  { lines: ['Verwijder', 'en'], isStacked: true },
])(
  'stacks the buttons only if a word in a label is broken: $lines, $isStacked',
  async ({ lines, isStacked }) => {
    await render(
      <ButtonGroup>
        <Button text={lines.join('')} />
        <Button text="OK" />
      </ButtonGroup>,
    )
    // The test does no real text layout, so the lines are reported by hand.
    await fireEvent(screen.getByText(lines.join('')), 'textLayout', {
      nativeEvent: { lines: lines.map((text) => ({ text })) },
    })
    const { children } = screen.toJSON() as { children: { props: ViewProps }[] }
    // Later styles win when flattened, so a stacked slot yields `100%` instead of 0.
    const shares = children.map(({ props }) => StyleSheet.flatten(props.style)?.flexBasis)
    expect(shares).toEqual(isStacked ? ['100%', '100%'] : [0, 0])
  },
)
