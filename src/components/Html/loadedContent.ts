import { useSyncExternalStore } from 'react'
import { createStore } from '@/platform/store'
import { untilIdle } from '@/platform/untilIdle'
import { logWarn } from '@/utils/log'
import type * as Content from './HtmlContent'

/** The component that renders HTML. It is defined only once `useIsContentLoaded` returns true. */
export let HtmlContent: typeof Content.HtmlContent

const isLoaded = createStore(false)
let loading: Promise<void> | undefined

/** The renderer is half a megabyte of script in the browser, so it loads on first use, once the page is idle. */
const load = () =>
  untilIdle()
    .then(() => import('./HtmlContent'))
    .then(
      (module) => {
        HtmlContent = module.HtmlContent
        isLoaded.set(true)
      },
      (failure) => {
        logWarn({ scope: 'Html', message: 'The renderer did not load', meta: { failure: String(failure) } })
        loading = undefined
      },
    )

function listen(listener: () => void) {
  // Every mount tries to load the renderer, so that a failed request is retried.
  loading ??= load()
  return isLoaded.subscribe(listener)
}

export const useIsContentLoaded = (): boolean => useSyncExternalStore(listen, isLoaded.get)
