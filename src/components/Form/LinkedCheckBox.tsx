import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { FauxLink, type FauxLinkProps } from '../FauxLink/FauxLink'
import { Text, type TextProps } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'
import { FormCheckBox, type FormCheckBoxProps } from './FormCheckBox'

type LinkedCheckBoxProps = Omit<FormCheckBoxProps, 'label' | 'disabled' | 'onChange' | 'style'> & {
  onChange(value: boolean): void
  /** The label. */
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { marginRight: 0 },
  label: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
})

/**
 * A tick box whose label holds links. It stands beside the box and not in it: links in there are out of reach of keys
 * and screen readers. A press between the links counts as one on the box.
 */
export function LinkedCheckBox({ children, style, ...box }: LinkedCheckBoxProps) {
  return (
    <View style={[styles.row, style]}>
      <FormCheckBox {...box} style={styles.box} />
      <Touchable
        accessible={false}
        focusable={false}
        activeOpacity={1}
        onPress={() => box.onChange(!box.value)}
        style={styles.label}
      >
        {children}
      </Touchable>
    </View>
  )
}

/** What stands between the links. The box itself says all this to who does not see it. */
const Words = (props: TextProps) => (
  <View aria-hidden>
    <Text {...props} />
  </View>
)

/** Takes only what is pressed on its own words: other lines of the label lie close above and below. */
const Link = (props: FauxLinkProps) => <FauxLink {...props} hitSlop={0} />

LinkedCheckBox.Words = Words
LinkedCheckBox.Link = Link
