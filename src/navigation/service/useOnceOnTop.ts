import { useRef } from 'react'
import { useFocusCheck } from './useFocusCheck'
import { useOnFocus } from './useOnFocus'

/**
 * For a step to another screen that follows an answer. Gives what takes it at once, or as soon as the screen around the
 * component lies on top again; never once that has closed.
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
