import { BackHandler, ToastAndroid } from 'react-native'

/** Makes Android's back key or back gesture call only `onPress`, until the returned function is called. */
export function holdBackKey(onPress?: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress?.()
    return true
  })
  return () => subscription.remove()
}

/** For how many milliseconds Android shows a long toast. */
const TOAST = 3500

/** Makes Android's back key or back gesture only show `hint`, and go back if it is repeated while that is shown. */
export function askBackKeyTwice(hint: string): () => void {
  let shownUntil = 0
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (Date.now() < shownUntil) return false
    shownUntil = Date.now() + TOAST
    ToastAndroid.show(hint, ToastAndroid.LONG)
    return true
  })
  return () => subscription.remove()
}
