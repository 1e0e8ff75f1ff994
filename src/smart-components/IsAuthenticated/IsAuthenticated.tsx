/*
 * Guards screens by the state of the sign-in. Each time the screen gains focus it asks for a fresh
 * check, and a loader covers the content until a user is known. A settled answer without a user
 * sends the shopper home and resets the account stack, whereas a check that got no answer shows an
 * error with a retry.
 */
import { useEffect, useEffectEvent, useState, type PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { navigate } from '@/navigation/service/navigationService'
import { AccountStackScreens, MainTabsScreens } from '@/navigation/service/routes'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { useReturnToScreen } from '@/navigation/service/useReplaceScreen'
import { useAuthentication } from '@/utils/authentication'

type IsAuthenticatedProps = PropsWithChildren<{ testId?: string; containerStyles?: StyleProp<ViewStyle> }>

/** Wraps screens that require a signed-in shopper, and redirects everybody else. */
export function IsAuthenticated({
  testId = 'is-authenticated-overlay-loader',
  containerStyles,
  children,
}: IsAuthenticatedProps) {
  const { loading, user, isUnanswered, refreshAuth } = useAuthentication()
  const returnToScreen = useReturnToScreen()
  // An unanswered check is not a guest: after a network failure the shopper stays on the screen
  // and can try again.
  const isGuest = !loading && !user && !isUnanswered

  // The loader covers the screen from the start. Otherwise cached content would flash before it.
  const [hasAsked, setAsked] = useState(false)
  // Once set, hasAsked stays true, so on later visits only loading or a missing user brings the
  // loader back.
  useOnFocus(() => {
    setAsked(true)
    void refreshAuth()
  })

  // As an effect event it uses the current navigation functions without being a dependency, so the
  // effect below runs when isGuest changes and not on every render. Home is selected first, then
  // the account stack is cut back to its first page.
  const leave = useEffectEvent(() => {
    navigate(MainTabsScreens.HOME)
    returnToScreen(AccountStackScreens.ACCOUNT)
  })
  useEffect(() => {
    if (isGuest) leave()
  }, [isGuest])

  // The error wraps the loader, because without a user the loader stays on even when loading has
  // ended. The same condition keeps the content covered for a guest while the redirect runs.
  return (
    <OverlayError
      overlayErrorTestId={`${testId}-error`}
      showError={isUnanswered && !loading}
      onPressCta={() => void refreshAuth()}
    >
      <OverlayLoader
        loading={loading || !user || !hasAsked}
        overlayLoaderTestId={testId}
        containerStyles={containerStyles}
      >
        {children}
      </OverlayLoader>
    </OverlayError>
  )
}
