import { box, path, svg } from './shapes'

/**
 * Each entry gives the widths of a digit's four bars and gaps. The first digit is encoded by which digits of the left
 * half are mirrored.
 */
const widths = ['3211', '2221', '2122', '1411', '1132', '1231', '1114', '1312', '1213', '3112']
const mirrored = [
  '000000',
  '001011',
  '001101',
  '001110',
  '010011',
  '011001',
  '011100',
  '010101',
  '010110',
  '011010',
]

const reversed = (text: string) => [...text].reverse().join('')

/** Draws an EAN-13 barcode that scanners can read from the screen. */
export function barcode(
  code: string,
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
) {
  const [first = 0, ...digits] = [...code].map(Number)
  const half = (from: number) => digits.slice(from, from + 6).map((digit) => widths[digit] ?? '')
  const left = half(0).map((digit, i) => (mirrored[first]?.[i] === '1' ? reversed(digit) : digit))
  const modules = `111${left.join('')}11111${half(6).join('')}111`
  const unit = width / (95 + 14)
  let at = x + 7 * unit
  let bars = ''
  ;[...modules].forEach((module, i) => {
    const step = Number(module) * unit
    if (i % 2 === 0)
      bars += svg`M${at.toFixed(2)} ${y + 5}h${step.toFixed(2)}v${height - 10}h-${step.toFixed(2)}z`
    at += step
  })
  return box(x, y, width, height, '#ffffff', 3) + path(bars, '#1a1f1d')
}
