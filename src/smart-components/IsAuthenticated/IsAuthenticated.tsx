import { useEffect, useEffectEvent, type PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { navigate } from '@/navigation/service/navigationService'
import { AccountStackScreens, MainTabsScreens } from '@/navigation/service/routes'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { useReturnToScreen } from '@/navigation/service/useReplaceScreen'
import { useAuthentication } from '@/utils/authentication'

type IsAuthenticatedProps = PropsWithChildren<{ testId?: string; containerStyles?: StyleProp<ViewStyle> }>

/** Stands around screens that only who is signed in may see, and leads everybody else away. */
export function IsAuthenticated({
  testId = 'is-authenticated-overlay-loader',
  containerStyles,
  children,
}: IsAuthenticatedProps) {
  const { loading, user, refreshAuth } = useAuthentication()
  const returnToScreen = useReturnToScreen()
  const isGuest = !loading && !user

  useOnFocus(() => void refreshAuth())

  const leave = useEffectEvent(() => {
    navigate(MainTabsScreens.HOME)
    returnToScreen(AccountStackScreens.ACCOUNT)
  })
  useEffect(() => {
    if (isGuest) leave()
  }, [isGuest])

  return (
    <OverlayLoader loading={loading || !user} overlayLoaderTestId={testId} containerStyles={containerStyles}>
      {children}
    </OverlayLoader>
  )
}
