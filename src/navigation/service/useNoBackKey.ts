import { useEffect } from 'react'
import { holdBackKey } from '@/platform/backKey'
import { useIsFocused } from './useIsFocused'

/** For screens that only their own button leaves: `gestureEnabled` forbids a swipe, but not Android's back key. */
export function useNoBackKey(): void {
  const isFocused = useIsFocused()
  useEffect(() => (isFocused ? holdBackKey() : undefined), [isFocused])
}
