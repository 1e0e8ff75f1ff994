import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent } from 'react'

/** Runs each time that the screen around the component becomes the focused one; once where there is no screen. */
export function useOnFocus(onFocus: () => void): void {
  const navigation = use(NavigationContext)
  const run = useEffectEvent(onFocus)
  useEffect(() => {
    if (navigation) return navigation.addListener('focus', () => run())
    run()
  }, [navigation])
}
