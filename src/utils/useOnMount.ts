import { useEffect, useEffectEvent, type EffectCallback } from 'react'

/** Runs the effect once, with the values of the first render. The function that it returns runs on unmount. */
export function useOnMount(effect: EffectCallback): void {
  const run = useEffectEvent(effect)
  useEffect(() => run(), [])
}
