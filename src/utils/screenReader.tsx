import { createContext, use, useEffect, useState, type PropsWithChildren } from 'react'
import { followScreenReader } from '@/platform/screenReader'

export const defaultContext = { isScreenReaderEnabled: false }
export const ScreenReaderContext = createContext(defaultContext)
export const useScreenReaderContext = () => use(ScreenReaderContext)

export function ScreenReaderProvider({ children }: PropsWithChildren) {
  const [isScreenReaderEnabled, setEnabled] = useState(false)
  useEffect(() => followScreenReader(setEnabled), [])
  return <ScreenReaderContext value={{ isScreenReaderEnabled }}>{children}</ScreenReaderContext>
}
