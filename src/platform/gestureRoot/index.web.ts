/** Gestures need no root view in a browser, and loading the library for one would delay every start. */
export { View as GestureRoot } from 'react-native'
