import { useEffect, useEffectEvent, useRef, type CSSProperties } from 'react'
import { StyleSheet } from 'react-native'
import { browse } from './browse'
import type { PageSource, WebPageProps } from './types'

const frameStyle = (style: WebPageProps['style']) => ({
  flex: '1 1 0',
  // Where a page has no room left, a frame would take some and lie over what follows.
  minHeight: 0,
  width: '100%',
  border: 0,
  ...(StyleSheet.flatten(style) as CSSProperties),
})

type Of<Source> = WebPageProps & { source: Source }

function SitePage({ source, ...props }: Of<Extract<PageSource, { uri: string }>>) {
  const frame = useRef<HTMLIFrameElement>(null)
  const latest = useRef<WebPageProps>({ source, ...props })
  useEffect(() => {
    latest.current = { source, ...props }
  })
  const start = useEffectEvent(() => frame.current && browse(frame.current, source, () => latest.current))
  useEffect(() => start() ?? undefined, [])
  return (
    <iframe ref={frame} srcDoc="<!doctype html>" data-testid={props.testID} style={frameStyle(props.style)} />
  )
}

const inScript = (script = '') => script.replace(/<(?=\/script|!--)/gi, '\\x3c')

/** It may run scripts, but as a stranger to the app's origin and what is stored there. */
function TextPage({ source, ...props }: Of<Extract<PageSource, { html: string }>>) {
  const frame = useRef<HTMLIFrameElement>(null)
  const event = { url: 'about:srcdoc', loading: false }
  const hear = useEffectEvent((message: MessageEvent) => {
    if (message.source !== frame.current?.contentWindow) return
    props.onMessage?.({ nativeEvent: { ...event, data: String(message.data) } })
  })
  useEffect(() => {
    const listen = (message: MessageEvent) => hear(message)
    addEventListener('message', listen)
    return () => removeEventListener('message', listen)
  }, [])
  const scripts = `<script>
    window.ReactNativeWebView = { postMessage: (message) => parent.postMessage(String(message), '*') }
    ${inScript(props.injectedJavaScriptBeforeContentLoaded)}
    addEventListener('load', () => {
      // Keys that scroll would not get into a text without links.
      if (!document.links.length) document.body.tabIndex = 0
      ${inScript(props.injectedJavaScript)}
    })
  </script>`
  return (
    <iframe
      ref={frame}
      sandbox="allow-scripts"
      srcDoc={`<!doctype html>${scripts}${source.html}`}
      onLoad={() => props.onLoadEnd?.({ nativeEvent: event })}
      data-testid={props.testID}
      style={frameStyle(props.style)}
    />
  )
}

/** The browser has frames only. What they lack for a page of the app's own origin is added here. */
export function WebPage({ source, ...props }: WebPageProps) {
  const key = JSON.stringify(source)
  return 'html' in source ? (
    <TextPage key={key} source={source} {...props} />
  ) : (
    <SitePage key={key} source={source} {...props} />
  )
}
