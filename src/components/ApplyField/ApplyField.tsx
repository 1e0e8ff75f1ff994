import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAnimatedStyle } from 'react-native-reanimated'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { useErrorColour } from '../Form/useErrorColour'
import { LiveRegion } from '../LiveRegion/LiveRegion'
import { RequestButton, type RequestButtonProps } from '../RequestButton/RequestButton'
import { BrokenWordContext, useBrokenWord } from '../Text/brokenWord'
import { TextInput, type TextInputProps } from '../TextInput/TextInput'

type ApplyFieldProps = {
  field: Omit<TextInputProps, 'inputTestId' | 'style'>
  button: Omit<RequestButtonProps, 'requestButtonTestId' | 'style'>
  hasError: boolean
  /** Why the text was refused. Screen readers read it with the field, also when the shopper returns to it later. */
  refusal?: string
  /** The error message and any help. Screen readers announce it when it appears. */
  children?: ReactNode
  testId: string
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch', gap: Spacing.S },
  // Both have a `flexGrow` of their own, which phones prefer to `flex`.
  field: { flexGrow: 2, flexShrink: 1, flexBasis: 0 },
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 0, maxWidth: 160, paddingHorizontal: Spacing.XS },
  // A label that does not fit into a third of the row takes its room from the field.
  wideButton: { flexGrow: 0, flexShrink: 0, maxWidth: 160, paddingHorizontal: Spacing.S },
})

/** A text field with a button that sends what it holds. */
export function ApplyField({ field, button, hasError, refusal, children, testId }: ApplyFieldProps) {
  const colour = useErrorColour(hasError, Colours.BORDER, Colours.ERROR)
  const border = useAnimatedStyle(() => ({ borderColor: colour.get() }))
  const isReady = !button.disabled && !button.status
  const [isTooNarrow, onBreak] = useBrokenWord()
  return (
    <View>
      <View testID={testId} style={styles.row}>
        <TextInput
          {...field}
          inputTestId={`${testId}-input`}
          accessibilityHint={[refusal?.replace(/\.$/, ''), field.accessibilityHint]
            .filter(Boolean)
            .join('. ')}
          aria-invalid={Boolean(refusal)}
          // The return key also submits a multiline field, where it would otherwise start a new line.
          blurOnSubmit
          onSubmitEditing={() => isReady && button.onPress()}
          style={[styles.field, border]}
        />
        <BrokenWordContext value={onBreak}>
          <RequestButton
            {...button}
            requestButtonTestId={`${testId}-button`}
            style={isTooNarrow ? styles.wideButton : styles.button}
          />
        </BrokenWordContext>
      </View>
      <LiveRegion>{children}</LiveRegion>
    </View>
  )
}
