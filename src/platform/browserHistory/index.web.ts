import type { BrowserHistory } from './types'

/** Returns the index of the current history entry, counting ours from 0. It survives a reload. */
const entry = () => (history.state as { at?: number } | null)?.at ?? 0

/** Returns the last matching element on the topmost screen. */
const shown = (selector: string) =>
  [...document.querySelectorAll(selector)].findLast((element) => !element.closest('[inert]'))

const openDialog = () => shown('[aria-modal=true]')
/** Finds an open popup that handles Escape itself, such as a map's callout. */
const openPopup = () => shown('[aria-haspopup][aria-expanded=true]')

/** Closes the open dialog by sending it Escape. Some dialogs listen for keydown and some for keyup. */
function closeDialog(): boolean {
  const dialog = openDialog()
  for (const type of ['keydown', 'keyup']) {
    dialog?.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true }))
  }
  return dialog !== undefined
}

/**
 * Keeps one history entry for each step back, all with the same address. Going forward reopens nothing, because it
 * could lead back into a checkout that is already paid.
 */
export const browserHistory: BrowserHistory = {
  follow({ count, back, isWindow, listen }) {
    let at = entry()
    let isMoving = false // the browser reports our own moves asynchronously
    let watch: ReturnType<typeof setInterval> | undefined

    const move = (steps: number) => {
      const from = entry()
      isMoving = true
      history.go(steps)
      // We poll because Chromium fires no popstate if a window, such as the sign-in popup, opens during the move.
      clearInterval(watch)
      watch = setInterval(() => entry() !== from && arrive(), 300)
    }
    const arrive = () => {
      clearInterval(watch)
      isMoving = false
      at = entry()
      adjust()
    }
    const adjust = () => {
      if (isMoving) return
      if (count() < at) move(count() - at)
      while (count() > at) history.pushState({ at: ++at }, '')
    }

    addEventListener('popstate', () => {
      if (!isMoving) {
        if (entry() > at) return move(at - entry())
        // A late popstate from one of our own moves must not be taken for the back button.
        if (entry() < at && !closeDialog()) while (count() > entry() && back());
        // A screen that stays open goes back to its entry, which lies ahead. Safari's back button would skip a new one.
        const ahead = Math.min(count(), at) - entry()
        if (ahead > 0) return move(ahead)
      }
      arrive()
    })
    // This listens in the capture phase, so that it sees an open dialog before the same key press closes it.
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || openDialog() || openPopup() || !isWindow()) return
      back()
      // The screen beneath must not get this key press too.
      event.stopPropagation()
    }
    addEventListener('keydown', onKey, true)
    listen(adjust)
    adjust()
  },
}
