import { useNavigation, usePreventRemove } from '@react-navigation/native'

/**
 * While `isActive`, going back calls `onBack` instead of closing the component's screen. That covers the header's
 * arrow, the phone's back key or gesture, and the browser's back button. Other ways of closing the screen still work.
 */
export function useBackWithin(isActive: boolean, onBack: () => void): void {
  const navigation = useNavigation()
  usePreventRemove(isActive, ({ data: { action } }) => {
    const isStepBack = action.type === 'GO_BACK' || action.type === 'POP'
    const isFromHere = !action.target || action.target === navigation.getState()?.key
    if (isStepBack && isFromHere) onBack()
    else navigation.dispatch(action)
  })
}
