import { useEffect } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { coveredPress } from '@/platform/coveredPress'
import { Pressable } from '@/platform/pressable'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useIsDark } from '@/theme/darkMode'

type BackdropProps = { show?: boolean; onPress?: () => void; backdropTestId?: string }

const FADE = 280

const fill = { position: 'absolute', inset: 0 } as const

/** Dims what lies behind a modal surface, and can dismiss it. */
export function Backdrop({ show, onPress, backdropTestId: id }: BackdropProps) {
  const isDark = useIsDark()
  const opacity = useSharedValue(0)
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }))

  useEffect(() => {
    opacity.set(withTiming(show ? (isDark ? 0.6 : 0.4) : 0, { duration: FADE }))
  }, [opacity, show, isDark])

  return (
    <Pressable
      testID={id && `${id}-backdrop`}
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={onPress && translateTemplate`Close`}
      accessible={onPress !== undefined}
      {...coveredPress(onPress)}
      // Keyboard users have Escape. If this were focusable, Tab would stop at an invisible element first.
      tabIndex={-1}
      // Never disabled: a press that does nothing must not reach what lies behind either.
      onPress={() => onPress?.()}
      style={fill}
    >
      <Animated.View
        testID={id && `${id}-animated`}
        style={[fill, { backgroundColor: Colours.BLACK }, fade]}
      />
    </Pressable>
  )
}
