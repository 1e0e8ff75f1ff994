/** Stands around everything that follows a finger. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler'
