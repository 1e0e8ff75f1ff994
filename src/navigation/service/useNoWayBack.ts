import { NavigationContext } from '@react-navigation/native'
import { use, useEffect } from 'react'
import { holdBackKey } from '@/platform/backKey'
import { useIsFocused } from './useIsFocused'

/**
 * Blocks going back from a screen, and from the stacks around it, so that only its own button leaves it. The option
 * `gestureEnabled` blocks a swipe in the screen's own stack, but neither the swipe that closes that stack on an iPhone
 * nor Android's back key.
 */
export function useNoWayBack(): void {
  const isFocused = useIsFocused()
  const around = use(NavigationContext)?.getParent()
  useEffect(() => (isFocused ? holdBackKey() : undefined), [isFocused])
  useEffect(() => around?.setOptions({ gestureEnabled: false }), [around])
}
