import { useEffect, useEffectEvent, type EffectCallback } from 'react'

/** Runs once, after the first render, with what that render saw; what it returns runs on unmount. */
export function useOnMount(effect: EffectCallback): void {
  const run = useEffectEvent(effect)
  useEffect(() => run(), [])
}
