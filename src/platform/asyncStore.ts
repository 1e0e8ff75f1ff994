import AsyncStorage from '@react-native-async-storage/async-storage'

/** These functions wrap the asynchronous storage of strings. They reject when the storage fails. */
export const get = (key: string): Promise<string | null> => AsyncStorage.getItem(key)
export const save = (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value)
export const remove = (key: string): Promise<void> => AsyncStorage.removeItem(key)
