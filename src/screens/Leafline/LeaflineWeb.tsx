import { useRef, useState } from 'react'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { Screen } from '@/components/Screen/Screen'
import { WebView } from '@/components/WebView/WebView'
import type { RouteParams } from '@/navigation/service/routeParams'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { device } from '@/platform/device'
import type { PageRequest, WebPageProps } from '@/platform/webPage/types'
import {
  isAnchor,
  isSamePage,
  isSite,
  openFromPage,
  pageAddress,
  removeTrailingSlash,
  shouldAllowNavigate,
} from './routeInterception'

type LeaflineWebProps = { route: { params?: RouteParams['Leafline:Web'] } }

const screenName = (path = 'Home') => `The Leafline Web (${path})` as const

/** Shows a page of the health magazine. Its links open in the app, the web view or the browser, as appropriate. */
export function LeaflineWeb({ route }: LeaflineWebProps) {
  const path = route.params?.path
  const page = pageAddress(path)
  const isFocused = useIsFocused()
  const isLoading = useRef(true)
  const [hasFailed, setFailed] = useState(false)
  const [attempt, setAttempt] = useState(0)

  const retry = () => {
    isLoading.current = true
    setFailed(false)
    setAttempt(attempt + 1)
  }
  // The tab's first page is preloaded, perhaps while the device was offline.
  useOnFocus(() => {
    if (hasFailed) retry()
  })

  const handleRouteInterception = ({ url, isTopFrame }: PageRequest) => {
    if (isSamePage(page, url) || isAnchor(page, url)) return true
    // An iPhone also asks about what a frame shows.
    if (device.os === 'ios' && !isTopFrame) return true
    // The loader covers the page, so this cannot be a press: it is a redirect by the site.
    if (isLoading.current && isSite(url)) return true
    // A covered page must not navigate anywhere.
    return isFocused && shouldAllowNavigate(removeTrailingSlash(url))
  }

  const handleOpenWindow: WebPageProps['onOpenWindow'] = ({ nativeEvent: { targetUrl } }) => {
    if (isFocused && shouldAllowNavigate(targetUrl)) openFromPage(targetUrl)
  }

  return (
    <Screen analyticsName={screenName(path)} screenTestId="leafline-article-screen" edgeToEdge>
      <OverlayError showError={hasFailed} overlayErrorTestId="leafline-error" onPressCta={retry}>
        <WebView
          key={attempt}
          webviewTestId="leafline-webview"
          source={{ uri: page, headers: { 'x-fhx-composer': 'true' } }}
          cookies={{ 'fhx-cookie-consent': 'ALL' }}
          opacity={1}
          // Android also reports a start when a page changes its own address: nothing loads then, and no end follows.
          onLoadStart={({ nativeEvent }) => void (isLoading.current = nativeEvent.loading)}
          onLoadEnd={() => void (isLoading.current = false)}
          onError={() => setFailed(true)}
          onShouldStartLoadWithRequest={handleRouteInterception}
          // iOS loads such pages in the same web view, so they pass through `handleRouteInterception`.
          onOpenWindow={device.os === 'android' ? handleOpenWindow : undefined}
        />
      </OverlayError>
    </Screen>
  )
}
