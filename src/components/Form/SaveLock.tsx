import { useEffect, type PropsWithChildren } from 'react'
import { Keyboard, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'
import { inert } from '@/platform/inert'

type SaveLockProps = PropsWithChildren<{
  /** What the fields held at the press is on its way to the backend. */
  isSaving: boolean
  style?: StyleProp<ViewStyle>
}>

/** The fields dim after so many milliseconds, so that they do not flicker when the answer is quick. */
const DIMS_AFTER = 400

/**
 * Wraps the fields that a button saves. They take no input meanwhile: the form closes after a success, and what was entered
 * since the press would be lost without a word. The button shows the progress, so keep it outside.
 */
export function SaveLock({ isSaving, style, children }: SaveLockProps) {
  const opacity = useSharedValue(1)
  useEffect(() => {
    // A phone's keyboard would go on typing into the focused field.
    if (isSaving) Keyboard.dismiss()
    opacity.set(isSaving ? withDelay(DIMS_AFTER, withTiming(0.5)) : withTiming(1))
  }, [isSaving, opacity])
  const dimmed = useAnimatedStyle(() => ({ opacity: opacity.get() }))
  return (
    <Animated.View style={[style, dimmed]}>
      <View style={[style, { pointerEvents: isSaving ? 'none' : 'auto' }]} {...inert(isSaving)}>
        {children}
      </View>
    </Animated.View>
  )
}
