/*
 * Fills the two open places of the general list row: an envelope goes in as its icon, and a badge
 * with the count goes in as its child, before the chevron. The dot on the envelope and the badge
 * depend on the same count from `useMessages`. Properties that name an icon replace the envelope
 * together with its dot, while the badge stays.
 */
import { View } from 'react-native'
import { RoundelBasic } from '@/components/Roundel/RoundelBasic'
import { Icon } from '@/composer/components/Icon/Icon'
import { useMessages } from '@/messages/messages'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { ListRow, rowIcon, type ListRowProperties } from '../ListRow/ListRow'

/**
 * The dot's radius of 4 is half its size of 8, which makes it a circle, and it sticks out of the
 * icon's corner by 2. The badge is round in the same way, and its minimum width lets it grow for
 * longer numbers.
 */
const sheet = createStyles({
  icon: { marginRight: Spacing.S },
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colours.RED,
  },
  // The badge is higher than the text; the negative margin keeps the row as high as its neighbours.
  count: { minWidth: 30, height: 30, marginVertical: -5, marginLeft: Spacing.S, borderRadius: 15 },
  countText: { color: { light: Colours.DARK_GREEN, dark: Colours.OFF_BLACK } },
})
const countColour = { light: Colours.MINT_50_TINT, dark: Colours.LIGHT_GREEN }

/** Opens the inbox, and shows the number of unread messages. */
export function ListRowMessages({ properties }: { properties?: ListRowProperties }) {
  // Compare with `count > 0` below, not by truthiness: `count && …` would yield the number 0,
  // which React Native cannot render outside a text.
  const { count } = useMessages()
  const styles = useStyles(sheet)
  return (
    <ListRow
      properties={properties}
      Icon={
        <View style={styles.icon}>
          <Icon {...rowIcon} type="Envelope" />
          {count > 0 && <View style={styles.dot} />}
        </View>
      }
    >
      {count > 0 && (
        <RoundelBasic
          text={String(count)}
          color={countColour}
          style={styles.count}
          textStyle={styles.countText}
        />
      )}
    </ListRow>
  )
}
