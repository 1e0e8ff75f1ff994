import { StyleSheet, View } from 'react-native'
import { AnimationPlayer } from '@/platform/animationPlayer'
import { confettiAnimation } from './confettiAnimation'

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  player: { width: '100%', height: '100%' },
})

/** Falls once over the whole screen, which can be used meanwhile. */
export const Confetti = () => (
  <View aria-hidden style={styles.layer}>
    <AnimationPlayer
      source={confettiAnimation}
      autoPlay
      loop={false}
      speed={1}
      resizeMode="cover"
      style={styles.player}
      testID="confetti-view"
    />
  </View>
)
