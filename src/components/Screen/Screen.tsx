import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import type { ScreenName } from '@/analytics/screenNames'
import { trackScreens, trackViewScreen } from '@/analytics/track'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { useOpenEdges } from '@/navigation/service/useOpenEdges'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { ErrorBoundary } from '../ErrorBoundary/ErrorBoundary'
import { Text } from '../Text/Text'
import { SystemBar } from './SystemBar'

export type ScreenProps = PropsWithChildren<{
  /** Recorded each time that the screen gains focus; null records nothing. */
  analyticsName: ScreenName | null
  screenTestId?: string
  style?: StyleProp<ViewStyle>
  /** Lets the content run under the system's bars at the top and the bottom. */
  edgeToEdge?: boolean
  /** Lets the content run under the display cut-out, which is at the side of a phone in landscape. */
  sideToSide?: boolean
}>

const sheet = createStyles({
  screen: { flex: 1, backgroundColor: Colours.BACKGROUND },
  fallback: { padding: Spacing.M },
  description: { marginVertical: Spacing.M },
})

export function ScreenFallback() {
  const styles = useStyles(sheet)
  return (
    <View style={styles.fallback}>
      <Text textTestId="screen-fallback-title" fontStyle={FontStyle.HEADING_TWO}>
        {translateTemplate`Sorry!`}
      </Text>
      <View style={styles.description}>
        <Text textTestId="screen-fallback-description">
          {translateTemplate`There was an issue with this page. We've been notified and will fix it as soon as possible. Please feel free to use the rest of the app as normal.`}
        </Text>
      </View>
    </View>
  )
}

/** The frame of every screen that the content service does not lay out. */
export function Screen(props: ScreenProps) {
  const { analyticsName, screenTestId, style, edgeToEdge = false, sideToSide = false, children } = props
  const styles = useStyles(sheet)
  const openEdges = useOpenEdges()
  const edges = openEdges.filter((edge) => !(edge === 'left' || edge === 'right' ? sideToSide : edgeToEdge))

  useOnFocus(() => {
    if (analyticsName === null) return
    trackViewScreen(analyticsName)
    trackScreens(analyticsName)
  })

  return (
    <SafeAreaView testID={screenTestId} edges={edges} style={[styles.screen, style]}>
      <SystemBar />
      <ErrorBoundary fallback={<ScreenFallback />}>{children}</ErrorBoundary>
    </SafeAreaView>
  )
}
