import { useRef } from 'react'

const WINDOW = 2000

/** Gives what runs a function unless one ran just before. A call that is ignored opens it again after its window too. */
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
