/*
 * Shows an order's status as an optional icon followed by an optional text. The icon name is
 * looked up in a fixed table, and the two parts are independent: either can be missing without
 * affecting the other.
 */
import { StyleSheet, View } from 'react-native'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { AlertErrorIcon } from '../icons/AlertErrorIcon'
import { AlertSuccessIcon } from '../icons/AlertSuccessIcon'
import { DeliveryVanIcon } from '../icons/DeliveryVanIcon'
import { ParcelIcon } from '../icons/ParcelIcon'
import { WarningTriangleIcon } from '../icons/WarningTriangleIcon'
import { Text } from '../Text/Text'

/**
 * These values are the keys of the `icons` table below. A new status needs an entry in both
 * places, or it shows no icon.
 */
export const OrderStatusIcon = {
  INFO: 'INFO',
  DELIVERY: 'DELIVERY',
  PARCEL: 'PARCEL',
  SUCCESS: 'SUCCESS',
  WARNING: 'WARNING',
} as const

type OrderStatusBarProps = {
  /** An `OrderStatusIcon`. Any other value from the backend shows no icon. */
  icon?: string | null
  /**
   * Null, undefined and an empty text all leave the text out.
   */
  statusDescription?: string | null
}

// This is a Map because a plain object would also match keys such as "constructor".
const icons = new Map<string | null | undefined, { Icon: typeof ParcelIcon }>([
  [OrderStatusIcon.INFO, { Icon: AlertErrorIcon }],
  [OrderStatusIcon.DELIVERY, { Icon: DeliveryVanIcon }],
  [OrderStatusIcon.PARCEL, { Icon: ParcelIcon }],
  [OrderStatusIcon.SUCCESS, { Icon: AlertSuccessIcon }],
  [OrderStatusIcon.WARNING, { Icon: WarningTriangleIcon }],
])

/**
 * Only the text may shrink, so a long description wraps beside the icon instead of squeezing it or
 * running off the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: Spacing.S },
  icon: { flexShrink: 0, marginRight: Spacing.M },
  text: { flexShrink: 1 },
})

/** Shows the status of an order. */
export function OrderStatusBar({ icon, statusDescription }: OrderStatusBarProps) {
  const color = useColour(Colours.INTERACTIVE)
  // Null, undefined and unlisted names give undefined here, which drops the icon. The component
  // sits in an object because JSX reads a lowercase tag as a built-in element, whereas
  // `known.Icon` works.
  const known = icons.get(icon)
  return (
    <View style={styles.row}>
      {known && <known.Icon svgTestID="order-status-icon" size={30} color={color} style={styles.icon} />}
      {!!statusDescription && (
        <Text textTestId="order-status-description" style={styles.text}>
          {statusDescription}
        </Text>
      )}
    </View>
  )
}
