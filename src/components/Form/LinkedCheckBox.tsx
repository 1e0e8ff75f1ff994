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
 * A tick box whose label contains links. The label is beside the box, not inside it, where the keyboard and screen
 * readers could not reach the links. A press between the links toggles the box.
 */
export function LinkedCheckBox({ children, style, ...box }: LinkedCheckBoxProps) {
  return (
    <View style={[styles.row, style]}>
      <FormCheckBox {...box} style={styles.box} />
      <Touchable
        accessible={false}
        focusable={false}
        activeOpacity={1}
        isSingle
        onPress={() => box.onChange(!box.value)}
        style={styles.label}
      >
        {children}
      </Touchable>
    </View>
  )
}

/** The text between the links. Screen readers skip it, because the box's own label already contains it. */
const Words = (props: TextProps) => (
  <View aria-hidden>
    <Text {...props} />
  </View>
)

/** This link has no extra touch area, because other lines of the label are close above and below it. */
const Link = (props: FauxLinkProps) => <FauxLink {...props} hitSlop={0} />

LinkedCheckBox.Words = Words
LinkedCheckBox.Link = Link
