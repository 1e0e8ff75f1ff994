import { writeClipboard } from '../clipboard'
import type { Share } from './types'

const isDismissal = (failure: unknown) => failure instanceof DOMException && failure.name === 'AbortError'

export const share: Share = async ({ message = '', url, title }) => {
  if ('share' in navigator) {
    await navigator.share({ title, text: message, url }).catch((failure: unknown) => {
      if (!isDismissal(failure)) throw failure
    })
    return 'shown'
  }
  await writeClipboard(url ?? message)
  return 'copied'
}
