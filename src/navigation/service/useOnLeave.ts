import { useEffect, useEffectEvent } from 'react'
import { useIsFocused } from './useIsFocused'

/** Runs each time the component's screen is covered, and also when it is removed, for which there is no event. */
export function useOnLeave(onLeave: () => void): void {
  const isFocused = useIsFocused()
  const run = useEffectEvent(onLeave)
  useEffect(() => (isFocused ? () => run() : undefined), [isFocused])
}
