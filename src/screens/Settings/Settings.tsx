import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { Screen } from '@/components/Screen/Screen'
import { SecretAction } from '@/components/SecretAction/SecretAction'
import { SwitchText } from '@/components/SwitchText/SwitchText'
import { Text } from '@/components/Text/Text'
import { usePermissions } from '@/hooks/usePermissions'
import { push } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { getAppVersionIdentifier } from '@/utils/release'

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: SPACING_OUTSIDE },
  permissions: { flexGrow: 1 },
  title: { marginBottom: Spacing.M },
  version: { alignItems: 'center', paddingVertical: Spacing.M },
  versionText: { color: Colours.MEDIUM_GREY },
})

const versionText = (version: string) => translateTemplate`Version ${version}`

/** Shows the app's permissions and its version. The version also opens the developer menu. */
export function Settings() {
  const { permissions, askForPushPermissionToggle, askForLocationPermissionToggle } = usePermissions()
  const hasDevMenu = useFeatureEnabled(DecisionKeys.SECRET_DEV_MENU)
  const [version, setVersion] = useState('')
  useEffect(() => void getAppVersionIdentifier().then(setVersion), [])

  return (
    <Screen analyticsName="Settings" screenTestId="settings">
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.permissions}>
          <Text
            textTestId="settings-title"
            fontStyle={FontStyle.HEADING_TWO}
            accessibilityRole="header"
            style={styles.title}
          >
            {translateTemplate`Permissions`}
          </Text>
          <SwitchText
            text={translateTemplate`Push notifications`}
            value={permissions.hasPushPermission}
            onChange={() => void askForPushPermissionToggle()}
            switchTextTestId="settings-push-preferences"
          />
          <SwitchText
            text={translateTemplate`Location services`}
            value={permissions.hasLocationPermission}
            onChange={() => void askForLocationPermissionToggle()}
            switchTextTestId="settings-location-preferences"
          />
        </View>
        <View style={styles.version}>
          <SecretAction
            triggerAfterPresses={10}
            touchableTestId="settings-secret-dev-menu-action"
            onSecretPress={() => hasDevMenu && push(MainStackScreens.SECRET_DEV_MENU)}
          >
            <Text
              textTestId="settings-app-version-text"
              fontStyle={FontStyle.SMALL}
              style={styles.versionText}
            >
              {versionText(version)}
            </Text>
          </SecretAction>
        </View>
      </ScrollView>
    </Screen>
  )
}
