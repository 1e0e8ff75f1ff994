/*
 * Presses both quantity buttons once and checks which numbers are reported, at the limits, between
 * them and above the highest.
 */
import { screen, userEvent } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { getMaxQty } from '@/utils/buildConfiguration'
import { BasketActionSheet } from './BasketActionSheet'

// A press that is refused reports nothing, so the lists at the limits have one entry.
it.each([
  ['the lowest', 1, [2]],
  ['one between', 5, [6, 4]],
  ['the highest', getMaxQty(), [getMaxQty() - 1]],
  ['one from the website, above the highest', getMaxQty() + 2, [getMaxQty() + 1]],
])('steps the quantity within its limits: %s', async (_, quantity, steps) => {
  // The `quantity` prop does not change between the presses, so both steps start from it: 5 gives
  // 6 and then 4.
  const chosen: number[] = []
  renderApp(<BasketActionSheet quantity={quantity} updateQuantity={(next) => chosen.push(next)} />)
  await userEvent.press(screen.getByLabelText('Increase quantity'))
  await userEvent.press(screen.getByLabelText('Decrease quantity'))
  expect(chosen).toEqual(steps)
})
