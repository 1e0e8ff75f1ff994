import { useTopic } from '@/events/useTopic'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'

/** Runs when the page around a widget is fetched again. */
export function useOnRefetch(onRefetch: () => void): void {
  const isFocused = useFocusCheck()
  useTopic('refetchLayout', () => {
    if (isFocused()) onRefetch()
  })
}
