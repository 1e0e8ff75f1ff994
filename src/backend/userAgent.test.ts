/*
 * Checks that the user agent keeps to printable ASCII: the model loses two characters but both its
 * spaces stay.
 */
import { device } from '@/platform/device'
import { getUserAgentForComposer } from './userAgent'

it('names the model without the letters that a header cannot hold', () => {
  jest.replaceProperty(device, 'model', 'Nova® 小 A5')
  expect(getUserAgentForComposer(false)).toMatch(/^FERNAPP\/[\d.]+ \(iPhone\) \(Nova {2}A5; [ -~]+\) Native$/)
})
