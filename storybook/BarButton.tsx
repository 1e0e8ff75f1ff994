/*
 * Draws an icon as a button of 44 by 44 points. The label is not drawn but is given to screen
 * readers, and tests find the button by it. A disabled button stays in its place, dimmed to 0.3.
 */
import type { ComponentType } from 'react'
import type { IconProps } from '@/components/icons/createSvg'
import { Touchable } from '@/components/Touchable/Touchable'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'

type BarButtonProps = { label: string; Icon: ComponentType<IconProps>; disabled?: boolean; onPress(): void }

export function BarButton({ label, Icon, disabled, onPress }: BarButtonProps) {
  const colour = useColour(Colours.INTERACTIVE)
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={{
        width: 44,
        height: 44,
        alignItems: 'center',
        justifyContent: 'center',
        opacity: disabled ? 0.3 : 1,
      }}
    >
      <Icon size="22" color={colour} />
    </Touchable>
  )
}
