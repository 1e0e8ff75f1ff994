/*
 * Draws a pressable row: an icon, a text that takes up the free width, the caller's children and a
 * chevron. Link, analytics and accessibility data pass through `pressOf`, and the result is spread
 * onto the touchable. Other widgets can build on the row by passing an icon and children of their
 * own.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Icon } from '@/composer/components/Icon/Icon'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, type PressProperties } from '@/composer/pressOf'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { TextWidget, type TextSize } from '../Text/TextWidget'

/**
 * The row can carry a link, but this type does not let a caller give it an action.
 */
export type ListRowProperties = Omit<PressProperties, 'action'> & {
  text?: string
  /** The name of the icon on the left. */
  left?: string
  /** The left icon as an SVG document. It takes precedence over `left`. */
  icon?: { url?: string }
  /**
   * A missing side counts as false and gets width 0, so `{ top: true }` gives widths 1 and 0.
   */
  borders?: { top?: boolean; bottom?: boolean }
}

/**
 * `Icon` is drawn only if both `left` and `icon` are absent. An `icon` object displaces it even
 * when it has no URL.
 */
type ListRowProps = PropsWithChildren<{
  properties?: ListRowProperties
  onPress?: () => void
  /** Shown on the left when the properties name no icon. */
  Icon?: ReactNode
  textSize?: TextSize
  /**
   * Comes last in the style list, so it can override the row's padding and even the border widths
   * set by `borders`.
   */
  style?: StyleProp<ViewStyle>
}>

const sheet = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.M,
    paddingHorizontal: Spacing.S,
    borderColor: Colours.BORDER_EXTRA_LIGHT_GREY,
  },
  icon: { marginRight: Spacing.S },
  text: { flexShrink: 1 },
  chevron: { flexShrink: 0, marginLeft: Spacing.S },
})

/**
 * Exported so that a caller that draws its own icon can match the size and colour of the built-in
 * one.
 */
export const rowIcon = { size: 20, color: { light: Colours.DARK_GREEN_LIGHT_VARIANT } }

/** A row that leads somewhere. */
export function ListRow({ properties, onPress, Icon: ownIcon, textSize, style, children }: ListRowProps) {
  // Without properties all of these are undefined, and the row still renders with its chevron.
  const { text, left, icon, borders, link, analytics, accessibility } = properties ?? {}
  const styles = useStyles(sheet)
  // The role is set after this result is spread, so it stays "button" whatever the result holds.
  // The test ID also names the text: "inbox" gives "inbox-text".
  const press = pressOf({ link, analytics, accessibility })
  return (
    <Touchable
      {...press}
      accessibilityRole="button"
      onPress={onPress}
      style={[
        styles.row,
        { borderTopWidth: borders?.top ? 1 : 0, borderBottomWidth: borders?.bottom ? 1 : 0 },
        style,
      ]}
    >
      {left || icon ? (
        <View style={styles.icon}>
          <Icon {...rowIcon} type={left} url={icon?.url} />
        </View>
      ) : (
        ownIcon
      )}
      <TextWidget
        grow
        properties={{
          text,
          size: textSize,
          accessibility: { testID: press.testID && `${press.testID}-text` },
        }}
        style={styles.text}
      />
      {children}
      <View style={styles.chevron}>
        <Icon type="ChevronRight" />
      </View>
    </Touchable>
  )
}
