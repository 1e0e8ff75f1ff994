import type { BrowserHistory } from './types'

/** Which of our entries the browser stands on, the first being 0. It outlives a reload. */
const entry = () => (history.state as { at?: number } | null)?.at ?? 0

/** The last of them on the screen on top. */
const shown = (selector: string) =>
  [...document.querySelectorAll(selector)].findLast((element) => !element.closest('[inert]'))

const openDialog = () => shown('[aria-modal=true]')
/** It closes by itself at that key, as a map's callout does. */
const openPopup = () => shown('[aria-haspopup][aria-expanded=true]')

/** Dialogs know that key. Some hear it on its way down, some on its way up. */
function closeDialog(): boolean {
  const dialog = openDialog()
  for (const type of ['keydown', 'keyup']) {
    dialog?.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true }))
  }
  return dialog !== undefined
}

/**
 * One entry for each step back, all under the same address. Going forward opens nothing again: it could lead back into
 * a checkout that is paid.
 */
export const browserHistory: BrowserHistory = {
  follow({ count, back, isWindow, listen }) {
    let at = entry()
    let isMoving = false // the browser reports a move of ours a while later
    let watch: ReturnType<typeof setInterval> | undefined

    const move = (steps: number) => {
      const from = entry()
      isMoving = true
      history.go(steps)
      // Chromium keeps a move to itself when a window opens meanwhile, as that for signing in does.
      clearInterval(watch)
      watch = setInterval(() => entry() !== from && arrive(), 300)
    }
    const arrive = () => {
      clearInterval(watch)
      isMoving = false
      at = entry()
      adjust() // a screen that stays open gets its entry back
    }
    const adjust = () => {
      if (isMoving) return
      if (count() < at) move(count() - at)
      while (count() > at) history.pushState({ at: ++at }, '')
    }

    addEventListener('popstate', () => {
      if (!isMoving) {
        if (entry() > at) return move(at - entry())
        // A move of ours that is reported late is no wish to go back.
        if (entry() < at && !closeDialog()) while (count() > entry() && back());
      }
      arrive()
    })
    // Before any dialog hears of it: what it closes must still be there.
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || openDialog() || openPopup() || !isWindow()) return
      back()
      // It was not meant for the screen beneath.
      event.stopPropagation()
    }
    addEventListener('keydown', onKey, true)
    listen(adjust)
    adjust()
  },
}
