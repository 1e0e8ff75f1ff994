import type { PageSource, WebPageProps } from './types'

type SiteSource = Extract<PageSource, { uri: string }>
type PageWindow = Window & typeof globalThis & { ReactNativeWebView: { postMessage(message: unknown): void } }

const cookieNames = () => document.cookie.split('; ').map((cookie) => cookie.split('=')[0])

/** A page cannot set the Cookie header, so its cookies are put into the browser's cookie jar. */
function keepCookies({ Cookie = '' }: Record<string, string> = {}) {
  for (const cookie of Cookie.split('; ').filter(Boolean)) document.cookie = `${cookie};path=/`
}

/**
 * A browser forwards our headers, which may hold the id token, along any redirect. So a request with headers fails
 * rather than leave the origin. Cookies are sent from the browser's jar, which keeps them from other sites.
 */
function firstRequest({ Cookie: _, ...headers }: Record<string, string> = {}): RequestInit | undefined {
  return Object.keys(headers).length ? { headers, mode: 'same-origin' } : undefined
}

/**
 * Shows pages in an iframe as a phone's web view would. Pages of the app's own origin are fetched here and written into
 * the frame, so that headers, scripts, messages and `onShouldStartLoadWithRequest` work for them. Other pages are only
 * displayed.
 */
export function browse(frame: HTMLIFrameElement, source: SiteSource, props: () => WebPageProps): () => void {
  // The frame's initial document fires no navigation events, so we wait for the one from `srcdoc`.
  const isReady = new Promise((resolve) => frame.addEventListener('load', resolve, { once: true }))
  const cookiesBefore = cookieNames()
  let turn = 0

  const event = <More>(url: string, more: More) => ({ nativeEvent: { url, loading: false, ...more } })
  const ended = (url: string) => props().onLoadEnd?.(event(url, {}))
  const progressed = (url: string, progress: number) => props().onLoadProgress?.(event(url, { progress }))

  const openWindow = (targetUrl: string) => {
    const { onOpenWindow } = props()
    if (onOpenWindow) onOpenWindow({ nativeEvent: { targetUrl } })
    else void load(targetUrl)
  }

  function write(url: string, html: string) {
    const page = frame.contentWindow as PageWindow
    const { document: content } = page
    const run = (script = '') => {
      try {
        page.eval(script)
      } catch (failure) {
        page.reportError(failure)
      }
    }
    // Opening the document and setting its address count as navigations too, and would cause an endless loop.
    page.navigation.onnavigate = null
    // Otherwise the next page would open at this one's scroll position.
    page.scrollTo(0, 0)
    content.open()
    page.history.replaceState(null, '', url)
    page.ReactNativeWebView = {
      postMessage: (message) => props().onMessage?.(event(url, { data: String(message) })),
    }
    page.open = (target = '') => {
      openWindow(new URL(target, content.baseURI).href)
      return null
    }
    page.addEventListener('click', (click) => {
      const link = (click.target as Element).closest<HTMLAnchorElement>('a[target=_blank]')
      if (!link) return
      click.preventDefault()
      openWindow(link.href)
    })
    // This catches links, forms and navigations by scripts, of any scheme.
    page.navigation.onnavigate = (navigation) => {
      const { destination, formData, downloadRequest, cancelable } = navigation
      if (!cancelable || destination.sameDocument || downloadRequest !== null) return
      navigation.preventDefault()
      const form =
        formData && new URLSearchParams([...formData].map(([name, value]) => [name, String(value)]))
      void load(destination.url, form ? { method: 'POST', body: form } : undefined)
    }
    page.addEventListener('load', () => {
      frame.title = content.title
      run(props().injectedJavaScript)
      ended(url)
    })
    run(props().injectedJavaScriptBeforeContentLoaded)
    content.write(html)
    content.close()
    progressed(url, 0.5)
  }

  async function load(url: string, request?: RequestInit) {
    const { onShouldStartLoadWithRequest: mayLoad, onLoadStart } = props()
    if (mayLoad?.({ url, isTopFrame: true }, (address) => void load(address)) === false) return
    const mine = ++turn
    onLoadStart?.(event(url, { loading: true }))
    progressed(url, 0.1)
    await isReady
    if (mine !== turn) return
    if (new URL(url).origin !== location.origin) {
      frame.onload = () => ended(url)
      // We navigate through `location`, because a frame with `srcdoc` ignores `src`.
      const { navigation, location: place } = frame.contentWindow as PageWindow
      navigation.onnavigate = null
      place.replace(url)
      return
    }
    try {
      const answer = await fetch(url, request)
      const html = await answer.text()
      if (mine === turn) write(answer.url, html)
    } catch (failure) {
      if (mine !== turn) return
      props().onError?.(event(url, { description: String(failure) }))
      ended(url)
    }
  }

  const forget = () => {
    if (!props().incognito) return
    for (const name of cookieNames().filter((cookie) => !cookiesBefore.includes(cookie)))
      document.cookie = `${name}=;path=/;max-age=0`
  }
  addEventListener('pagehide', forget)
  keepCookies(source.headers)
  void load(new URL(source.uri, location.href).href, firstRequest(source.headers))
  return () => {
    turn++
    removeEventListener('pagehide', forget)
    forget()
  }
}
