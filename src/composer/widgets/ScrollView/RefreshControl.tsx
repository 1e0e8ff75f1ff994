import { useEffect, useState } from 'react'
import {
  RefreshControl as Control,
  type RefreshControlProps,
} from '@/components/RefreshControl/RefreshControl'
import { eventBus } from '@/events/eventBus'

/** How long the spinner waits for a screen that takes care of it. */
const PATIENCE = 1000

/** Has the page that is open fetched again. A scroll view adds what it scrolls. */
export function RefreshControl(props: Partial<RefreshControlProps>) {
  const [refreshing, setRefreshing] = useState(false)
  useEffect(() => {
    if (!refreshing) return undefined
    const timer = setTimeout(() => setRefreshing(false), PATIENCE)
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
