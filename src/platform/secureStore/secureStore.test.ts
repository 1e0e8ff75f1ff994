import { secureStore } from '.'

jest.mock('expo-secure-store', () => {
  const texts = new Map([['token', 'of the owner before']])
  return {
    getItemAsync: async (key: string) => texts.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void texts.set(key, text),
    deleteItemAsync: async (key: string) => void texts.delete(key),
  }
})

it('ignores values that an earlier installation has left on the phone', async () => {
  expect(await secureStore.get('token')).toBeNull()
  await secureStore.set('token', 'mine')
  expect(await secureStore.get('token')).toBe('mine')
})
