import { useEffect, useEffectEvent } from 'react'
import { useIsFocused } from './useIsFocused'

/** Runs each time that the screen around the component is covered, and when it is removed, of which no event tells. */
export function useOnLeave(onLeave: () => void): void {
  const isFocused = useIsFocused()
  const run = useEffectEvent(onLeave)
  useEffect(() => (isFocused ? () => run() : undefined), [isFocused])
}
