/*
 * Draws one row of the region list as a radio button, with a flag, a name and a tick. It keeps no
 * selection itself: the parent passes isSelected and changes it in answer to onPress.
 */
import { StyleSheet } from 'react-native'
import { Icon } from '@/composer/components/Icon/Icon'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { FontFamily } from '@/platform/fonts'
import { pressKey } from '@/platform/pressKey'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { TextWidget } from '../Text/TextWidget'

type RegionProps = {
  text?: string
  icon?: { url?: string }
  isSelected: boolean
  onPress: () => void
  testID?: string
}

const sheet = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 60,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: { light: Colours.BORDER, dark: Colours.BORDER_DARK },
  },
  text: { flex: 1 },
})

/** A selectable row for a country in one of its languages. */
export function Region({ text, icon, isSelected, onPress, testID }: RegionProps) {
  const styles = useStyles(sheet)
  // An icon without a URL still gives a row, just without a flag. Only a missing icon object or an
  // empty text removes the row.
  if (!icon || !text) return null
  // The space bar selects the row too, as users of a keyboard expect from a radio button. A screen
  // reader learns the choice from aria-checked, since the bold text and the tick are purely
  // visual.
  return (
    <Touchable
      {...pressKey(' ', onPress)}
      accessibilityRole="radio"
      aria-checked={isSelected}
      accessibilityLabel={text}
      testID={testID}
      // There is no delay, so that an immediate press on the confirm button already sees this choice.
      delayOnPress={0}
      onPress={onPress}
      style={styles.row}
    >
      {!!icon.url && <Icon url={icon.url} size={28} />}
      <TextWidget
        properties={{ text, size: 'h6' }}
        style={[styles.text, isSelected && { fontFamily: FontFamily.BOLD }]}
      />
      {isSelected && <Icon type="Check" />}
    </Touchable>
  )
}
