import { Spacing } from '@/theme/sizes'
import { barcodeInFrame } from './barcodeInFrame'

/**
 * On this phone the video is cropped at the sides. The scan window spans 103.6 to 376.4 across and 189.2 to 367.3 down.
 */
const phone = {
  width: 375,
  height: 812,
  frame: { width: 640, height: 480 },
  maskDimensions: { x: 0, y: 240, width: 375, height: 226 },
}
/** This tablet was held upright and then rotated. Its camera frame matches its screen. */
const turned = {
  width: 1024,
  height: 768,
  frame: { width: 1024, height: 768 },
  maskDimensions: { x: 0, y: 238, width: 1024, height: 225 },
}

type Box = [left: number, right: number, top: number, bottom: number]
const cornersOf = ([left, right, top, bottom]: Box) => [
  { x: left, y: top },
  { x: right, y: top },
  { x: right, y: bottom },
  { x: left, y: bottom },
]

// The numbers are those of a phone whose spacing is a tenth smaller than that of the tests.
beforeAll(() => void jest.replaceProperty(Spacing as { L: number }, 'L', 28.8))

it.each<[string, typeof phone, Box, boolean]>([
  ['within', phone, [120, 360, 200, 350], true],
  ['over the left side', phone, [100, 360, 200, 350], false],
  ['over the right side', phone, [120, 380, 200, 350], false],
  ['over the top', phone, [120, 360, 185, 350], false],
  ['over the bottom', phone, [120, 360, 200, 370], false],
  [
    'before the mask is laid out',
    { ...phone, maskDimensions: { x: 0, y: 0, width: 0, height: 0 } },
    [120, 360, 200, 350],
    false,
  ],
  ['within, on a tablet that was turned sideways', turned, [20, 1000, 240, 460], true],
  ['over the bottom, on a tablet that was turned sideways', turned, [20, 1000, 240, 470], false],
])('knows whether a barcode is inside the scan window: %s', (_, scene, box, isIn) => {
  const read = (corners: ReturnType<typeof cornersOf>) =>
    barcodeInFrame({ ...scene, barcode: { value: '1', corners } })
  expect(read(cornersOf(box))).toBe(isIn)
  // The code may be held upside down, and iPhones report the corners in any order.
  expect(read(cornersOf(box).reverse())).toBe(isIn)
})

it('counts a barcode without corners as outside the scan window', () => {
  expect(barcodeInFrame({ ...phone, barcode: { value: '1', corners: [] } })).toBe(false)
})
