import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { eventBus } from '@/events/eventBus'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { AlertInfoIcon } from '../icons/AlertInfoIcon'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'
import { depositDescription, type Deposit } from './depositDescription'
import { DepositReturnIcon } from './DepositReturnIcon'
import { DepositReturnInformation } from './DepositReturnInformation'

type DepositReturnsLabelProps = Deposit & {
  /** The deposit amount that the default note mentions. */
  amount?: string | number
  /** Replaces the default note. It can be a text, or an element that is rendered as it is. */
  children?: ReactNode
  /** HTML. By default it is made of material and unit price. */
  description?: string
  /** The icon before the note; null leaves it out. */
  Icon?: ReactNode
  /** The icon of the information button; null leaves the button empty. */
  IconRight?: ReactNode
  style?: StyleProp<ViewStyle>
  /** The style of the note, if the note is a text. */
  textStyle?: StyleProp<TextStyle>
  testID?: string
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: Spacing.XS },
  button: { marginLeft: Spacing.XS },
})

const depositText = (amount: string | number) => translateTemplate`Deposit ${amount}`

/** A line about a deposit with a button that explains it in the bottom sheet. */
export function DepositReturnsLabel(props: DepositReturnsLabelProps) {
  const { amount, Icon, IconRight } = props
  const note = props.children ?? (amount && depositText(amount))
  const color = useColour(Colours.INTERACTIVE)
  const explain = () =>
    eventBus.emit('toggleBottomSheet', {
      children: <DepositReturnInformation description={props.description || depositDescription(props)} />,
    })
  return (
    <View testID={props.testID ?? 'deposit-returns-label'} style={[styles.row, props.style]}>
      {Icon !== null && (
        <View style={styles.icon}>{Icon ?? <DepositReturnIcon size={20} color={color} />}</View>
      )}
      {typeof note === 'string' ? (
        <Text fontStyle={FontStyle.SMALL} style={[{ color }, props.textStyle]}>
          {note}
        </Text>
      ) : (
        note
      )}
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={translateTemplate`Tap to view information about the deposit return scheme`}
        accessibilityHint={translateTemplate`Opens information about the deposit return scheme`}
        hitSlop={12}
        onPress={explain}
        style={styles.button}
      >
        {IconRight === undefined ? <AlertInfoIcon size={20} color={color} /> : IconRight}
      </Touchable>
    </View>
  )
}
