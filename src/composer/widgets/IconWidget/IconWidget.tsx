/*
 * Centres an icon and, when the layout asks for a circular background, draws a filled circle
 * behind it. The circle's measurements all follow from the icon's size.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { Icon } from '@/composer/components/Icon/Icon'
import { coloursOf } from '@/composer/style/presets'
import { Colours, type ColourPair } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'

type IconWidgetProps = {
  properties?: {
    icon?: ComponentProps<typeof Icon>
    size?: number
    background?: { type?: 'Circular'; color?: Partial<ColourPair> }
  }
}

/** An icon, alone or in a circle. */
export function IconWidget({ properties }: IconWidgetProps) {
  const { icon, background } = properties ?? {}
  const size = properties?.size ?? 24
  // Being a hook, this runs even when no circle is drawn.
  const backgroundColor = useColour(coloursOf(background?.color, Colours.INTERACTIVE))
  // The circle is 1.75 times the normalised size. Where normalising leaves 24 unchanged, that is
  // 42 across with a radius of 21, and half the width is what makes it round.
  const diameter = 1.75 * normalizeSize(size)
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor }
  return (
    <View
      style={[
        { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
        background?.type === 'Circular' && circle,
      ]}
    >
      <Icon {...icon} size={size} />
    </View>
  )
}
