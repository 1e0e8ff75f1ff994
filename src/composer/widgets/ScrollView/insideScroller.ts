import { createContext } from 'react'

/** Tells a widget that something around it already scrolls up and down. */
export const InsideScroller = createContext(false)
