import { NavigationContext } from '@react-navigation/native'
import { use, useEffect } from 'react'
import { holdBackKey } from '@/platform/backKey'
import { useIsFocused } from './useIsFocused'

/**
 * For screens that only their own button leaves, and all that is around them as well. Their option `gestureEnabled` forbids
 * a swipe in their own stack, but neither one that closes that stack on an iPhone, nor Android's back key.
 */
export function useNoWayBack(): void {
  const isFocused = useIsFocused()
  const around = use(NavigationContext)?.getParent()
  useEffect(() => (isFocused ? holdBackKey() : undefined), [isFocused])
  useEffect(() => around?.setOptions({ gestureEnabled: false }), [around])
}
