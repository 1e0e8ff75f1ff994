import { NavigationContext } from '@react-navigation/native'
import { use, useEffect } from 'react'
import { holdBackKey } from '@/platform/backKey'
import { useIsFocused } from './useIsFocused'

/** While a sheet is held, only its cross closes it, not a drag down on an iPhone nor Android's back key. */
export function useSheetHold(isHeld: boolean): void {
  const navigation = use(NavigationContext)
  const isFocused = useIsFocused()
  useEffect(() => navigation?.setOptions({ gestureEnabled: !isHeld }), [navigation, isHeld])
  useEffect(() => (isHeld && isFocused ? holdBackKey() : undefined), [isHeld, isFocused])
}
