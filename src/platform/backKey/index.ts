import { BackHandler } from 'react-native'

/** Makes Android's back key or back gesture call only `onPress`, until the returned function is called. */
export function holdBackKey(onPress?: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress?.()
    return true
  })
  return () => subscription.remove()
}
