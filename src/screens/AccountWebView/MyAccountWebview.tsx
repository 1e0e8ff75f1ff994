import { useState } from 'react'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { Screen } from '@/components/Screen/Screen'
import { overrideCSS } from '@/components/WebView/overrideCSS'
import type { Cookies } from '@/components/WebView/pageAccess'
import { WebView } from '@/components/WebView/WebView'
import { useRefreshShopperOnLeave } from '@/hooks/useRefreshShopperOnLeave'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { useLocalisation } from '@/regional/locales'
import { useRegionConfig } from '@/regional/regionConfig'
import { IsAuthenticated } from '@/smart-components/IsAuthenticated/IsAuthenticated'
import { useAuthentication } from '@/utils/authentication'
import { useOnMount } from '@/utils/useOnMount'
import { accountCookies } from './accountCookies'

type MyAccountWebviewProps = {
  /** The start of the screen's name in analytics. */
  screen: string
  /** The path is relative to the site's "/my-account/". */
  path: string
}

function AccountPage({ path }: Pick<MyAccountWebviewProps, 'path'>) {
  const { languageCode } = useLocalisation().locales
  const { sitePrefix } = useRegionConfig().regionConfig
  const isFocused = useIsFocused()
  const [cookies, setCookies] = useState<Cookies>()
  useOnMount(() => void accountCookies().then(setCookies))

  if (!cookies) return <OverlayLoader loading />
  return (
    <WebView
      // The page is reloaded after it was left: its data may have changed, and someone else may be using the device.
      key={isFocused ? 'webview-active' : 'webview-inactive'}
      webviewTestId="account-webview"
      source={{ uri: `${sitePrefix}/my-account/${path}` }}
      cookies={{
        locale: languageCode,
        'fhx-cookie-consent': 'ALL',
        fh_feature_scv_auth0: 'true',
        ...cookies,
      }}
      overrideCSS={overrideCSS}
      incognito
    />
  )
}

/** Shows an account page of the site, signed in as the app's shopper. */
export function MyAccountWebview({ screen, path }: MyAccountWebviewProps) {
  const { user } = useAuthentication()
  useRefreshShopperOnLeave()
  return (
    <IsAuthenticated>
      <Screen analyticsName={`${screen} - Webview`} screenTestId="account-webview-screen">
        {user && <AccountPage key={user.id} path={path} />}
      </Screen>
    </IsAuthenticated>
  )
}
