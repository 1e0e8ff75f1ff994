import { useState, type ComponentProps, type ReactNode, type Ref } from 'react'
import {
  TextInput as NativeTextInput,
  View,
  type StyleProp,
  type TextInputInstance,
  type TextInputProps as NativeTextInputProps,
  type TextStyle,
} from 'react-native'
import Animated from 'react-native-reanimated'
import { useDoubleTapGuard } from '@/navigation/service/useDoubleTapGuard'
import { device } from '@/platform/device'
import { hint } from '@/platform/hint'
import { useWindowSize } from '@/platform/size'
import { FOCUS_RING_WIDTH, MIN_INPUT_FONT_SIZE } from '@/platform/textField'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BASE, BorderRadius, BORDER_WIDTH, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { fontScaleLimit, FontStyle, FontStyleSheet } from '@/theme/typeScale'

type PassedOn =
  | 'value'
  | 'onChangeText'
  | 'onFocus'
  | 'onBlur'
  | 'onEndEditing'
  | 'blurOnSubmit'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'multiline'
  | 'numberOfLines'
  | 'keyboardType'
  | 'returnKeyType'
  | 'enablesReturnKeyAutomatically'
  | 'secureTextEntry'
  | 'maxLength'
  | 'textContentType'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'autoFocus'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityRole'
  | 'role'

export type TextInputProps = Pick<NativeTextInputProps, PassedOn> & {
  disabled?: boolean
  /** Only browsers support this state, so the hint has to say what is wrong too. */
  'aria-invalid'?: boolean
  Icon?: ReactNode
  /** Which side of the text `Icon` is on. */
  iconOrder?: 'beginning' | 'end'
  /** Shown at the very end of the field. */
  rightIcon?: ReactNode
  autoCompleteType?: NativeTextInputProps['autoComplete']
  innerRef?: Ref<TextInputInstance>
  /** The style of the frame. It may hold animated values. */
  style?: ComponentProps<typeof Animated.View>['style']
  /** The style of the text. */
  inputStyle?: StyleProp<TextStyle>
  inputTestId?: string
}

const isAndroid = device.os === 'android'
const paddingVertical = SPACING_OUTSIDE - (isAndroid ? 4 : 0)

const sheet = createStyles({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    flexGrow: 1,
    paddingHorizontal: SPACING_OUTSIDE,
    borderWidth: BORDER_WIDTH,
    borderColor: Colours.BORDER,
    borderRadius: BorderRadius.MEDIUM,
  },
  disabled: {
    backgroundColor: { light: Colours.EXTRA_LIGHT_GREY, dark: Colours.MEDIUM_GREY },
    pointerEvents: 'none',
  },
  focused: { outlineStyle: 'solid', outlineWidth: FOCUS_RING_WIDTH, outlineColor: Colours.INTERACTIVE },
  input: {
    // The focus ring is drawn around the frame, not around the input.
    outlineStyle: 'solid',
    outlineWidth: 0,
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    paddingVertical,
    color: { light: Colours.DARK, dark: Colours.LIGHT },
  },
  // A disabled field has a light background in dark mode too.
  disabledInput: { color: Colours.DARK },
  afterIcon: { marginLeft: Spacing.S },
  centred: { textAlignVertical: 'center' },
  icon: { justifyContent: 'center' },
})

/** Room for several lines of enlarged text. */
function enlarged(fontScale: number, placeholder = '') {
  if (fontScale <= 1.2) return undefined
  if (isAndroid) return { paddingBottom: Spacing.XS }
  return { height: BASE * (placeholder.length > 40 ? 8 : 6), paddingTop: Spacing.XXS }
}

/** Phones make a field for several lines as high as its text, so it would jump while the shopper types. */
function roomFor(lines: number, lineHeight: number, fontScale: number) {
  const scale = Math.min(fontScale, fontScaleLimit(FontStyle.BODY))
  return { minHeight: lines * lineHeight * scale + 2 * paddingVertical }
}

const both =
  <T,>(first: Ref<T> | undefined, second: Ref<T> | undefined) =>
  (element: T | null) => {
    for (const ref of [first, second]) {
      if (typeof ref === 'function') ref(element)
      else if (ref) ref.current = element
    }
  }

/** The app's text field. The caller holds its value. */
export function TextInput({
  disabled = false,
  Icon,
  iconOrder = 'beginning',
  rightIcon,
  numberOfLines = 1,
  enablesReturnKeyAutomatically = true,
  textContentType = 'none',
  autoCompleteType = 'off',
  accessibilityHint,
  innerRef,
  style,
  inputStyle,
  inputTestId: id,
  ...rest
}: TextInputProps) {
  const styles = useStyles(sheet)
  const body = useStyles(FontStyleSheet)[FontStyle.BODY]
  const { fontScale } = useWindowSize()
  const [isFocused, setFocused] = useState(false)
  const pointerEvents = useDoubleTapGuard()
  const icon = Icon && <View style={styles.icon}>{Icon}</View>
  // In the browser, the props for the hint include a ref of their own.
  const described: { ref?: Ref<TextInputInstance> } = hint(accessibilityHint)
  return (
    <Animated.View
      testID={`${id}-wrapper`}
      style={[
        styles.frame,
        // A tap that misses the field in use would close the keyboard.
        !isFocused && { pointerEvents },
        disabled && styles.disabled,
        isFocused && styles.focused,
        rest.multiline && enlarged(fontScale, rest.placeholder),
        style,
      ]}
    >
      {iconOrder === 'beginning' && icon}
      <NativeTextInput
        {...rest}
        {...described}
        ref={both(described.ref, innerRef)}
        testID={id}
        onFocus={(event) => {
          setFocused(true)
          rest.onFocus?.(event)
        }}
        onBlur={(event) => {
          setFocused(false)
          rest.onBlur?.(event)
        }}
        accessible
        editable={!disabled}
        focusable={!disabled}
        numberOfLines={numberOfLines}
        enablesReturnKeyAutomatically={enablesReturnKeyAutomatically}
        textContentType={textContentType}
        autoComplete={autoCompleteType}
        maxFontSizeMultiplier={fontScaleLimit(FontStyle.BODY)}
        placeholderTextColor={Colours.LIGHT_GREY}
        clearButtonMode="while-editing"
        style={[
          body,
          { fontSize: Math.max(body.fontSize, MIN_INPUT_FONT_SIZE) },
          styles.input,
          rest.multiline && roomFor(numberOfLines, body.lineHeight, fontScale),
          disabled && styles.disabledInput,
          !!Icon && styles.afterIcon,
          isAndroid && rest.multiline && styles.centred,
          inputStyle,
        ]}
      />
      {iconOrder === 'end' && icon}
      {rightIcon && <View style={styles.icon}>{rightIcon}</View>}
    </Animated.View>
  )
}
