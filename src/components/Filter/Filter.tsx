/*
 * Draws a row with a tick box, a name and a count, where the whole row is one pressable checkbox.
 * It keeps no state: a press reports the opposite of `selected`, and the tick moves only when the
 * parent passes the new value back.
 */
import { View } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { CheckBox } from '../CheckBox/CheckBox'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

type FilterProps = {
  selected?: boolean
  name?: string | null
  /** How many products match this value. */
  count?: number | null
  /**
   * Gets the state wanted after the press, so an unselected row reports true.
   */
  onChange?: (selected: boolean) => void
}

/**
 * A long name shrinks while the count keeps its width. The automatic margin takes up the free
 * space and pushes the count to the far edge.
 */
const sheet = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.S },
  box: { marginLeft: 0 },
  name: { flexShrink: 1 },
  count: {
    flexShrink: 0,
    marginLeft: 'auto',
    paddingLeft: Spacing.S,
    color: { light: Colours.DARK_GREY, dark: Colours.LIGHT_GREY },
  },
})

/** One value that a list can be filtered by. */
export function Filter({ selected = false, name, count, onChange }: FilterProps) {
  const styles = useStyles(sheet)
  return (
    <Touchable
      touchableTestId="filter-value-touchable"
      accessibilityRole="checkbox"
      aria-checked={selected}
      onPress={() => onChange?.(!selected)}
      style={styles.row}
    >
      <CheckBox
        size={17}
        checked={selected}
        checkboxTestId="filter-value-checkbox"
        containerStyle={styles.box}
      />
      <View style={styles.name}>
        <Text textTestId="filter-value-name">{name}</Text>
      </View>
      <Text textTestId="filter-value-count" fontStyle={FontStyle.SMALL} style={styles.count}>
        {count}
      </Text>
    </Touchable>
  )
}
