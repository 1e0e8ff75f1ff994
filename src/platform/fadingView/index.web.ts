import { View } from 'react-native'

/** The page's own transitions do it. Lists of products have hundreds of pictures, and an animated view costs far more. */
export const FadingView = View
export const fade = { transitionProperty: 'opacity', transitionDuration: '200ms' }
