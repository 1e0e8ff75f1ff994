import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { Touchable } from '../Touchable/Touchable'

type IconButtonProps = {
  children?: ReactNode
  /** Without it the button is disabled. */
  onPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
}

/** On a tablet it grows with its content. */
const SIZE = normalizeSize(24)

const sheet = createStyles({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    minHeight: SIZE,
    paddingVertical: Spacing.XXS,
    borderRadius: BorderRadius.SMALL,
    backgroundColor: Colours.INTERACTIVE,
  },
})

/** Use this only for an action that the screen also offers another way, because screen readers may skip it. */
export function IconButton({ children, onPress, containerStyle }: IconButtonProps) {
  const styles = useStyles(sheet)
  return (
    <Touchable
      touchableTestId="icon-button-touchable"
      accessibilityRole="button"
      importantForAccessibility="no"
      activeOpacity={0.2}
      disabled={!onPress}
      onPress={() => onPress?.()}
      hitSlop={Spacing.S}
      style={[styles.square, containerStyle]}
    >
      {children}
    </Touchable>
  )
}
