/*
 * Shows a text at the start of a row and any children at its other end.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { rowEnd } from '../RowItem/rowEnd'
import { Text } from '../Text/Text'

/**
 * `valueTestId` marks the text only; the row itself has a fixed test ID. Without children, the
 * view at the end is still rendered, but empty.
 */
type OrderSummaryItemProps = { value: string; valueTestId?: string; children?: ReactNode }

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Spacing.XS,
  },
  value: { marginRight: Spacing.M },
})

export const OrderSummaryItem = ({ value, valueTestId, children }: OrderSummaryItemProps) => (
  <View testID="order-summary-container" style={styles.row}>
    <Text fontStyle={FontStyle.LARGE} textTestId={valueTestId} style={styles.value}>
      {value}
    </Text>
    <View style={rowEnd}>{children}</View>
  </View>
)
