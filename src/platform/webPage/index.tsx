import { useRef, useState } from 'react'
import { WebView } from 'react-native-webview'
import { device } from '../device'
import { originOf } from './originOf'
import type { PageRequest, WebPageProps } from './types'

// Other schemes are put to the caller as well; the library would hand them to the system by itself.
const every = ['*']

/** In milliseconds: how long after the end of a page Android may tell that it was a failure. */
const DOUBT = 50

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

export function WebPage(props: WebPageProps) {
  const [lives, setLives] = useState(1)
  return <Page key={lives + JSON.stringify(props.source)} onLost={() => setLives(lives + 1)} {...props} />
}
