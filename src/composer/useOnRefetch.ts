import { useEffect, useEffectEvent } from 'react'
import { eventBus } from '@/events/eventBus'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'

/** Runs when the page around a widget is fetched again. */
export function useOnRefetch(onRefetch: () => void): void {
  const isFocused = useFocusCheck()
  const run = useEffectEvent(() => {
    if (isFocused()) onRefetch()
  })
  useEffect(() => eventBus.subscribe('refetchLayout', () => run()).unsubscribe, [])
}
