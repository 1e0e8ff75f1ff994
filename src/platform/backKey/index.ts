import { BackHandler } from 'react-native'

/** Android's back key, or the gesture in its place, does nothing until the returned function is called. */
export function holdBackKey(): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => true)
  return () => subscription.remove()
}
