/** Gestures need no root in a browser. To load the library for it would delay each start. */
export { View as GestureRoot } from 'react-native'
