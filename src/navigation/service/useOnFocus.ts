import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'

/** Runs each time the component's screen gains focus. Outside a screen it runs once. */
export function useOnFocus(onFocus: () => void): void {
  const navigation = use(NavigationContext)
  const run = useEffectEvent(onFocus)
  useEffect(() => {
    // A component that mounts late, after its data has loaded for example, has missed the focus event.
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
