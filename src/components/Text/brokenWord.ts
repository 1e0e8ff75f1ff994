import { createContext, useState } from 'react'
import { useWindowSize } from '@/platform/size'

/** The texts inside call this when one of their words does not fit on a line. */
export const BrokenWordContext = createContext<(() => void) | undefined>(undefined)

/**
 * For a layout that makes room when a word does not fit: tells whether that has happened, and gives the value for
 * `BrokenWordContext`. The narrow layout is tried again when the window or the size of text changes. Once there is room,
 * the texts are no longer watched, so that a word which is still too long is hyphenated.
 */
export function useBrokenWord(): [isBroken: boolean, onBreak: (() => void) | undefined] {
  const { width, fontScale } = useWindowSize()
  const [brokenAt, setBrokenAt] = useState<{ width: number; fontScale: number }>()
  const isBroken = brokenAt?.width === width && brokenAt.fontScale === fontScale
  return [isBroken, isBroken ? undefined : () => setBrokenAt({ width, fontScale })]
}
