import type { BrowserHistory } from './types'

/** Which of our entries the browser stands on, the first being 0. It outlives a reload. */
const entry = () => (history.state as { at?: number } | null)?.at ?? 0

/**
 * One entry for each step back, all under the same address. Going forward opens nothing again: it could lead back into
 * a checkout that is paid.
 */
export const browserHistory: BrowserHistory = {
  follow({ count, back, listen }) {
    let at = entry()
    let isMoving = false // the browser reports a move of ours a while later

    const move = (steps: number) => {
      isMoving = true
      history.go(steps)
    }
    const adjust = () => {
      if (isMoving) return
      if (count() < at) move(count() - at)
      while (count() > at) history.pushState({ at: ++at }, '')
    }

    addEventListener('popstate', () => {
      if (isMoving) isMoving = false
      else if (entry() > at) return move(at - entry())
      else while (count() > entry() && back());
      at = entry()
      adjust() // a screen that refused to close gets its entry back
    })
    listen(adjust)
    adjust()
  },
}
