import { useEffect, useState } from 'react'
import { graphqlClient } from '@/backend/graphqlClient'
import { queryClient } from '@/backend/queryClient'
import { lazyScreen } from '../lazyScreen'
import { useIsFocused } from '../service/useIsFocused'

/** Also stands in the home and the account stack. */
export const LeaflineStack = lazyScreen(async () => (await import('../LeaflineStack')).LeaflineStackInTab)

/** Between two looks at whether the app still waits for an answer, in milliseconds. */
const PAUSE = 1000

const isWaiting = () =>
  queryClient.isFetching() > 0 ||
  [...graphqlClient.getObservableQueries()].some((query) => query.getCurrentResult().loading)

/** Whether the first screen has all that it asked for. One answer may lead to the next question, so it looks twice. */
function useHasFirstScreen(): boolean {
  const [hasFirstScreen, setHasFirstScreen] = useState(false)
  useEffect(() => {
    if (hasFirstScreen) return undefined
    let wasWaiting = true
    const timer = setInterval(() => {
      const isStillWaiting = isWaiting()
      if (!isStillWaiting && !wasWaiting) setHasFirstScreen(true)
      wasWaiting = isStillWaiting
    }, PAUSE)
    return () => clearInterval(timer)
  }, [hasFirstScreen])
  return hasFirstScreen
}

/** Its page is there before it is asked for, but must not take the line from what the shopper looks at first. */
export function LeaflineTab() {
  const hasFirstScreen = useHasFirstScreen()
  const isFocused = useIsFocused()
  const [isOpen, setOpen] = useState(false)
  if (!isOpen && (isFocused || hasFirstScreen)) setOpen(true)
  return isOpen && <LeaflineStack />
}
