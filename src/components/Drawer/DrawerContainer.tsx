import type { PropsWithChildren, ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { wholeLines } from '../Text/wholeLines'

export type DrawerContainerProps = PropsWithChildren<{
  drawerContainerTestId?: string
  /** Shows the drag handle. */
  showIndicator?: boolean
  heading?: ReactNode
  headingAccessibilityLabel?: string
  headingAccessibilityHint?: string
  style?: StyleProp<ViewStyle>
}>

const sheet = createStyles({
  surface: {
    flexGrow: 1,
    paddingTop: Spacing.L,
    borderTopLeftRadius: BorderRadius.MEDIUM,
    borderTopRightRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.BACKGROUND,
    shadowColor: { light: Colours.DARK, dark: Colours.MEDIUM_GREY },
    shadowOffset: { width: 0, height: -15 },
    shadowOpacity: 0.05,
    shadowRadius: 10,
    elevation: 10,
  },
  indicator: {
    position: 'absolute',
    top: 10,
    alignSelf: 'center',
    width: 36,
    height: 3,
    borderRadius: 6,
    backgroundColor: Colours.LIGHT_GREY,
  },
  heading: { ...wholeLines, marginBottom: Spacing.M, marginHorizontal: SPACING_OUTSIDE },
})

/** The surface of a drawer. */
export function DrawerContainer(props: DrawerContainerProps) {
  const { drawerContainerTestId: id, showIndicator = true, heading } = props
  const styles = useStyles(sheet)
  return (
    <View testID={id} style={[styles.surface, props.style]}>
      {showIndicator && <View testID={id && `${id}-indicator`} style={styles.indicator} />}
      {typeof heading === 'string'
        ? !!heading && (
            <Text
              textTestId={id && `${id}-heading`}
              fontStyle={FontStyle.HEADING_TWO}
              accessibilityRole="header"
              accessibilityLabel={props.headingAccessibilityLabel}
              accessibilityHint={props.headingAccessibilityHint}
              style={styles.heading}
            >
              {heading}
            </Text>
          )
        : heading && (
            <View testID={id && `${id}-heading`} style={styles.heading}>
              {heading}
            </View>
          )}
      {props.children}
    </View>
  )
}
