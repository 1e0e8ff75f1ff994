import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { hint } from '@/platform/hint'
import { pressKey } from '@/platform/pressKey'
import { Pressable } from '@/platform/pressable'
import { Colours } from '@/theme/colours'
import { createStyles, useIsDark, useStyles } from '@/theme/darkMode'
import { BORDER_WIDTH, BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { FollowsControl } from '../Touchable/followsControl'
import { Radio } from './Radio'

type RadioButtonProps<T> = {
  /** The value that is passed to the press handlers. */
  value: T
  active?: boolean
  onPress?: (value: T) => void
  /** Called for a press on the panel that is already selected. */
  onPressActive?: (value: T) => void
  title?: string
  children?: ReactNode
  /** Renders a block under the row. Put controls here, because screen readers cannot reach them inside the row. */
  renderSelectableChild?: () => ReactNode
  error?: boolean
  disabled?: boolean
  hideRadio?: boolean
  style?: StyleProp<ViewStyle>
  radioStyle?: StyleProp<ViewStyle>
  /** Without this, the label and hint are ignored and screen readers read the panel's content. */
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
  // This centres the circle on the first line of text.
  radio: { marginTop: (LineHeight.MEDIUM - RADIO) / 2 },
  // The circle is white in both colour schemes, so in dark mode an empty one would outshine the selected one.
  unchosenInDark: { opacity: 0.3 },
  column: { flex: 1, justifyContent: 'center' },
  alone: { marginLeft: Spacing.S },
  block: { paddingHorizontal: Spacing.S + Spacing.XS, paddingBottom: Spacing.S + Spacing.XS },
})

/** One of several options. The caller keeps track of which is selected. */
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
        <View style={[styles.block, dimmed]}>
          <FollowsControl value>{props.renderSelectableChild()}</FollowsControl>
        </View>
      )}
    </View>
  )
}
