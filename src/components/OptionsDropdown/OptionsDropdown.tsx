/*
 * Renders a list of choices as a menu whose upper edge is square, to join the field above it. Each
 * row is an OptionsDropdownItem that hands its value back through onPressItem; the menu itself
 * does not record what was chosen.
 */
import { View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, BORDER_WIDTH, SPACING_OUTSIDE } from '@/theme/sizes'
import { OptionsDropdownItem } from './OptionsDropdownItem'

type OptionsDropdownProps = {
  /**
   * Each value is also the row's React key, so values have to be unique within the list.
   */
  options: { value: string; text: string }[]
  onPressItem?: (value: string) => void
  optionsDropdownTestId?: string
}

/**
 * The menu has no top border because each item draws one; a second would double the line above the
 * first row. Hiding the overflow clips the last row to the rounded corners.
 */
const sheet = createStyles({
  menu: {
    marginHorizontal: SPACING_OUTSIDE,
    overflow: 'hidden',
    borderWidth: BORDER_WIDTH,
    borderTopWidth: 0,
    borderColor: Colours.BORDER,
    borderBottomLeftRadius: BorderRadius.MEDIUM,
    borderBottomRightRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.BACKGROUND,
  },
})

/**
 * The wording names a delivery address, so a menu of other things would need a different hint.
 */
const selectHint = (text: string) =>
  translateTemplate`Press to select ${text} as the delivery address for your order`

/** Choices that hang below a field. */
export function OptionsDropdown({ options, onPressItem, optionsDropdownTestId }: OptionsDropdownProps) {
  const styles = useStyles(sheet)
  return (
    <View accessibilityRole="menu" testID={optionsDropdownTestId} style={styles.menu}>
      {options.map(({ value, text }) => (
        <OptionsDropdownItem
          key={value}
          text={text}
          value={value}
          onPress={onPressItem}
          accessibilityLabel={text}
          accessibilityHint={selectHint(text)}
          optionsDropdownItemTestId={`${optionsDropdownTestId}-item`}
        />
      ))}
    </View>
  )
}
