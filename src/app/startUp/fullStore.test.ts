import { defaultLocales } from '@/regional/locales'
import { getUniqueId } from '@/utils/device'
import { logSink } from '@/utils/logSink'
import { startLocales } from './firstLocales'

jest.mock('@/platform/syncStore', () => ({
  syncStore: () => ({
    getString: () => undefined,
    getBoolean: () => undefined,
    contains: () => false,
    remove: () => false,
    set() {
      throw new Error('The store is full')
    },
  }),
}))

it('starts for the first time although nothing can be stored', async () => {
  jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  expect(getUniqueId()).toMatch(/./)
  expect(getUniqueId()).toBe(getUniqueId())
  expect(await startLocales()).toEqual(defaultLocales)
})
