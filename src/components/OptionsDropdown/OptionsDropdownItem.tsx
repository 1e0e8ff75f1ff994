/*
 * Draws one row of the dropdown as a touchable menu item, which answers a press with its value and
 * not with the text it shows.
 */
import { Colours } from '@/theme/colours'
import { BORDER_WIDTH, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

type OptionsDropdownItemProps = {
  text: string
  value: string
  onPress?: (value: string) => void
  accessibilityLabel?: string
  accessibilityHint?: string
  optionsDropdownItemTestId?: string
}

/**
 * Only the top edge has a border, so neighbouring rows are parted by a single line. The const
 * assertion keeps 'center' a literal type; as a plain string it would not fit the style's type.
 */
const style = {
  justifyContent: 'center',
  minHeight: 44,
  paddingVertical: Spacing.S,
  paddingHorizontal: SPACING_OUTSIDE,
  borderTopWidth: BORDER_WIDTH,
  borderTopColor: Colours.BORDER,
} as const

export const OptionsDropdownItem = (props: OptionsDropdownItemProps) => (
  <Touchable
    accessibilityRole="menuitem"
    accessibilityLabel={props.accessibilityLabel}
    accessibilityHint={props.accessibilityHint}
    touchableTestId={props.optionsDropdownItemTestId}
    onPress={() => props.onPress?.(props.value)}
    style={style}
  >
    <Text fontStyle={FontStyle.SMALL} textTestId={`${props.optionsDropdownItemTestId}-text`}>
      {props.text}
    </Text>
  </Touchable>
)
