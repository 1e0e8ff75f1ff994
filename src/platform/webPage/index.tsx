import { useState } from 'react'
import { WebView } from 'react-native-webview'
import { device } from '../device'
import { originOf } from './originOf'
import type { PageRequest, WebPageProps } from './types'

// Other schemes are put to the caller as well; the library would hand them to the system by itself.
const every = ['*']

function Page({ source, onShouldStartLoadWithRequest, onLoadEnd, ...props }: WebPageProps) {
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

  return (
    <WebView
      {...props}
      originWhitelist={every}
      source={elsewhere ? { uri: elsewhere } : source}
      onShouldStartLoadWithRequest={(request) => {
        if (onShouldStartLoadWithRequest?.(request) === false) return false
        if (!leaksHeaders(request)) return true
        setElsewhere(request.url)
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
