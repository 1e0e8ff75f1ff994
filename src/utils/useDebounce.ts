import { useRef } from 'react'

const WINDOW = 2000

/**
 * Returns a function that runs a callback unless one ran within the last `window` milliseconds. An ignored call also
 * starts a timer, which lifts the block when it ends.
 */
export function useDebounce() {
  const isBusy = useRef(false)
  return (run: () => void, window = WINDOW): void => {
    setTimeout(() => {
      isBusy.current = false
    }, window)
    if (isBusy.current) return
    isBusy.current = true
    run()
  }
}
