/*
 * Tells components whether a screen reader is on, through a context or a hook that follows the
 * platform by itself.
 */
import { createContext, use, useEffect, useState, type PropsWithChildren } from 'react'
import { followScreenReader } from '@/platform/screenReader'

export const defaultContext = { isScreenReaderEnabled: false }
export const ScreenReaderContext = createContext(defaultContext)
export const useScreenReaderContext = () => use(ScreenReaderContext)

/** For what lies outside the provider. */
export function useIsScreenReaderOn(): boolean {
  // Stays false until the platform reports otherwise.
  const [isOn, setOn] = useState(false)
  // The empty list keeps one subscription per mount, and the returned value serves as its cleanup.
  useEffect(() => followScreenReader(setOn), [])
  return isOn
}

export function ScreenReaderProvider({ children }: PropsWithChildren) {
  const isScreenReaderEnabled = useIsScreenReaderOn()
  return <ScreenReaderContext value={{ isScreenReaderEnabled }}>{children}</ScreenReaderContext>
}
