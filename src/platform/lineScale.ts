import { useSyncExternalStore } from 'react'
import { Dimensions } from 'react-native'
import { device } from './device'

/** From version 14 on, Android hardly enlarges what is large already. */
const growsFreely = () => device.os === 'android' && Number.parseInt(device.systemVersion) < 14

const listen = (onChange: () => void) => {
  const subscription = growsFreely() ? Dimensions.addEventListener('change', onChange) : undefined
  return () => subscription?.remove()
}

/**
 * Returns how much taller the system makes the lines of a text whose letters may not grow as much. Only older versions of
 * Android do so: they limit the letters alone.
 */
export const useLineScale = (): number =>
  useSyncExternalStore(listen, () => (growsFreely() ? Dimensions.get('window').fontScale : 1))
