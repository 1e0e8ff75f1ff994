import { useSyncExternalStore } from 'react'
import { createStore } from '@/platform/store'
import { logWarn } from '@/utils/log'
import type * as Content from './HtmlContent'

/** The component that renders HTML. It is defined only once `useContentProgress` returns "loaded". */
export let HtmlContent: typeof Content.HtmlContent

/** How long a text waits for the renderer, in milliseconds. After that it is shown plain until it can be formatted. */
const PATIENCE = 3000

const progress = createStore<'waiting' | 'plain' | 'loaded'>('waiting')
let loading: Promise<void> | undefined

/**
 * Loads the renderer, which is 220 kilobytes of script in the browser. The app does this once its first page stands;
 * a text that is shown earlier does it itself, at once, as it stays invisible until then.
 */
export const loadHtmlContent = (): Promise<void> =>
  (loading ??= import('./HtmlContent').then(
    (module) => {
      HtmlContent = module.HtmlContent
      progress.set('loaded')
    },
    (failure) => {
      logWarn({ scope: 'Html', message: 'The renderer did not load', meta: { failure: String(failure) } })
      loading = undefined
      progress.set('plain')
    },
  ))

function listen(listener: () => void) {
  // Every mount tries to load the renderer, so that a failed request is retried.
  void loadHtmlContent()
  const stop = progress.subscribe(listener)
  const late = setTimeout(() => {
    if (progress.get() === 'waiting') progress.set('plain')
  }, PATIENCE)
  return () => {
    clearTimeout(late)
    stop()
  }
}

export const useContentProgress = () => useSyncExternalStore(listen, progress.get)
