// Stands in for `expo-secure-store`, the system's keychain, which unit tests do not have.

const texts = new Map<string, string>()

export const getItemAsync = async (key: string): Promise<string | null> => texts.get(key) ?? null
export const setItemAsync = async (key: string, text: string): Promise<void> => void texts.set(key, text)
export const deleteItemAsync = async (key: string): Promise<void> => void texts.delete(key)
