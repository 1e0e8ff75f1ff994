import { createContext } from 'react'

/** True where pictures are out of sight and should not load yet. */
export const ImageWaitContext = createContext(false)
