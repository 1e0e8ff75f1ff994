import { BackHandler } from 'react-native'

/** Android's back key, or the gesture in its place, only calls `onPress` until the returned function is called. */
export function holdBackKey(onPress?: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress?.()
    return true
  })
  return () => subscription.remove()
}
