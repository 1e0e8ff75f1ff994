import { useEffect, useRef, useState } from 'react'
import { device } from '@/platform/device'

/**
 * An iPhone refuses a window that opens while another one slides away. It does not try again, and may then ignore all
 * touches. So windows take turns: the first of these is on screen or leaving it, and the others wait.
 */
const turns: (() => void)[] = []

/** Calls `open` as soon as no other window is on screen, and returns a function that ends the turn. */
function takeTurn(open: () => void): () => void {
  turns.push(open)
  if (turns[0] === open) open()
  return () => {
    const wasFirst = turns[0] === open
    turns.splice(turns.indexOf(open), 1)
    if (wasFirst) turns[0]?.()
  }
}

/**
 * The longest wait for the message that a window has gone. It never comes if the window's page is removed. Android does
 * not send it at all, but shows the next window at any time.
 */
const LONGEST_WAIT = device.os === 'android' ? 0 : 1000

/** Returns the state of a window that opens when it is wanted. Call `onGone` when it has left the screen. */
export function useWindowTurn(isWanted: boolean) {
  const [state, setState] = useState<'closed' | 'open' | 'leaving'>('closed')
  const leaving = useRef<() => void>(undefined)
  useEffect(() => {
    if (!isWanted) return
    let hasOpened = false
    const endTurn = takeTurn(() => {
      hasOpened = true
      setState('open')
    })
    return () => {
      if (!hasOpened) return endTurn()
      const end = () => {
        if (leaving.current !== end) return
        leaving.current = undefined
        setState('closed')
        endTurn()
      }
      leaving.current = end
      setState('leaving')
      setTimeout(end, LONGEST_WAIT)
    }
  }, [isWanted])
  return { state, onGone: () => leaving.current?.() }
}
