import { useState, type PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'

const styles = StyleSheet.create({
  section: { overflow: 'hidden' },
  // Absolute positioning lets the content keep its own height while the section around it grows.
  measured: { position: 'absolute', top: 0, left: 0, right: 0 },
})

const growth = {
  transitionProperty: 'height',
  transitionDuration: 250,
  transitionTimingFunction: 'ease-out',
} as const

/** Animates from zero to the height of its content and follows changes, so that what is below does not jump. */
export function Growing({ children }: PropsWithChildren) {
  const [height, setHeight] = useState(0)
  return (
    <Animated.View style={[styles.section, growth, { height }]}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.measured}>
        {children}
      </View>
    </Animated.View>
  )
}
