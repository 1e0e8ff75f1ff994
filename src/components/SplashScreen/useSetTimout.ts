import { useEffect, useEffectEvent, useRef } from 'react'

/** Calls the latest callback once after the delay. A new delay restarts the timer, and without a delay nothing runs. */
export function useSetTimout(callback: () => void, delay?: number | null) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const fire = useEffectEvent(callback)
  useEffect(() => {
    if (typeof delay !== 'number') return undefined
    const armed = setTimeout(() => fire(), delay)
    timer.current = armed
    return () => clearTimeout(armed)
  }, [delay])
  return timer
}
