import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { getAppVersionIdentifier } from '@/utils/release'
import manifest from '@/platform/manifest.json'

const sheet = createStyles({
  screen: { backgroundColor: { light: Colours.BRAND_PRIMARY, dark: Colours.BACKGROUND_DARK } },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacing.L },
  line: {
    width: Spacing.XL,
    height: Spacing.XS,
    marginVertical: Spacing.M,
    backgroundColor: Colours.LIGHT_GREEN,
  },
})

const versionText = (version: string) => translateTemplate`Version ${version}`

/** Stands where start-up and the tabs will be: the brand, and which version of the app runs. */
export function StandInFirstScreen() {
  const styles = useStyles(sheet)
  const [version, setVersion] = useState('')
  useEffect(() => void getAppVersionIdentifier().then(setVersion), [])
  return (
    <Screen analyticsName="Home" screenTestId="first-screen" style={styles.screen}>
      <View style={styles.content}>
        <Text fontStyle={FontStyle.HEADING_ONE} display="light" accessibilityRole="header">
          {manifest.displayName}
        </Text>
        <View style={styles.line} />
        <Text fontStyle={FontStyle.SMALL} display="light" textTestId="first-content">
          {versionText(version)}
        </Text>
      </View>
    </Screen>
  )
}
