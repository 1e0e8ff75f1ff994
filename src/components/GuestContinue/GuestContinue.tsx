/*
 * Shows the word "or" above a link for going on as a guest. The caller owns the loading state:
 * pressing the link only calls back, and the link stays until the caller sets the flag.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FauxLink } from '../FauxLink/FauxLink'
import { Text } from '../Text/Text'

type GuestContinueProps = {
  onContinue(): void
  /**
   * While true, a spinner replaces the link, so it can't be pressed a second time.
   */
  loading: boolean
  /** Makes the colours follow the colour scheme. Turn it off on a background that is always light. */
  supportDarkMode: boolean
}

/**
 * The last style applies only when dark mode support is off; the spinner then gets the same
 * colour.
 */
const styles = StyleSheet.create({
  group: { alignItems: 'center' },
  or: { marginBottom: Spacing.S, textAlign: 'center' },
  onLight: { color: Colours.INTERACTIVE_LIGHT },
})

/** Lets the shopper continue without signing in. */
export function GuestContinue({ onContinue, loading, supportDarkMode }: GuestContinueProps) {
  return (
    <View style={styles.group}>
      <Text
        textTestId="authentication-prompt-actions-break-label"
        display={supportDarkMode ? undefined : 'dark'}
        style={styles.or}
      >
        {translateTemplate`or`}
      </Text>
      {loading ? (
        <ActivityIndicator color={supportDarkMode ? undefined : Colours.INTERACTIVE_LIGHT} />
      ) : (
        <FauxLink
          text={translateTemplate`Continue as guest`}
          onPress={onContinue}
          textStyle={!supportDarkMode && styles.onLight}
          fauxLinkTestId="authentication-prompt-actions-guest-link"
        />
      )}
    </View>
  )
}
