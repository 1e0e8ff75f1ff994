import type { WebSession } from './types'

/** A small page in public/ that hands its address to the app and closes itself. */
const returnAddress = `${location.origin}/signed-in.html`

/** A popup, so that the app's page stays as it is. */
function open(url: string): Promise<string | undefined> {
  const popup = window.open(url, 'sign-in', 'popup,width=420,height=720')
  if (!popup) throw new Error('The browser does not allow the sign-in window.')
  return new Promise((resolve) => {
    const done = (address?: string) => {
      clearInterval(watch)
      removeEventListener('message', receive)
      removeEventListener('click', recall)
      resolve(address)
    }
    const receive = ({ source, origin, data }: MessageEvent) => {
      if (source === popup && origin === location.origin) done(String(data))
    }
    addEventListener('message', receive)
    // On a phone it lies over the app; here it may be behind the page, where "Sign in" seems to do nothing.
    const recall = () => popup.focus()
    addEventListener('click', recall)
    // Nothing tells that a popup was closed. Its message may still be on the way.
    const watch = setInterval(() => popup.closed && setTimeout(done, 300), 300)
  })
}

async function digest(text: string) {
  const bytes = new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text)))
  return btoa(String.fromCharCode(...bytes))
}

export const webSession: WebSession = {
  returnAddress,
  open,
  visit: async (url) => void (await fetch(url)),
  digest,
}
