/*
 * Holds the static styles that the carousel and its dots share. The dots are positioned
 * absolutely, so they lie over the slides and add no height.
 */
import { StyleSheet } from 'react-native'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'

/**
 * Carousel overrides the track's flexGrow with 0, because it sets the height itself.
 */
export const CarouselStyleSheet = StyleSheet.create({
  slide: { overflow: 'hidden', justifyContent: 'center' },
  bulletContainer: {
    position: 'absolute',
    bottom: Spacing.S,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
  },
  bullet: { marginHorizontal: Spacing.XS, color: Colours.MEDIUM_GREY },
  bulletActive: { color: Colours.BRAND_PRIMARY },
  sliderTrack: { flexGrow: 1, backgroundColor: Colours.LIGHT },
  image: { width: '100%', height: '100%' },
})
