import type { ReactNode } from 'react'
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable, type TouchableProps } from '@/composer/components/Touchable/Touchable'
import { ownEntry } from '@/composer/ownEntry'
import { textOf } from '@/composer/pressOf'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'

/** The parts of a button's look that a layout can choose. */
export type ButtonLook = {
  type?: 'primary' | 'secondary' | 'error' | 'danger' | 'disabled'
  variant?: 'solid' | 'outlined' | 'link'
  /** Makes the colours follow the colour scheme. */
  dynamic?: boolean
  size?: 'regular' | 'small'
  /** Makes the button as wide as its content. */
  autoWidth?: boolean
}

type PassedOn =
  | 'onPress'
  | 'onSubmit'
  | 'action'
  | 'analytics'
  | 'activeOpacity'
  | 'isSingle'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessible'
  | 'tabIndex'
  | 'testID'

export type ButtonProps = ButtonLook &
  Pick<TouchableProps, PassedOn> & {
    text?: string
    /** Shown when there is no `text`. */
    children?: ReactNode
    /** Shown after the text. */
    rightIcon?: ReactNode
    disabled?: boolean
    showLoader?: boolean
    textStyle?: StyleProp<TextStyle>
    style?: StyleProp<ViewStyle>
  }

const colours = {
  primary: Colours.PRIMARY_CTA,
  secondary: Colours.SECONDARY_CTA,
  error: Colours.ERROR,
  danger: Colours.DANGER,
  disabled: Colours.LIGHT_GREY,
}
/** The label colour of outlined secondary buttons, the only type that has its own colours for `dynamic`. */
const dynamicLabel = { light: Colours.SECONDARY_CTA, dark: Colours.WHITE }
const linkColour = { light: Colours.WHITE, dark: Colours.LIGHT_GREEN }

const styles = StyleSheet.create({
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', borderRadius: BorderRadius.MEDIUM },
  link: { alignItems: 'flex-start', justifyContent: 'center' },
  regular: { padding: Spacing.M },
  small: { paddingVertical: Spacing.S, paddingHorizontal: Spacing.XS },
  // The border is subtracted from the padding, so that outlined buttons are as high as filled ones beside them.
  regularOutlined: { padding: Spacing.M - 1 },
  smallOutlined: { paddingVertical: Spacing.S - 1, paddingHorizontal: Spacing.XS - 1 },
  disabled: { backgroundColor: Colours.LIGHT_GREY },
  autoWidth: { flexGrow: 0 },
  autoWidthContainer: { alignSelf: 'flex-start' },
  label: { flexDirection: 'row', alignItems: 'center' },
})

const sizes = { regular: styles.regular, small: styles.small }
const outlinedSizes = { regular: styles.regularOutlined, small: styles.smallOutlined }

/** The button that layouts use. It can track the analytics event and emit the action that a layout names. */
export function Button(props: ButtonProps) {
  const { type = 'secondary', variant, dynamic, size, autoWidth, text, rightIcon } = props
  const { disabled = false, showLoader = false, accessibilityLabel, onPress, onSubmit } = props
  const isLink = variant === 'link'
  const isOutlined = variant === 'outlined'
  const isOff = disabled || showLoader

  const isDynamic = dynamic && type === 'secondary'
  const colour = useColour(
    isDynamic ? Colours.SECONDARY_CTA_DYNAMIC : (ownEntry(colours, type) ?? colours.secondary),
  )
  const outlinedLabel = useColour(isDynamic ? dynamicLabel : colour)
  const linkLabel = useColour(linkColour)
  const labelColour = isLink ? linkLabel : isOutlined ? outlinedLabel : Colours.WHITE

  const look = isLink
    ? styles.link
    : [
        styles.body,
        isOutlined ? { borderWidth: 1, borderColor: colour } : { backgroundColor: colour },
        ownEntry(isOutlined ? outlinedSizes : sizes, size ?? 'regular'),
        isOff && styles.disabled,
        autoWidth && styles.autoWidth,
      ]

  return (
    <Touchable
      accessibilityRole="button"
      // The label is set explicitly, because the spinner replaces the text while loading.
      accessibilityLabel={accessibilityLabel ?? textOf(text)}
      accessibilityHint={props.accessibilityHint}
      words={textOf(text)}
      aria-busy={showLoader}
      accessible={props.accessible}
      tabIndex={props.tabIndex}
      testID={props.testID}
      disabled={isOff}
      activeOpacity={props.activeOpacity}
      isSingle={props.isSingle}
      // Small buttons and links are lower than the minimum touch target.
      hitSlop={isLink ? 13 : 2}
      onPress={() => onPress?.()}
      onSubmit={onSubmit}
      analytics={props.analytics}
      action={props.action}
      containerStyle={autoWidth && styles.autoWidthContainer}
      style={[look, props.style]}
    >
      {showLoader ? (
        <ActivityIndicator testID="button-submit-spinner" color={Colours.LIGHT} size={LineHeight.BUTTON} />
      ) : text ? (
        <View style={styles.label}>
          <Text
            fontStyle={isLink ? FontStyle.LINK_SMALL : FontStyle.BUTTON}
            style={[{ color: labelColour }, props.textStyle]}
          >
            {text}
          </Text>
          {/* Without this wrapper, a long text would squeeze the icon. */}
          <View>{rightIcon}</View>
        </View>
      ) : (
        props.children
      )}
    </Touchable>
  )
}
