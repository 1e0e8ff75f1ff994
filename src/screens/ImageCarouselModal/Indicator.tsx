/*
 * Draws a row of dots, one for each slide, and colours the one that stands for the current slide.
 * It keeps no state of its own, so the dots move on only when the parent renders it with another
 * index.
 */
import { View } from 'react-native'
import { CarouselStyleSheet } from '@/components/Carousel/carouselStyles'
import { Text } from '@/components/Text/Text'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

type IndicatorProps = { numberOfSlides: number; selectedImage: number }

const sheet = createStyles({
  // Above the pictures, which take the gestures there too.
  row: { bottom: Spacing.XL, zIndex: 1, pointerEvents: 'none' },
  selected: { color: Colours.INTERACTIVE },
})

/** A dot for each picture. */
export function Indicator({ numberOfSlides, selectedImage }: IndicatorProps) {
  const styles = useStyles(sheet)
  // The row is hidden from screen readers, so tests find the dots only if they include hidden
  // elements.
  return (
    <View
      testID="carousel-indicator-container"
      aria-hidden
      style={[CarouselStyleSheet.bulletContainer, styles.row]}
    >
      {Array.from({ length: numberOfSlides }, (_, i) => {
        // Indexes start at 0: with three slides and `selectedImage` 1, the middle dot is marked.
        // An index out of range marks none.
        const isSelected = i === selectedImage
        return (
          <View key={i} testID="carousel-indicator">
            <Text
              fontStyle={FontStyle.HEADING_ONE}
              textTestId={`carousel-indicator-symbol-${i}-${isSelected ? 'selected' : 'not-selected'}`}
              style={[CarouselStyleSheet.bullet, isSelected && styles.selected]}
            >
              •
            </Text>
          </View>
        )
      })}
    </View>
  )
}
