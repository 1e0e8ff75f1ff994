/*
 * Draws a field's label and marks a required one with an asterisk, so "Email" becomes "Email*".
 * The asterisk is only for the eye, and `FormInput` adds the word "required" to the field's spoken
 * label.
 */
import { View } from 'react-native'
import { useAnimatedStyle } from 'react-native-reanimated'
import { Colours, ERROR_TEXT } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { AnimatedText } from '../Text/AnimatedText'
import { useErrorColour } from './useErrorColour'

type CaptionProps = { label?: string; required?: boolean; hasError: boolean; captionTestId?: string }

/** The label above a field. Screen readers get the label from the field itself. */
export function Caption({ label = '', required, hasError, captionTestId }: CaptionProps) {
  const resting = useColour({ light: Colours.BODY, dark: Colours.LIGHT })
  // The colour is read with `get()` inside the animated style, so it can change without rendering
  // the caption again.
  const colour = useErrorColour(hasError, resting, useColour(ERROR_TEXT))
  const style = useAnimatedStyle(() => ({ color: colour.get() }))
  return (
    <View aria-hidden style={{ marginBottom: Spacing.XS }}>
      <AnimatedText fontStyle={FontStyle.MEDIUM} textTestId={captionTestId} style={style}>
        {required ? `${label}*` : label}
      </AnimatedText>
    </View>
  )
}
