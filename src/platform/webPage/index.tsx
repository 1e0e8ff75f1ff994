import { useRef, useState } from 'react'
import { WebView } from 'react-native-webview'
import { device } from '../device'
import { originOf } from './originOf'
import type { PageRequest, WebPageProps } from './types'

// Other schemes are put to the caller as well; the library would hand them to the system by itself.
const every = ['*']

function Page({ source, onShouldStartLoadWithRequest, onLoadEnd, onOpenWindow, ...props }: WebPageProps) {
  const page = useRef<WebView>(null)
  const [hasLoaded, setLoaded] = useState(false)
  const [elsewhere, setElsewhere] = useState<string>()

  /** iOS sends the headers on to wherever the first request is redirected. Android does not. */
  const leaksHeaders = ({ url, isTopFrame }: PageRequest) =>
    device.os === 'ios' &&
    isTopFrame &&
    !hasLoaded &&
    !elsewhere &&
    'uri' in source &&
    originOf(url) !== originOf(source.uri)

  /** Android would load it in a window that nobody sees. In place it asks whether it may, as any link. */
  const openInPlace: WebPageProps['onOpenWindow'] = ({ nativeEvent: { targetUrl } }) =>
    page.current?.injectJavaScript(`location.href = ${JSON.stringify(targetUrl)}; true`)

  return (
    <WebView
      {...props}
      ref={page}
      onOpenWindow={onOpenWindow ?? (device.os === 'android' ? openInPlace : undefined)}
      originWhitelist={every}
      source={elsewhere ? { uri: elsewhere } : source}
      onShouldStartLoadWithRequest={({ url, isTopFrame: isTop }) => {
        // Android does not say.
        const isTopFrame = (isTop as boolean | undefined) ?? true
        const request = { url, isTopFrame }
        if (onShouldStartLoadWithRequest?.(request) === false) return false
        if (!leaksHeaders(request)) return true
        setElsewhere(url)
        return false
      }}
      onLoadEnd={(event) => {
        setLoaded(true)
        onLoadEnd?.(event)
      }}
    />
  )
}

export const WebPage = (props: WebPageProps) => <Page key={JSON.stringify(props.source)} {...props} />
