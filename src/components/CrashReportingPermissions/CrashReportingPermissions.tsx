/*
 * Asks the user for permission to send crash details and hands the answer to one of two callbacks.
 * Showing the panel is tracked as a screen view. It keeps no state and does not hide itself after
 * an answer, so the caller has to remove it.
 */
import { StyleSheet, View } from 'react-native'
import { trackViewScreen } from '@/analytics/track'
import { screenSize } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useOnMount } from '@/utils/useOnMount'
import { Button, type ButtonProps } from '../Button/Button'
import { Text } from '../Text/Text'
import { CrashReportingPermissionsIcon } from './CrashReportingPermissionsIcon'

type CrashReportingPermissionsProps = { onApprove: () => void; onReject: () => void }

/**
 * Measured once, when the module loads, so a later change of the screen's height does not resize
 * the icon. A height of 800 gives 80.
 */
const iconSize = screenSize().height / 10

const styles = StyleSheet.create({
  panel: { marginHorizontal: Spacing.M },
  icon: { alignSelf: 'center', margin: Spacing.S },
  description: { marginVertical: Spacing.M },
  button: { flexGrow: 0, marginVertical: Spacing.XS },
})

type AnswerProps = { type: ButtonProps['type']; text: string; testID: string; onPress: () => void }

/**
 * Both answers share this button, so they differ only in type, text, test id and handler. The
 * text's test id is derived from the button's. The arrow function calls the handler without
 * passing on any press arguments.
 */
const Answer = ({ type, text, testID, onPress }: AnswerProps) => (
  <Button
    type={type}
    touchableTestId={testID}
    textTestId={`${testID}-text`}
    text={text}
    onPress={() => onPress()}
    style={styles.button}
  />
)

/** Asks whether crash details may be sent. The caller stores the answer. */
export function CrashReportingPermissions({ onApprove, onReject }: CrashReportingPermissionsProps) {
  // Runs on mount, so rendering again does not count as another view. `void` drops the result, so
  // the callback returns nothing to the hook.
  useOnMount(() => void trackViewScreen('Crash reporting permissions'))
  const iconColour = useColour(Colours.INTERACTIVE)
  return (
    <View testID="crash-reporting-permissions-container" style={styles.panel}>
      <Text fontStyle={FontStyle.HEADING_ONE} textTestId="crash-reporting-permissions-title">
        {translateTemplate`Sorry to interrupt`}
      </Text>
      <CrashReportingPermissionsIcon color={iconColour} size={iconSize} style={styles.icon} />
      <Text textTestId="crash-reporting-permissions-description" style={styles.description}>
        {translateTemplate`Help us to keep your experience smooth by allowing the app to send us details if things go wrong. This will help us to fix any problems if they arise.`}
      </Text>
      <Answer
        type="primary"
        text={translateTemplate`I'm ok with that`}
        testID="crash-reporting-permissions-accept-touchable"
        onPress={onApprove}
      />
      <Answer
        type="secondary"
        text={translateTemplate`I'd rather not`}
        testID="crash-reporting-permissions-reject-touchable"
        onPress={onReject}
      />
    </View>
  )
}
