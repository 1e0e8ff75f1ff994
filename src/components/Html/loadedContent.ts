import { useSyncExternalStore } from 'react'
import { untilIdle } from '@/platform/untilIdle'
import { logWarn } from '@/utils/log'
import type * as Content from './HtmlContent'

/** Draws HTML. There only once `useIsContentLoaded` says so. */
export let HtmlContent: typeof Content.HtmlContent

let isLoaded = false
let loading: Promise<void> | undefined
const listeners = new Set<() => void>()

/** Half a megabyte of script in the browser: loaded with the first text, once the rest of the page stands. */
const load = () =>
  untilIdle()
    .then(() => import('./HtmlContent'))
    .then(
      (module) => {
        HtmlContent = module.HtmlContent
        isLoaded = true
        listeners.forEach((tell) => tell())
      },
      (failure) => {
        logWarn({ scope: 'Html', message: 'The renderer did not load', meta: { failure: String(failure) } })
        loading = undefined
      },
    )

function listen(listener: () => void) {
  listeners.add(listener)
  // Each text that is mounted asks, so that a request that failed is not the end of it.
  loading ??= load()
  return () => void listeners.delete(listener)
}

export const useIsContentLoaded = (): boolean => useSyncExternalStore(listen, () => isLoaded)
