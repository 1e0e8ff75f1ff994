/*
 * Renders a row with a coloured icon block on the left and a bordered text box on the right. The
 * alert's type picks the icon and the colour from a table, with info as the fallback, and the text
 * goes to TextWidget unchanged.
 */
import { View } from 'react-native'
import { AlertErrorIcon } from '@/components/icons/AlertErrorIcon'
import { AlertInfoIcon } from '@/components/icons/AlertInfoIcon'
import { AlertSuccessIcon } from '@/components/icons/AlertSuccessIcon'
import { WarningTriangleIcon } from '@/components/icons/WarningTriangleIcon'
import { ownEntry } from '@/composer/ownEntry'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { TextWidget } from '../Text/TextWidget'

type GlobalAlertProps = {
  properties?: { type?: 'error' | 'warning' | 'success' | 'info'; text?: string }
  testID?: string
}

/**
 * Kept apart from the table because it is also the fallback for a type without an entry.
 */
const info = { Icon: AlertInfoIcon, color: Colours.INFO_ALERT }
const configs = {
  error: { Icon: AlertErrorIcon, color: Colours.ERROR_ALERT },
  warning: { Icon: WarningTriangleIcon, color: Colours.WARNING_ALERT },
  success: { Icon: AlertSuccessIcon, color: Colours.SUCCESS_ALERT },
  info,
}

/**
 * The row clips its children, which rounds the left corners of the icon block. The box draws its
 * own rounded border on the right and none on the left, where it meets the icon block.
 */
const sheet = createStyles({
  alert: { flexDirection: 'row', overflow: 'hidden', borderRadius: BorderRadius.MEDIUM },
  icon: { justifyContent: 'center', paddingHorizontal: Spacing.S },
  box: {
    flex: 1,
    justifyContent: 'center',
    padding: Spacing.M,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderColor: Colours.LIGHT_GREY,
    borderTopRightRadius: BorderRadius.MEDIUM,
    borderBottomRightRadius: BorderRadius.MEDIUM,
    backgroundColor: { light: Colours.WHITE, dark: Colours.BACKGROUND_DARK_ALTERNATIVE },
  },
})

/** Shows a message to all shoppers, in a colour that reflects its urgency. */
export function GlobalAlert({ properties, testID = 'global-alert' }: GlobalAlertProps) {
  const { type, text } = properties ?? {}
  const styles = useStyles(sheet)
  // Content may name a type that is not in the table. Without the fallback, destructuring an
  // undefined entry would throw.
  const { Icon, color } = ownEntry(configs, type) ?? info
  return (
    <View testID={testID} style={styles.alert}>
      <View testID={`${testID}-icon`} style={[styles.icon, { backgroundColor: color }]}>
        <Icon color={Colours.WHITE} />
      </View>
      <View style={styles.box}>
        <TextWidget properties={{ text, size: 'sm', accessibility: { testID: `${testID}-text` } }} />
      </View>
    </View>
  )
}
