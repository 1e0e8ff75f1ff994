/*
 * Draws a coloured tile with an icon, a title and a message, and makes it pressable when there is
 * a link or a handler. Colours are picked from the light and dark variants, with theme colours as
 * the last resort. Title and message are left out when empty or null.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { openLink } from '@/navigation/service/openLink'
import { Colours } from '@/theme/colours'
import { useIsDark } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

type UspItemProps = {
  title?: string | null
  message?: string | null
  /** The background colour. `textColor` is for the text on it. */
  color?: string | null
  textColor?: string | null
  darkModeColor?: string | null
  darkModeTextColor?: string | null
  link?: string | null
  accessibilityDescription?: string | null
  /**
   * A finished element: the tile does not colour it, so the caller has to give it a colour that
   * suits the text.
   */
  Icon: ReactElement
  /** Called after the link has been opened. */
  onPress?(): void
}

const styles = StyleSheet.create({
  tile: {
    maxWidth: 240,
    flexGrow: 1,
    gap: Spacing.XS,
    padding: Spacing.M,
    borderRadius: BorderRadius.MEDIUM,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
})

/** A tile with one short selling point. */
export function UspItem({
  title,
  message,
  link,
  Icon,
  onPress,
  accessibilityDescription,
  ...look
}: UspItemProps) {
  const isDark = useIsDark()
  // The dark colour counts only in dark mode and only if it is set. In dark mode with
  // darkModeColor null and color 'pink', the tile is pink; with neither set it takes the powder
  // tint. The text colour below follows the same order.
  const ground = (isDark && look.darkModeColor) || look.color || Colours.POWDER_50_TINT
  const color = (isDark && look.darkModeTextColor) || look.textColor || Colours.OFF_BLACK
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityHint={accessibilityDescription ?? ''}
      disabled={!link && !onPress}
      onPress={() => {
        // The link goes first, but its result is not awaited, so onPress runs straight after the
        // call. A tile may have both.
        if (link) void openLink(link)
        onPress?.()
      }}
      style={[styles.tile, { backgroundColor: ground }]}
    >
      <View style={styles.heading}>
        {Icon}
        {!!title && (
          <Text fontStyle={FontStyle.HEADING_FIVE} style={{ color }}>
            {title}
          </Text>
        )}
      </View>
      {!!message && (
        <Text fontStyle={FontStyle.SMALL} style={{ color }}>
          {message}
        </Text>
      )}
    </Touchable>
  )
}
