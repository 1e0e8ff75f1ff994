import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { WebView } from 'react-native-webview'
import { device } from '../device'
import { originOf } from './originOf'
import type { PageRequest, WebPageProps } from './types'

// Other schemes are put to the caller as well; the library would hand them to the system by itself.
const every = ['*']

/** In milliseconds: how long after the end of a page Android may tell that it was a failure. */
const DOUBT = 50

/** iOS takes a source without a host, such as "about:blank" or "tel:…", for a file, and ends the app if it is none. */
const hasHost = (address: string) => /^[a-z][a-z\d+.-]*:\/\/[^/?#]/i.test(address)

function Page({
  source,
  onShouldStartLoadWithRequest,
  onLoadEnd,
  onLost,
  onOpenWindow,
  ...props
}: WebPageProps) {
  const page = useRef<WebView>(null)
  const [hasLoaded, setLoaded] = useState(false)
  const [elsewhere, setElsewhere] = useState<string>()
  const ending = useRef<ReturnType<typeof setTimeout>>(undefined)

  /** iOS sends the headers on to wherever the first request is redirected. Android does not. */
  const leaksHeaders = ({ url, isTopFrame }: PageRequest) =>
    device.os === 'ios' &&
    isTopFrame &&
    hasHost(url) &&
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
      // Only the library's script for iOS turns the word into a number. Android casts it, which ends the app.
      decelerationRate={device.os === 'ios' ? 'normal' : undefined}
      onOpenWindow={onOpenWindow ?? (device.os === 'android' ? openInPlace : undefined)}
      onContentProcessDidTerminate={onLost}
      onRenderProcessGone={onLost}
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
        // Android tells of the end before a failure, and once more after it: the later one counts.
        clearTimeout(ending.current)
        if (device.os === 'android') ending.current = setTimeout(() => onLoadEnd?.(event), DOUBT)
        else onLoadEnd?.(event)
      }}
    />
  )
}

/** Fails at once, as a page does that cannot be loaded. */
function NoPage({ url, onError, onLoadEnd }: WebPageProps & { url: string }) {
  const fail = useEffectEvent(() => {
    const event = { nativeEvent: { url, loading: false, description: 'The address has no host.' } }
    onError?.(event)
    onLoadEnd?.(event)
  })
  useEffect(() => fail(), [url])
  return null
}

export function WebPage(props: WebPageProps) {
  const [lives, setLives] = useState(1)
  if ('uri' in props.source && !hasHost(props.source.uri)) return <NoPage {...props} url={props.source.uri} />
  return <Page key={lives + JSON.stringify(props.source)} onLost={() => setLives(lives + 1)} {...props} />
}
