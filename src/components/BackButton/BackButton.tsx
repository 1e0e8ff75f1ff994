import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { ChevronLeftIcon } from '../icons/ChevronLeftIcon'
import { Touchable } from '../Touchable/Touchable'

type BackButtonProps = { onPress?: () => void; color?: string; disabled?: boolean }

const touchArea = { top: Spacing.S, bottom: Spacing.S, left: Spacing.S }

/** A back button that does not navigate by itself: the caller decides what "back" does. */
export function BackButton({ onPress, color, disabled }: BackButtonProps) {
  const interactive = useColour(Colours.INTERACTIVE)
  return (
    <Touchable
      activeOpacity={1}
      touchableTestId="back-button"
      accessibilityRole="button"
      accessibilityLabel={translateTemplate`Go back`}
      accessibilityHint={translateTemplate`Navigates to the previous screen`}
      hitSlop={touchArea}
      disabled={disabled}
      // Where it leads back within a page, the button stays, and a second tap would go one step further.
      isSingle
      onPress={() => onPress?.()}
      style={{ paddingRight: Spacing.S }}
    >
      <ChevronLeftIcon svgTestID="back-button-icon" size={34} color={color ?? interactive} />
    </Touchable>
  )
}
