import { goBack } from './navigationService'
import { useOnceOnTop } from './useOnceOnTop'

/**
 * For what follows an answer: gives what leaves the screen around the component, and nothing else. While another one lies
 * above it, it waits until that has closed; a shopper who has left by then is not taken back any further.
 */
export function useLeaveScreen(): () => void {
  const onceOnTop = useOnceOnTop()
  return () => onceOnTop(goBack)
}
