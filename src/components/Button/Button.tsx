import type { ReactNode } from 'react'
import { ActivityIndicator, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { useSeasonalColours } from '@/theme/seasonalColours'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

type ColourType = 'primary' | 'secondary' | 'error' | 'danger'

export type ButtonProps = {
  onPress?: (event?: GestureResponderEvent) => void
  /** Hands the press's event to `onPress`, which otherwise gets nothing. */
  reportEvent?: boolean
  text?: string
  textTestId?: string
  /** Shown when there is no `text`. */
  children?: ReactNode
  /** The words among the children. Screen readers read them after a label that leaves them out. */
  words?: string
  type?: ColourType | 'seasonal'
  variant?: 'solid' | 'outlined'
  /**
   * Makes the colours follow the colour scheme. Without it an outlined secondary button is hard to read in dark mode.
   */
  dynamic?: boolean
  size?: 'regular' | 'small'
  disabled?: boolean
  showLoader?: boolean
  /** Something else than the button's own spinner shows that it is at work. */
  isBusy?: boolean
  /** Set this on backgrounds where the default white spinner would not show. */
  spinnerColour?: string
  activeOpacity?: number
  touchableTestId?: string
  accessibilityLabel?: string
  accessibilityHint?: string
  style?: StyleProp<ViewStyle>
}

const solid = (backgroundColor: string) => ({ backgroundColor })
const framed = (backgroundColor: string) => ({ backgroundColor, borderWidth: 1, borderColor: 'transparent' })
const outlined = <C,>(borderColor: C) => ({ borderWidth: 1, borderColor })

const sheet = createStyles({
  base: { borderRadius: BorderRadius.MEDIUM, alignItems: 'center', justifyContent: 'center', flexGrow: 1 },
  regular: { padding: Spacing.M },
  small: { paddingVertical: Spacing.S },
  disabled: { backgroundColor: Colours.LIGHT_GREY },

  primary: framed(Colours.PRIMARY_CTA),
  primaryDynamic: solid(Colours.PRIMARY_CTA),
  primaryOutlined: outlined(Colours.PRIMARY_CTA),
  primaryDynamicOutlined: outlined(Colours.PRIMARY_CTA),
  secondary: framed(Colours.SECONDARY_CTA),
  secondaryDynamic: { backgroundColor: Colours.SECONDARY_CTA_DYNAMIC },
  secondaryOutlined: outlined(Colours.SECONDARY_CTA),
  secondaryDynamicOutlined: outlined(Colours.SECONDARY_CTA_DYNAMIC),
  error: solid(Colours.ERROR),
  errorDynamic: solid(Colours.ERROR),
  errorOutlined: outlined(Colours.ERROR),
  errorDynamicOutlined: outlined(Colours.ERROR),
  danger: solid(Colours.DANGER),
  dangerDynamic: solid(Colours.DANGER),
  dangerOutlined: outlined(Colours.DANGER),
  dangerDynamicOutlined: outlined(Colours.DANGER),
})

const textSheet = createStyles({
  solid: { color: Colours.WHITE },
  primary: { color: Colours.PRIMARY_CTA },
  secondary: { color: Colours.SECONDARY_CTA },
  secondaryDynamic: { color: { light: Colours.SECONDARY_CTA, dark: Colours.WHITE } },
  error: { color: Colours.ERROR },
  danger: { color: Colours.DANGER },
})

export function Button(props: ButtonProps) {
  const {
    type = 'secondary',
    variant = 'solid',
    size = 'regular',
    dynamic,
    showLoader,
    text,
    onPress,
  } = props
  const styles = useStyles(sheet)
  const textStyles = useStyles(textSheet)
  const { colors } = useSeasonalColours()
  const isOff = Boolean(props.disabled || showLoader)
  const isOutlined = variant === 'outlined' && type !== 'seasonal'

  const colour =
    type === 'seasonal'
      ? { backgroundColor: colors.SEASONAL_PROMOTION ?? Colours.PRIMARY_CTA }
      : styles[`${type}${dynamic ? 'Dynamic' : ''}${isOutlined ? 'Outlined' : ''}`]
  const textColour = !isOutlined ? 'solid' : type === 'secondary' && dynamic ? 'secondaryDynamic' : type

  return (
    <Touchable
      accessibilityRole="button"
      // The spinner replaces the text, so the button needs a label to keep its name.
      accessibilityLabel={props.accessibilityLabel ?? (showLoader ? text : undefined)}
      aria-busy={showLoader || props.isBusy}
      accessibilityHint={props.accessibilityHint}
      words={text ?? props.words}
      touchableTestId={props.touchableTestId ?? ''}
      activeOpacity={props.activeOpacity}
      disabled={isOff}
      onPress={(event) => (props.reportEvent ? onPress?.(event) : onPress?.())}
      style={[styles.base, colour, styles[size], isOff && styles.disabled, props.style]}
    >
      {showLoader ? (
        <ActivityIndicator
          testID="button-submit-spinner"
          color={props.spinnerColour ?? Colours.LIGHT}
          size={LineHeight.BUTTON}
        />
      ) : text ? (
        <Text fontStyle={FontStyle.BUTTON} textTestId={props.textTestId} style={textStyles[textColour]}>
          {text}
        </Text>
      ) : (
        props.children
      )}
    </Touchable>
  )
}
