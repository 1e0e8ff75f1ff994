import type { WebViewProps } from 'react-native-webview'

export type PageSource =
  { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string }

/**
 * A page that is about to load. `isTopFrame` is false when it is embedded in another page. Android asks about such a frame
 * only if it leads to another app.
 */
export type PageRequest = { url: string; isTopFrame: boolean }

type PageEvent<More = unknown> = { nativeEvent: { url: string; loading: boolean } & More }

export type WebPageProps = Pick<
  WebViewProps,
  'applicationNameForUserAgent' | 'enableApplePay' | 'incognito' | 'nestedScrollEnabled' | 'style' | 'testID'
> & {
  /** Changing the source reloads the view. The headers, including cookies, are sent with the first request only. */
  source: PageSource
  /** Both scripts run in every page that loads, whatever its origin. */
  injectedJavaScriptBeforeContentLoaded?: string
  injectedJavaScript?: string
  onLoadStart?: (event: PageEvent) => void
  /**
   * Tells the share of the page that has loaded. Phones begin at 0.1, which Android may round to a little more, and go on as
   * soon as its text arrives.
   */
  onLoadProgress?: (event: PageEvent<{ progress: number }>) => void
  /** This is also called after a failure. */
  onLoadEnd?: (event: PageEvent) => void
  /** On phones, `preventDefault` keeps the page in place of the library's message. */
  onError?: (event: PageEvent<{ description: string }> & { preventDefault?(): void }) => void
  /** Called when the system has killed the page, as phones do in the background. Without a handler the page reloads. */
  onLost?: () => void
  /** Receives what the page sends through `ReactNativeWebView.postMessage`. */
  onMessage?: (event: PageEvent<{ data: string }>) => void
  /**
   * Called for each page that the shopper or a script wants to open, of any scheme. Return false to block it. A frame may
   * always show content that its page brings along, as checks of a card do.
   *
   * `load` opens another web address instead. As in browsers it does nothing for a frame, which could otherwise replace the
   * whole page with its own, without a press.
   */
  onShouldStartLoadWithRequest?: (request: PageRequest, load: (address: string) => void) => boolean
  /** Without this handler, a link that asks for a new window loads in place. */
  onOpenWindow?: (event: { nativeEvent: { targetUrl: string } }) => void
}
