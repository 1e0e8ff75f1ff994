import AsyncStorage from '@react-native-async-storage/async-storage'

/** The asynchronous store of texts. A failure of the store rejects. */
export const get = (key: string): Promise<string | null> => AsyncStorage.getItem(key)
export const save = (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value)
export const remove = (key: string): Promise<void> => AsyncStorage.removeItem(key)
