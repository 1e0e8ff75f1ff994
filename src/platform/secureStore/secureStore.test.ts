import * as keychain from 'expo-secure-store'
import { device } from '../device'
import { secureStore } from '.'

jest.mock('expo-secure-store', () => {
  const texts = new Map([['token', 'of the owner before']])
  return {
    getItemAsync: jest.fn(async (key: string) => texts.get(key) ?? null),
    setItemAsync: async (key: string, text: string) => void texts.set(key, text),
    deleteItemAsync: async (key: string) => void texts.delete(key),
  }
})

it('ignores values that an earlier installation has left on the phone', async () => {
  expect(await secureStore.get('token')).toBeNull()
  await secureStore.set('token', 'mine')
  expect(await secureStore.get('token')).toBe('mine')
})

it('gives up a value that Android cannot read for hours', async () => {
  jest.replaceProperty(device, 'os', 'android')
  await secureStore.set('token', 'mine')
  const now = Date.now()
  const readAfter = (minutes: number, isBroken = true) => {
    jest.spyOn(Date, 'now').mockReturnValue(now + minutes * 60_000)
    if (isBroken)
      jest.mocked(keychain.getItemAsync).mockRejectedValueOnce(new Error('Could not decrypt the value'))
    return secureStore.get('token').catch(() => 'unknown')
  }
  expect(await readAfter(0)).toBe('unknown')
  expect(await readAfter(70, false)).toBe('mine')
  expect(await readAfter(80)).toBe('unknown')
  expect(await readAfter(130)).toBe('unknown')
  expect(await readAfter(145)).toBe('unknown')
  expect(await readAfter(150)).toBeNull()
  expect(await readAfter(151, false)).toBeNull()
})
