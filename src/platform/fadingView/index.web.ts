import { View } from 'react-native'

/**
 * The browser fades with CSS transitions. Product lists have hundreds of pictures, and animated views cost far more.
 */
export const FadingView = View
export const fade = { transitionProperty: 'opacity', transitionDuration: '200ms' }
