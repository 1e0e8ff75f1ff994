import Animated from 'react-native-reanimated'

/** A view whose opacity changes gradually. */
export const FadingView = Animated.View
export const fade = { transitionProperty: 'opacity', transitionDuration: 200 } as const
