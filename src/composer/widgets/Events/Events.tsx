import { useEffect, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import { layoutEvents } from '@/events/eventBus'

type EventsProps = PropsWithChildren<{ properties?: { subscribe?: string; emit?: string } }>

function relay(from: string, to: string) {
  let isEmitting = false
  return layoutEvents.subscribe(from, () => {
    // Relays that feed one another would never end.
    if (isEmitting) return
    isEmitting = true
    layoutEvents.emit(to)
    isEmitting = false
  })
}

/** Answers one topic of the event bus with another. */
export function Events({ properties, children }: EventsProps) {
  const { subscribe, emit } = properties ?? {}
  useEffect(() => {
    if (!subscribe || !emit) return
    const subscription = relay(subscribe, emit)
    return () => subscription.unsubscribe()
  }, [subscribe, emit])
  return <View>{children}</View>
}
