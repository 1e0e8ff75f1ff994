/*
 * Checks how wide a barcode is drawn and that the encoder returns an empty string for a character
 * it cannot hold.
 */
import { render, screen, waitFor } from '@testing-library/react-native'
import { Barcode } from './Barcode'
import { code128 } from './code128'

// At 2 per module, 68 modules make 136. The longer text would exceed the maximum and is held at
// 300.
it.each([
  // Start, three pairs of digits, check and stop are 68 modules.
  ['123456', 136],
  ['a-code-as-long-as-this-one', 300],
])('draws the barcode of "%s" with a width of %d', async (value, width) => {
  render(<Barcode value={value} />)
  const barcode = screen.getByTestId('barcode', { includeHiddenElements: true })
  // The encoder is imported on demand, so the width is still 0 on the first render.
  await waitFor(() => expect(barcode).toHaveStyle({ width }))
})

it('draws no barcode for characters that the till cannot read', () => {
  expect(code128('✿')).toBe('')
})
