import { useEffect, useState } from 'react'
import {
  RefreshControl as Control,
  type RefreshControlProps,
} from '@/components/RefreshControl/RefreshControl'
import { eventBus } from '@/events/eventBus'

/** How long the spinner shows if no screen stops it sooner, in milliseconds. */
const SPINNER_TIMEOUT = 1000

/** Refetches the open page when pulled. A scroll view may pass its content in as children. */
export function RefreshControl(props: Partial<RefreshControlProps>) {
  const [refreshing, setRefreshing] = useState(false)
  useEffect(() => {
    if (!refreshing) return undefined
    const timer = setTimeout(() => setRefreshing(false), SPINNER_TIMEOUT)
    return () => clearTimeout(timer)
  }, [refreshing])

  return (
    <Control
      {...props}
      testID="refresh-control"
      refreshing={refreshing}
      onRefresh={() => {
        setRefreshing(true)
        eventBus.emit('refetchLayout', () => setRefreshing(false))
      }}
    />
  )
}
