import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { Accessibility } from '@/composer/pressOf'
import { ownEntry } from '@/composer/ownEntry'
import { coloursOf } from '@/composer/style/presets'
import { Colours, type ColourPair } from '@/theme/colours'
import { useColour, useIsDark } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'

type Side = 'top' | 'right' | 'bottom' | 'left'

export type CardProperties = {
  /** The level runs from 0 to 5. Dark mode has no shadows. */
  shadowLevel?: number
  /** A side that is left out has no padding. */
  paddings?: Partial<Record<Side, keyof typeof Spacing>>
  background?: Partial<ColourPair>
}

type CardProps = PropsWithChildren<{
  properties?: CardProperties & { accessibility?: Accessibility }
  style?: StyleProp<ViewStyle>
  /** Positions the card among its siblings. */
  containerStyle?: StyleProp<ViewStyle>
}>

/** The shadow spreads a little, so that a white card on white has an edge on every side. */
const shadow = (down: number, distance: number, alpha = '16') =>
  `0px ${down}px ${distance}px ${distance / 4}px ${Colours.DARK}${alpha}`

export enum CardShadow {
  LEVEL_0,
  LEVEL_1,
  LEVEL_2,
  LEVEL_3,
  LEVEL_4,
  LEVEL_5,
}

/** The shadows, indexed by `shadowLevel`. */
export const cardShadows = [
  undefined,
  shadow(2, 6, '10'),
  shadow(2, 6),
  shadow(4, 8),
  shadow(8, 12),
  shadow(10, 16),
]

const insetOf = (step: unknown) => ownEntry(Spacing, step) ?? 0

/** A raised surface. */
export function Card({ properties, style, containerStyle, children }: CardProps) {
  const { shadowLevel, paddings, background, accessibility } = properties ?? {}
  const isDark = useIsDark()
  const backgroundColor = useColour(coloursOf(background, Colours.BACKGROUND_CARD))
  return (
    <View
      testID={accessibility?.testID}
      style={[
        {
          overflow: 'hidden',
          borderRadius: BorderRadius.MEDIUM,
          boxShadow: isDark ? undefined : cardShadows[shadowLevel ?? CardShadow.LEVEL_0],
          paddingTop: insetOf(paddings?.top),
          paddingRight: insetOf(paddings?.right),
          paddingBottom: insetOf(paddings?.bottom),
          paddingLeft: insetOf(paddings?.left),
          backgroundColor,
        },
        style,
        containerStyle,
      ]}
    >
      {children}
    </View>
  )
}
