import { useEffect, useEffectEvent } from 'react'
import { holdBackKey } from '../backKey'
import { inert } from '../inert'

/**
 * For a sheet that is not modal: when it closes with the focus in it, the browser's focus returns to what opened it.
 * Phones choose the next place by themselves.
 */
export const useFocusReturn = (_isOpen: boolean): void => undefined

/**
 * Spread on a layer that lies over its siblings. While it is open, keys and screen readers stay in it, and their way
 * of leaving calls `onEscape`; while it is not, they do not reach it.
 */
export function useModalLayer(isOpen: boolean, onEscape?: () => void): object {
  const escape = useEffectEvent(() => onEscape?.())
  // Else it would go back a page beneath the layer.
  useEffect(() => (isOpen ? holdBackKey(() => escape()) : undefined), [isOpen])
  return {
    ...inert(!isOpen),
    ...(isOpen && { importantForAccessibility: 'yes' }),
    accessibilityViewIsModal: isOpen,
    onAccessibilityEscape: onEscape,
  }
}
