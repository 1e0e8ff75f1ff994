import { useNavigation, usePreventRemove } from '@react-navigation/native'

/**
 * While `isActive`, going back from the screen around the component is going back within it: the header's arrow, a
 * phone's key or gesture and the browser then call `onBack`. What closes the screen in another way still does.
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
