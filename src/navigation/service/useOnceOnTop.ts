import { useRef } from 'react'
import { useFocusCheck } from './useFocusCheck'
import { useOnFocus } from './useOnFocus'

/**
 * Returns a function for navigating after an `await`. It runs the step at once if the component's screen is on top, or
 * else as soon as it is on top again. It drops the step once the screen has closed.
 */
export function useOnceOnTop(): (step: () => void) => void {
  const isFocused = useFocusCheck()
  const waiting = useRef<() => void>(undefined)
  useOnFocus(() => {
    waiting.current?.()
    waiting.current = undefined
  })
  return (step) => {
    if (isFocused()) step()
    else waiting.current = step
  }
}
