import type { FocusEvent } from 'react'

/** Spread on a view: tells when a key, and not a press, brings the focus to something in it. */
export const keyFocus = (onArrive: () => void): object => ({
  onFocus: ({ target }: FocusEvent) => {
    if (target.matches(':focus-visible')) onArrive()
  },
})
