import { useEffect, useEffectEvent, useState, type PropsWithChildren } from 'react'
import { CHECK_INTERVAL, PageMomentsContext } from '@/utils/freshness'
import { onTimePassing } from '@/platform/onForeground'
import { createListeners } from '@/platform/store'
import { useFocusCheck } from './service/useFocusCheck'
import { useOnFocus } from './service/useOnFocus'

/** Has the data of a page checked for its age only while the page is in front. The pages beneath wait until they are. */
export function PageMoments({ children }: PropsWithChildren) {
  const [moments] = useState(() => createListeners())
  const isFocused = useFocusCheck()
  const notifyIfShown = useEffectEvent(() => {
    if (isFocused()) moments.notify()
  })
  useOnFocus(moments.notify)
  useEffect(() => onTimePassing(() => notifyIfShown(), CHECK_INTERVAL), [])
  return <PageMomentsContext value={moments.subscribe}>{children}</PageMomentsContext>
}
