import { useEffect, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import { layoutEvents } from '@/events/eventBus'
import { logWarn } from '@/utils/log'

type EventsProps = PropsWithChildren<{ properties?: { subscribe?: string; emit?: string } }>

const circles = new Set<string>()

/** Warns only once for each cycle, or the warning would repeat with every press. */
function warnOfCircle(from: string, to: string) {
  const circle = `${from} > ${to}`
  if (circles.has(circle)) return
  circles.add(circle)
  logWarn({ scope: 'ComposerRendering', message: 'Relays of events feed one another', meta: { from, to } })
}

function relay(from: string, to: string) {
  let isEmitting = false
  return layoutEvents.subscribe(from, () => {
    // The topics form a cycle, which would never end.
    if (isEmitting) return warnOfCircle(from, to)
    isEmitting = true
    layoutEvents.emit(to)
    isEmitting = false
  })
}

/** Emits one topic of the event bus whenever another is emitted. */
export function Events({ properties, children }: EventsProps) {
  const { subscribe, emit } = properties ?? {}
  useEffect(() => {
    if (!subscribe || !emit) return
    const subscription = relay(subscribe, emit)
    return () => subscription.unsubscribe()
  }, [subscribe, emit])
  return <View>{children}</View>
}
