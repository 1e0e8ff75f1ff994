import { encode } from 'uqr'

/** Returns the dark modules of a QR code in a square of `size`, with the light border that scanners need. */
export function qrModules(text: string) {
  const { data, size } = encode(text, { ecc: 'M', border: 2 })
  const path = data.flatMap((row, y) =>
    Array.from(
      row.map(Number).join('').matchAll(/1+/g),
      ({ index, 0: run }) => `M${index} ${y}h${run.length}v1h-${run.length}z`,
    ),
  )
  return { size, path: path.join('') }
}
