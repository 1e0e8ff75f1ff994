/*
 * Wraps children in a View whose four margins come from the layout's properties, with a default
 * for each side that gives no number.
 */
import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'

type ContainerProps = PropsWithChildren<{
  /** Margins in layout points. */
  properties?: { margin?: { top?: number; right?: number; bottom?: number; left?: number } }
  style?: StyleProp<ViewStyle>
  testID?: string
}>

/**
 * A margin of 0 is a number and is kept, while null, undefined or the string '16' gives the
 * fallback.
 */
const numberOr = (value: unknown, fallback: number) => (typeof value === 'number' ? value : fallback)

/** Keeps its content off the edges of the screen. */
export function Container({ properties, style, testID = 'container', children }: ContainerProps) {
  const { top, right, bottom, left } = properties?.margin ?? {}
  const margins = {
    marginTop: numberOr(top, 0),
    marginRight: numberOr(right, SPACING_OUTSIDE),
    marginBottom: numberOr(bottom, 0),
    marginLeft: numberOr(left, SPACING_OUTSIDE),
  }
  // The caller's style comes last, so its marginTop wins over the computed one.
  return (
    <View testID={testID} style={[margins, style]}>
      {children}
    </View>
  )
}
