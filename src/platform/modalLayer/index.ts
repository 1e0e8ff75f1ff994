import { useEffect, useEffectEvent } from 'react'
import { holdBackKey } from '../backKey'
import { inert } from '../inert'

/**
 * Use this in a sheet that is not modal. If the sheet closes while it has the focus, the browser's focus returns to the
 * element that opened it. Phones move the focus themselves.
 */
export const useFocusReturn = (_isOpen: boolean): void => undefined

/**
 * Spread the result on a layer that covers its siblings. While the layer is open, keyboards and screen readers stay
 * inside it, and their escape action calls `onEscape`. While it is closed, they cannot reach it.
 */
export function useModalLayer(isOpen: boolean, onEscape?: () => void): object {
  const escape = useEffectEvent(() => onEscape?.())
  // The back key would otherwise navigate back beneath the layer.
  useEffect(() => (isOpen ? holdBackKey(() => escape()) : undefined), [isOpen])
  return {
    ...inert(!isOpen),
    ...(isOpen && { importantForAccessibility: 'yes' }),
    accessibilityViewIsModal: isOpen,
    onAccessibilityEscape: onEscape,
  }
}
