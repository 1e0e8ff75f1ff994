import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { ChevronRightIcon } from '../icons/ChevronRightIcon'
import { Touchable } from '../Touchable/Touchable'

type SimpleListRowProps = {
  children?: ReactNode
  listRowTestId?: string
  onPress?: () => void
  accessibilityLabel?: string
  accessibilityHint?: string
  /** Shown at the start of the row. */
  Icon?: ReactNode
  /** Leaves out the chevron. */
  hideIconEnd?: boolean
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.S + Spacing.XS },
  icon: { flexShrink: 0, marginRight: Spacing.S },
  content: { flexDirection: 'row', flexWrap: 'wrap', flexGrow: 1, flexShrink: 1 },
  chevron: { flexShrink: 0, marginLeft: Spacing.S },
})

export function SimpleListRow(props: SimpleListRowProps) {
  const { onPress, Icon, listRowTestId: id } = props
  const interactive = useColour(Colours.INTERACTIVE)
  return (
    <Touchable
      touchableTestId={id}
      accessible
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      onPress={() => onPress?.()}
      style={[styles.row, props.style]}
    >
      {Icon && (
        <View testID={`${id}-icon`} style={styles.icon}>
          {Icon}
        </View>
      )}
      <View style={styles.content}>{props.children}</View>
      {!props.hideIconEnd && (
        <ChevronRightIcon svgTestID={`${id}-arrow`} size={24} color={interactive} style={styles.chevron} />
      )}
    </Touchable>
  )
}
