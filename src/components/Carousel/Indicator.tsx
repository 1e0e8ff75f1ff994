/*
 * Draws a row of bullets and gives the one at the selected index the active colour. It keeps no
 * state, so the parent must pass a new index whenever the page changes.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { useIsDark } from '@/theme/darkMode'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { CarouselStyleSheet as styles } from './carouselStyles'

type IndicatorProps = { numberOfSlides: number; selectedImage: number; style?: StyleProp<ViewStyle> }

/** A dot for each page. */
export function Indicator({ numberOfSlides, selectedImage, style }: IndicatorProps) {
  // The brand's dark green would be lost on a dark page.
  const active = useIsDark() ? { color: Colours.INTERACTIVE_DARK } : styles.bulletActive
  // The active colour follows the base style in the list because later styles win. The index and
  // state in each test ID let a test tell which dot is selected.
  return (
    <View testID="carousel-indicator-container" aria-hidden style={[styles.bulletContainer, style]}>
      {Array.from({ length: numberOfSlides }, (_, i) => {
        // An index outside the range simply leaves every dot unselected.
        const isSelected = i === selectedImage
        return (
          <View key={i} testID="carousel-indicator">
            <Text
              fontStyle={FontStyle.HEADING_ONE}
              textTestId={`carousel-indicator-symbol-${i}-${isSelected ? 'selected' : 'not-selected'}`}
              style={[styles.bullet, isSelected && active]}
            >
              •
            </Text>
          </View>
        )
      })}
    </View>
  )
}
