import type { ReactNode } from 'react'
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native'
import { hint } from '@/platform/hint'
import { pressKey } from '@/platform/pressKey'
import { Colours } from '@/theme/colours'
import { createStyles, useIsDark, useStyles } from '@/theme/darkMode'
import { BORDER_WIDTH, BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { Radio } from './Radio'

type RadioButtonProps<T> = {
  /** The choice that this panel stands for, handed to what a press calls. */
  value: T
  active?: boolean
  onPress?: (value: T) => void
  /** For a press on the panel that is chosen already. */
  onPressActive?: (value: T) => void
  title?: string
  children?: ReactNode
  /** A block under the row. What can be pressed belongs in here: in the row no screen reader would reach it. */
  renderSelectableChild?: () => ReactNode
  error?: boolean
  disabled?: boolean
  hideRadio?: boolean
  style?: StyleProp<ViewStyle>
  radioStyle?: StyleProp<ViewStyle>
  /** Without it label and hint do not count, and the panel is read out by its content. */
  accessible?: boolean
  accessibilityLabel?: string
  accessibilityHint?: string
  radioButtonTestId?: string
}

const RADIO = 20

const sheet = createStyles({
  panel: {
    flexGrow: 1,
    borderRadius: BorderRadius.MEDIUM,
    borderWidth: BORDER_WIDTH,
    borderColor: Colours.BACKGROUND_ALTERNATIVE,
    backgroundColor: Colours.BACKGROUND_ALTERNATIVE,
  },
  active: { borderColor: Colours.INTERACTIVE, backgroundColor: 'transparent' },
  error: { borderColor: Colours.ERROR },
  disabled: { opacity: 0.5 },
  press: {
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: Spacing.S + Spacing.XS,
    paddingLeft: Spacing.XS,
    paddingRight: Spacing.S,
  },
  row: { flexDirection: 'row' },
  // In the middle of the first line beside it.
  radio: { marginTop: (LineHeight.MEDIUM - RADIO) / 2 },
  // The circle is white in both schemes: in the dark an empty one would outshine the chosen one.
  unchosenInDark: { opacity: 0.3 },
  column: { flex: 1, justifyContent: 'center' },
  alone: { marginLeft: Spacing.S },
  block: { paddingHorizontal: Spacing.S + Spacing.XS, paddingBottom: Spacing.S + Spacing.XS },
})

/** One choice out of several. Which one is chosen lies with the caller. */
export function RadioButton<T>(props: RadioButtonProps<T>) {
  const { value, active = false, disabled = false, accessible = false, radioButtonTestId: id } = props
  const styles = useStyles(sheet)
  const isDark = useIsDark()
  const dimmed = disabled && styles.disabled
  const press = () => (active ? props.onPressActive : props.onPress)?.(value)
  return (
    <View style={[styles.panel, active && styles.active, props.style, props.error && styles.error, dimmed]}>
      <Pressable
        testID={id}
        accessibilityRole="radio"
        accessibilityLabel={accessible ? props.accessibilityLabel : undefined}
        {...hint(accessible ? props.accessibilityHint : undefined)}
        accessibilityState={accessible ? { selected: active } : undefined}
        aria-checked={active}
        disabled={disabled}
        onPress={press}
        {...(!disabled && pressKey(' ', press))}
        style={styles.press}
      >
        <View testID={`${id}-container`} style={styles.row}>
          {!props.hideRadio && (
            <Radio
              size={RADIO}
              checked={active}
              radioButtonTestId={`${id}-radio`}
              containerStyle={[
                styles.radio,
                props.radioStyle,
                dimmed,
                isDark && !active && styles.unchosenInDark,
              ]}
            />
          )}
          <View style={[styles.column, props.hideRadio && styles.alone, dimmed]}>
            {!!props.title && (
              <Text fontStyle={FontStyle.MEDIUM} textTestId={`${id}-title`}>
                {props.title}
              </Text>
            )}
            {props.children}
          </View>
        </View>
      </Pressable>
      {props.renderSelectableChild && (
        <View style={[styles.block, dimmed]}>{props.renderSelectableChild()}</View>
      )}
    </View>
  )
}
