import { StyleSheet, Switch, View } from 'react-native'
import { useDoubleTapGuard } from '@/navigation/service/useDoubleTapGuard'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { switchColours } from '@/platform/switchColours'

type SwitchTextProps = {
  text: string
  /** The switch is controlled: it shows this value until the caller changes it in `onChange`. */
  value: boolean
  onChange: () => void
  switchTextTestId?: string
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.M,
    minHeight: 44,
  },
})

export function SwitchText({ text, value, onChange, switchTextTestId: id }: SwitchTextProps) {
  return (
    <View collapsable={false} style={[styles.row, { pointerEvents: useDoubleTapGuard() }]}>
      <Text fontStyle={FontStyle.HEADING_FOUR} textTestId={`${id}-text`}>
        {text}
      </Text>
      <Switch
        testID={`${id}-switch`}
        accessibilityLabel={text}
        value={value}
        onValueChange={onChange}
        {...switchColours(Colours.BRAND_PRIMARY)}
      />
    </View>
  )
}
