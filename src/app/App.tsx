import type { PropsWithChildren } from 'react'
import { KeyboardAvoidingView, View } from 'react-native'
import { Auth0Provider } from '@/authentication/Auth0Provider'
import { SignedOutAlert } from '@/authentication/SignedOutAlert'
import { Conductor } from '@/basket/Conductor'
import { BottomSheetComponent } from '@/components/BottomSheet/BottomSheet'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { KeyboardAccessory } from '@/components/KeyboardAccessory/KeyboardAccessory'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { SplashScreen } from '@/components/SplashScreen/SplashScreen'
import { MainStack } from '@/navigation/MainStack'
import { NavigationProvider } from '@/navigation/NavigationProvider'
import { crashReports } from '@/platform/crashReports'
import type { RoutingInstrumentation } from '@/platform/crashReports/types'
import { device } from '@/platform/device'
import { GestureRoot } from '@/platform/gestureRoot'
import { Coverable } from '@/platform/modalLayer'
import { webSession } from '@/platform/webSession'
import { RegionConfigProvider } from '@/regional/regionConfig'
import { FeedbackPrompt } from '@/smart-components/FeedbackPrompt/FeedbackPrompt'
import { Spacing } from '@/theme/sizes'
import { getSitePrefix } from '@/utils/buildConfiguration'
import { useLogger } from '@/utils/log'
import { withCodePush } from '@/utils/release'
import { useOnMount } from '@/utils/useOnMount'
import { LocalesProvider } from './LocalesProvider'
import { OutsideServices } from './OutsideServices'
import { Providers } from './Providers'
import { useRegion } from './startUp/useRegion'

/** The start-up error covers the whole window, so it needs a margin to keep clear of the system bars. */
const startError = { overlayErrorTestId: 'app-error', containerStyles: { marginVertical: Spacing.ML } }

const fill = { flex: 1 }

/**
 * On Android the window extends beneath the keyboard, so this frame ends above it. On iOS the scroll views make room
 * for the keyboard themselves.
 */
const Frame = ({ children }: PropsWithChildren) => (
  <GestureRoot style={fill}>
    <KeyboardAvoidingView enabled={device.os === 'android'} behavior="padding" style={fill}>
      {children}
    </KeyboardAvoidingView>
  </GestureRoot>
)

/** The navigation container reports routes to crash reporting through `routingInstrumentation`. */
type AppProps = { routingInstrumentation: RoutingInstrumentation }

function Root({ routingInstrumentation }: AppProps) {
  const { state, refetch, locales, translations, regionConfig } = useRegion()
  const log = useLogger()
  useOnMount(() => log.info({ scope: 'AppStart', message: 'App started and mounted' }))

  return (
    <Frame>
      <OutsideServices />
      <NavigationProvider
        routingInstrumentation={routingInstrumentation}
        sitePrefix={regionConfig?.sitePrefix ?? getSitePrefix()}
      >
        <ErrorBoundary fallback={(retry) => <OverlayError {...startError} showError onPressCta={retry} />}>
          <SplashScreen isShowing={state === 'pending'}>
            <OverlayError {...startError} showError={state === 'error'} onPressCta={refetch}>
              {state === 'finished' && regionConfig && (
                <Auth0Provider
                  domain={regionConfig.auth0_domain ?? ''}
                  clientId={regionConfig.auth0_clientId ?? ''}
                >
                  <RegionConfigProvider regionConfig={regionConfig}>
                    <LocalesProvider locales={locales} translations={translations}>
                      <Providers>
                        <FeedbackPrompt>
                          <Coverable>
                            <View onTouchStart={webSession.noteTouch} style={fill}>
                              <MainStack />
                            </View>
                          </Coverable>
                        </FeedbackPrompt>
                        <KeyboardAccessory />
                        <BottomSheetComponent />
                        <Conductor />
                        <SignedOutAlert />
                      </Providers>
                    </LocalesProvider>
                  </RegionConfigProvider>
                </Auth0Provider>
              )}
            </OverlayError>
          </SplashScreen>
        </ErrorBoundary>
      </NavigationProvider>
    </Frame>
  )
}

export const App = withCodePush<AppProps>(crashReports.wrapRoot(Root))
