/*
 * Checks the factor chosen for each startup window, using a fresh copy of the module per case. A
 * phone keeps its factor in landscape, while the tablet goes from 1.2 to 1.4.
 */
import type * as ReactNative from 'react-native'
import type * as Module from './normalizeSize'

it.each([
  ['a small phone', 375, 667, 9],
  ['a small phone in landscape', 667, 375, 9],
  ['a phone', 390, 844, 10],
  ['a phone in landscape', 844, 390, 10],
  ['a tablet', 768, 1024, 12],
  ['a tablet in landscape', 1024, 768, 14],
])('scales sizes for %s', (_, width, height, size) => {
  // The size is read when the module loads.
  jest.isolateModules(() => {
    const { Dimensions } = jest.requireActual<typeof ReactNative>('react-native')
    // The window must be set before the next line, since loading the module fixes the factor.
    Dimensions.set({ window: { width, height, scale: 1, fontScale: 1 } })
    const { normalizeSize } = jest.requireActual<typeof Module>('./normalizeSize')
    expect(normalizeSize(10)).toBe(size)
  })
})
