/*
 * Renders a row with a label at one end and any content as its value at the other, without state.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { rowEnd } from '../RowItem/rowEnd'
import { Text } from '../Text/Text'

type KeyValueProps = {
  /**
   * Not named `key`, because React keeps that name for itself and would not pass it on as a prop.
   */
  keyString: string
  /** The value. */
  children?: ReactNode
  /**
   * The label's ID is derived from it: "total" gives "total-text".
   */
  keyValueTestId?: string
  /** The style of the key. */
  textStyle?: StyleProp<TextStyle>
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Spacing.XS,
  },
  key: { marginRight: Spacing.M },
})

export const KeyValue = ({ keyString, children, keyValueTestId: id, textStyle }: KeyValueProps) => (
  <View testID={id} style={styles.row}>
    <Text fontStyle={FontStyle.MEDIUM} textTestId={`${id}-text`} style={[styles.key, textStyle]}>
      {keyString}
    </Text>
    <View style={rowEnd}>{children}</View>
  </View>
)
