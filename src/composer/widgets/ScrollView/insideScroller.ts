import { createContext } from 'react'

/** Tells a widget that it is already inside a vertical scroll view. */
export const InsideScroller = createContext(false)
