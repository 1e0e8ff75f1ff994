import type { Detection, Size } from '@/platform/barcodeCamera/types'
import { Spacing } from '@/theme/sizes'

/** Position and size of the row that holds the scan window, in points of the screen. */
export type MaskLayout = Size & { x: number; y: number }

type Scene = Size & { barcode: Detection; frame: Size; maskDimensions: MaskLayout }

/**
 * Returns whether a code lies entirely within the scan window. `width` and `height` are the screen's. The camera frame
 * has the screen's orientation and height, and any extra width is cropped equally on both sides.
 */
export function barcodeInFrame({ barcode, frame, maskDimensions, width, height }: Scene): boolean {
  if (barcode.corners.length !== 4) return false
  const short = Math.min(frame.width, frame.height)
  const long = Math.max(frame.width, frame.height)
  const [across, down] = width > height ? [long, short] : [short, long]
  const scale = down / height
  const hidden = Math.abs(width * scale - across) / 2
  const margin = (Spacing.L / 2) * scale + hidden

  const xs = barcode.corners.map(({ x }) => x)
  const ys = barcode.corners.map(({ y }) => y)
  return (
    Math.min(...xs) > margin &&
    Math.max(...xs) < across - margin &&
    Math.min(...ys) > maskDimensions.y * scale &&
    Math.max(...ys) < (maskDimensions.y + maskDimensions.height) * scale
  )
}
