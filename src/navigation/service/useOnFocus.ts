import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'

/** Runs each time that the screen around the component becomes the focused one; once where there is no screen. */
export function useOnFocus(onFocus: () => void): void {
  const navigation = use(NavigationContext)
  const run = useEffectEvent(onFocus)
  useEffect(() => {
    // What is drawn late, after its data for example, has missed the event.
    let hasRun = !navigation || navigation.isFocused()
    if (hasRun) run()
    const stopFocus = navigation?.addListener('focus', () => {
      if (!hasRun) run()
      hasRun = true
    })
    const stopBlur = navigation?.addListener('blur', () => {
      hasRun = false
    })
    return () => {
      stopFocus?.()
      stopBlur?.()
    }
  }, [navigation])
}
