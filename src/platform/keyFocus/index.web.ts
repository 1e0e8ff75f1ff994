import type { FocusEvent } from 'react'

/** Spread this on a view. It calls `onArrive` when the keyboard, rather than a press, moves the focus into the view. */
export const keyFocus = (onArrive: () => void): object => ({
  onFocus: ({ target }: FocusEvent) => {
    if (target.matches(':focus-visible')) onArrive()
  },
})
