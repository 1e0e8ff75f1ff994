import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { READ_LIMIT } from '@/backend/timeLimit'
import { openLink } from '@/navigation/service/openLink'
import { device } from '@/platform/device'
import { WebPage } from '@/platform/webPage'
import type { WebPageProps } from '@/platform/webPage/types'
import { useRegionConfig } from '@/regional/regionConfig'
import { OverlayError } from '../Overlay/OverlayError'
import { OverlayLoader } from '../Overlay/OverlayLoader'
import { cookieHeader, cookiesFor, cookieScript, scriptFor, styleScript, type Cookies } from './pageAccess'
import { useAllowedCookies } from './useAllowedCookies'

type WebViewProps = Omit<WebPageProps, 'testID' | 'onLoadProgress'> & {
  /** These are set before the content loads. Only pages of the source's origin get the cookies and the scripts. */
  cookies?: Cookies
  /** A style sheet that wins over the page's own. */
  overrideCSS?: string
  /** The opacity of the loader. */
  opacity?: number
  /** Keeps the loader up. */
  isLoading?: boolean
  webviewTestId?: string
}

const ignore = () => {}

/** The web view loads these addresses itself. All other links go to the app or the system. */
const isWebAddress = (url: string) => /^(https?|about):/i.test(url)

/** Shows a web page in the app. Without `onError` it shows its own error notice with a retry. */
export function WebView({
  source,
  cookies = {},
  overrideCSS,
  injectedJavaScript,
  injectedJavaScriptBeforeContentLoaded,
  onLoadStart,
  onLoadEnd,
  onError,
  onMessage = ignore,
  onShouldStartLoadWithRequest,
  opacity = 0.8,
  isLoading = false,
  webviewTestId,
  ...rest
}: WebViewProps) {
  const { sitePrefix } = useRegionConfig().regionConfig
  const [isPageLoading, setPageLoading] = useState(true)
  const [attempt, setAttempt] = useState(0)
  const [hasFailed, setFailed] = useState(false)
  /** The page's text is there, but perhaps not yet its pictures and scripts. */
  const hasText = useRef('html' in source)
  const retry = () => {
    hasText.current = 'html' in source
    setFailed(false)
    setPageLoading(true)
    setAttempt(attempt + 1)
  }
  const handleLoadEnd: WebPageProps['onLoadEnd'] = (event) => {
    setPageLoading(event.nativeEvent.loading)
    onLoadEnd?.(event)
  }
  const handleError: WebPageProps['onError'] = (event) => {
    setPageLoading(event.nativeEvent.loading)
    setFailed(true)
    onError?.(event)
  }

  const endWait = useEffectEvent(() => {
    const url = 'uri' in source ? source.uri : ''
    const event = { nativeEvent: { url, loading: false, description: 'The page did not answer in time.' } }
    if (!hasText.current) handleError(event)
    handleLoadEnd(event)
  })
  // The timeout starts with the loader, not at a load start event: Android sends none for a page that never answers.
  useEffect(() => {
    if (!isPageLoading) return undefined
    const timer = setTimeout(() => endWait(), READ_LIMIT)
    return () => clearTimeout(timer)
  }, [isPageLoading, attempt])

  const allowed = useAllowedCookies(cookies)
  const own = cookiesFor(source, allowed ?? {}, sitePrefix)
  const withCookies =
    'uri' in source ? { ...source, headers: { ...source.headers, ...cookieHeader(own) } } : source

  const mayLoad: WebPageProps['onShouldStartLoadWithRequest'] = (request, load) => {
    if (onShouldStartLoadWithRequest?.(request, load) === false) return false
    // An iPhone also asks about what a frame shows.
    if ((device.os === 'ios' && !request.isTopFrame) || isWebAddress(request.url)) return true
    void openLink(request.url, { mayAct: false, loadHere: load })
    return false
  }

  return (
    <OverlayError
      showError={hasFailed && !onError}
      overlayErrorTestId="webview-overlay-error"
      onPressCta={retry}
    >
      <OverlayLoader
        loading={isLoading || isPageLoading}
        opacity={opacity}
        overlayLoaderTestId="webview-overlay-loader"
      >
        {allowed && (
          <WebPage
            key={attempt}
            testID={webviewTestId}
            applicationNameForUserAgent={`FERNAPP-${device.os.toUpperCase()}`}
            source={withCookies}
            injectedJavaScriptBeforeContentLoaded={scriptFor(
              source,
              cookieScript(own),
              injectedJavaScriptBeforeContentLoaded,
            )}
            injectedJavaScript={scriptFor(source, styleScript(overrideCSS), injectedJavaScript)}
            onLoadStart={(event) => {
              setPageLoading(event.nativeEvent.loading)
              onLoadStart?.(event)
            }}
            onLoadProgress={({ nativeEvent }) => void (hasText.current = nativeEvent.progress > 0.11)}
            onLoadEnd={handleLoadEnd}
            onError={handleError}
            onMessage={onMessage}
            onShouldStartLoadWithRequest={mayLoad}
            {...rest}
          />
        )}
      </OverlayLoader>
    </OverlayError>
  )
}
