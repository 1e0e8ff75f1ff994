import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import type { ScreenName } from '@/analytics/screenNames'
import { trackScreens, trackViewScreen } from '@/analytics/track'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { ScreenFallback } from '@/components/Screen/Screen'
import { SystemBar } from '@/components/Screen/SystemBar'
import { ownEntry } from '@/composer/ownEntry'
import { backgrounds, coloursOf } from '@/composer/style/presets'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { Colours, type ColourPair } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Background } from '../Background/Background'

type ScreenProperties = {
  backgroundColor?: keyof typeof backgrounds
  /** Used only when the background is "White". */
  backgroundColor2?: Partial<ColourPair>
  /** The name under which screen views are tracked. With null, none are tracked. */
  analyticsName?: string | null
}

type ScreenWidgetProps = PropsWithChildren<{
  properties?: ScreenProperties
  /** Used when the properties name no analytics name. */
  name?: string
  /** Lets the content extend under the status bar. */
  edgeToEdge?: boolean
  loading?: boolean
  error?: boolean
  refetch?: () => void
  /** Styles the content. */
  style?: StyleProp<ViewStyle>
  testID?: string
}>

const backgroundOf = ({ backgroundColor, backgroundColor2 }: ScreenProperties): ColourPair =>
  backgroundColor === 'White'
    ? coloursOf(backgroundColor2, Colours.BACKGROUND)
    : (ownEntry(backgrounds, backgroundColor) ?? Colours.BACKGROUND)

/** Mounted only once there is a name. The home page has none until its layout arrives, and is tracked from then on. */
function ScreenViews({ name }: { name: string }) {
  useOnFocus(() => {
    trackViewScreen(name as ScreenName) // the name comes from the layout
    trackScreens(name)
  })
  return null
}

/** The frame of every page that the content service lays out. */
export function ScreenWidget({
  properties = {},
  name,
  edgeToEdge = true,
  loading = false,
  error = false,
  refetch,
  style,
  testID = 'screen',
  children,
}: ScreenWidgetProps) {
  const backgroundColor = useColour(backgroundOf(properties))
  const { analyticsName = name } = properties

  return (
    <SafeAreaView
      testID={testID}
      edges={edgeToEdge ? ['left', 'right'] : ['top', 'left', 'right']}
      style={{ flex: 1, backgroundColor }}
    >
      <SystemBar />
      {!!analyticsName && <ScreenViews name={analyticsName} />}
      <ErrorBoundary fallback={<ScreenFallback />}>
        <OverlayLoader
          loading={loading}
          overlayLoaderTestId={`${testID}-overlay-loader`}
          containerStyles={{ backgroundColor }}
        >
          <OverlayError
            showError={error && !loading}
            overlayErrorTestId={`${testID}-overlay-error`}
            onPressCta={refetch}
            containerStyles={{ backgroundColor }}
          >
            <Background style={[{ backgroundColor }, style]}>{children}</Background>
          </OverlayError>
        </OverlayLoader>
      </ErrorBoundary>
    </SafeAreaView>
  )
}
