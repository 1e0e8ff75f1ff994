/*
 * Renders a labelled switch at the end of a row. It holds no state and filters nothing itself: the
 * parent supplies the value and gets each change through `onChange`.
 */
import { StyleSheet, Switch, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { useDoubleTapGuard } from '@/navigation/service/useDoubleTapGuard'
import { switchColours } from '@/platform/switchColours'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontWeight } from '@/theme/typeScale'

/**
 * The parent must store what `onChange` reports and pass it back as `value`, or the switch returns
 * to its former position.
 */
type InStockInStoreTodayProps = { value: boolean; onChange(value: boolean): void }

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacing.S,
    minHeight: 44,
  },
  label: { fontWeight: FontWeight.SEMI_BOLD },
})

/** Leaves out stores that do not have the product. */
export function InStockInStoreToday({ value, onChange }: InStockInStoreTodayProps) {
  const interactive = useColour(Colours.INTERACTIVE)
  // Used twice, because the visible text is a separate element and does not give the switch a name
  // for screen readers.
  const label = translateTemplate`In stock in store today`
  return (
    <View collapsable={false} style={[styles.row, { pointerEvents: useDoubleTapGuard() }]}>
      <Text style={styles.label}>{label}</Text>
      <Switch
        testID="find-in-store-in-stock-switch"
        accessibilityLabel={label}
        value={value}
        onValueChange={onChange}
        {...switchColours(interactive)}
      />
    </View>
  )
}
