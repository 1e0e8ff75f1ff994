import type { WebViewProps } from 'react-native-webview'

export type PageSource =
  { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string }

/** A page that is about to load; not in the top frame when it is a part of another one. */
export type PageRequest = { url: string; isTopFrame: boolean }

type PageEvent<More = unknown> = { nativeEvent: { url: string; loading: boolean } & More }

export type WebPageProps = Pick<
  WebViewProps,
  'applicationNameForUserAgent' | 'enableApplePay' | 'incognito' | 'nestedScrollEnabled' | 'style' | 'testID'
> & {
  /** Another one loads anew. The headers, cookies among them, go out with its first request only. */
  source: PageSource
  /** Both scripts run in every page that loads, whosever it is. */
  injectedJavaScriptBeforeContentLoaded?: string
  injectedJavaScript?: string
  onLoadStart?: (event: PageEvent) => void
  /** After a failure too. */
  onLoadEnd?: (event: PageEvent) => void
  onError?: (event: PageEvent<{ description: string }>) => void
  /** The system has ended the page, as phones do in the background, and it would stay blank. Without this it begins anew. */
  onLost?: () => void
  /** What the page tells by `ReactNativeWebView.postMessage`. */
  onMessage?: (event: PageEvent<{ data: string }>) => void
  /** For each page that the shopper or a script wants to open, of any scheme. */
  onShouldStartLoadWithRequest?: (request: PageRequest) => boolean
  /** Without it, what asks for a window of its own loads in place. */
  onOpenWindow?: (event: { nativeEvent: { targetUrl: string } }) => void
}
