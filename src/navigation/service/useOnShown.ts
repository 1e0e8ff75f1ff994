import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'
import { TELLS_TRANSITION_END } from '@/platform/screenTransition'
import { useIsFocused } from './useIsFocused'

/** Runs each time the component's screen is on top and its transition has ended. */
export function useOnShown(onShown: () => void): void {
  const navigation = use(NavigationContext)
  const isFocused = useIsFocused()
  const run = useEffectEvent(onShown)
  useEffect(() => {
    if (!TELLS_TRANSITION_END) return undefined
    // The library's own type knows only the events that all navigators have.
    return navigation?.addListener(
      'transitionEnd' as 'focus',
      ({ data }: { data?: { closing?: boolean } }) => {
        if (!data?.closing) run()
      },
    )
  }, [navigation])
  useEffect(() => {
    if (TELLS_TRANSITION_END || !isFocused) return undefined
    const frame = requestAnimationFrame(() => run())
    return () => cancelAnimationFrame(frame)
  }, [isFocused])
}
