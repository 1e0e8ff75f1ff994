/*
 * Shows the app's version and turns repeated presses on it into a hidden way to the developer
 * menu. The version is read asynchronously after mounting and kept in state. The presses are
 * counted by the wrapper, and the feature flag is checked when it reports that enough were made.
 */
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { Screen } from '@/components/Screen/Screen'
import { SecretAction } from '@/components/SecretAction/SecretAction'
import { Text } from '@/components/Text/Text'
import { navigate } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { getAppVersionIdentifier } from '@/utils/release'

const versionText = (version: string) => translateTemplate`Version ${version}`

/** The settings' last line, which is also the way to the developer menu. */
export function StandInSettings() {
  // The flag does not change what is shown. While it is off, ten presses simply lead nowhere.
  const hasDevMenu = useFeatureEnabled(DecisionKeys.SECRET_DEV_MENU)
  // Empty until the identifier has been read, so the first render shows the label without a
  // number.
  const [version, setVersion] = useState('')
  // `void` makes the effect return undefined, because React would take a returned promise for a
  // cleanup function.
  useEffect(() => void getAppVersionIdentifier().then(setVersion), [])
  return (
    <Screen analyticsName={null} screenTestId="stand-in-settings" edgeToEdge>
      <View style={{ alignItems: 'center', padding: Spacing.L }}>
        <SecretAction
          triggerAfterPresses={10}
          touchableTestId="settings-secret-dev-menu-action"
          onSecretPress={() => hasDevMenu && navigate(MainStackScreens.SECRET_DEV_MENU)}
        >
          <Text textTestId="settings-version">{versionText(version)}</Text>
        </SecretAction>
      </View>
    </Screen>
  )
}
