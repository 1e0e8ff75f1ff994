import { goBack } from './navigationService'
import { useOnceOnTop } from './useOnceOnTop'

/**
 * Returns a function that closes the component's screen and no other, for use after an `await`. If another screen
 * covers it, the function waits until that one has closed. If the shopper has already left, it does nothing.
 */
export function useLeaveScreen(): () => void {
  const onceOnTop = useOnceOnTop()
  return () => onceOnTop(goBack)
}
