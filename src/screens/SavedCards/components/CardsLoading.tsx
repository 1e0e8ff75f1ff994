/*
 * Draws four card-shaped placeholders that fade in and out while the saved cards load. The outer
 * view is a single accessible image with a translated label, so a screen reader announces that
 * label instead of reading out the squares and dots. One animated wrapper carries the pulse for
 * the whole list, which keeps the four cards in step.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { Card } from '@/components/Card/Card'
import { Text } from '@/components/Text/Text'
import { hint } from '@/platform/hint'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

const styles = StyleSheet.create({
  list: { ...formColumn, padding: SPACING_OUTSIDE },
  text: { marginBottom: Spacing.S, color: Colours.LIGHT_GREY },
})

/**
 * Because the direction alternates, each 700 ms run starts at the opacity where the last one
 * ended. A full fade in and out takes 1.4 s and never jumps.
 */
const pulse = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: '700ms',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const

/**
 * CardLoading uses the text as the React key, so no two entries may have the same text.
 */
const lines = [
  { text: '■', fontStyle: FontStyle.EXTRA_LARGE },
  { text: '●●●● ●●●● ●●●● ●●●●', fontStyle: FontStyle.EXTRA_SMALL },
  { text: '■■/■■■■', fontStyle: FontStyle.EXTRA_SMALL },
]

const CardLoading = () => (
  <Card variant="loading">
    {lines.map(({ text, fontStyle }) => (
      <Text key={text} textTestId="card-details-hidden" fontStyle={fontStyle} style={styles.text}>
        {text}
      </Text>
    ))}
  </Card>
)

/** A placeholder for the cards while they load. */
export const CardsLoading = () => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={translateTemplate`Loading cards`}
    {...hint(translateTemplate`Fetching existing cards on your account`)}
  >
    <Animated.View style={[styles.list, pulse]}>
      {[1, 2, 3, 4].map((place) => (
        <CardLoading key={place} />
      ))}
    </Animated.View>
  </View>
)
