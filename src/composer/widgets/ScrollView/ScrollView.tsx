import { Children, startTransition, useEffect, useState, type PropsWithChildren } from 'react'
import { ScrollView as PlatformScrollView } from 'react-native'
import { Spacing } from '@/theme/sizes'
import { RefreshControl } from './RefreshControl'

type ScrollViewProps = PropsWithChildren<{ testID?: string }>

/** About as many as a screen has room for. */
const FIRST = 3

/** What scrolls on a page. Pulled down, it fetches the page again. */
export function ScrollView({ testID = 'scroll-view', children }: ScrollViewProps) {
  const items = Children.toArray(children)
  // Long pages take a while to draw: nothing waits for what stands further down.
  const [count, setCount] = useState(FIRST)
  useEffect(() => {
    if (count < items.length) startTransition(() => setCount(count + 1))
  }, [count, items.length])
  return (
    <PlatformScrollView
      testID={testID}
      refreshControl={<RefreshControl />}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: Spacing.S }}
    >
      {items.slice(0, count)}
    </PlatformScrollView>
  )
}
