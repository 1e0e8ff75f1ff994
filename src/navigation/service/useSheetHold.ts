import { NavigationContext } from '@react-navigation/native'
import { use, useEffect } from 'react'
import { askBackKeyTwice } from '@/platform/backKey'
import { translateTemplate } from '@/regional/translation'
import { useIsFocused } from './useIsFocused'

/** While a sheet is held, a drag down does not close it on an iPhone, and Android's back key only if it is repeated. */
export function useSheetHold(isHeld: boolean): void {
  const navigation = use(NavigationContext)
  const isHolding = useIsFocused() && isHeld
  const hint = translateTemplate`Go back again to leave without saving`
  useEffect(() => navigation?.setOptions({ gestureEnabled: !isHeld }), [navigation, isHeld])
  useEffect(() => (isHolding ? askBackKeyTwice(hint) : undefined), [isHolding, hint])
}
