/** This must wrap every component that uses gestures. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler'
