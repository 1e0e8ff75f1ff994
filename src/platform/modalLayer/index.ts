import { inert } from '../inert'

/**
 * Spread on a layer that lies over its siblings. While it is open, keys and screen readers stay in it, and their way
 * of leaving calls `onEscape`; while it is not, they do not reach it.
 */
export const useModalLayer = (isOpen: boolean, onEscape?: () => void): object => ({
  ...inert(!isOpen),
  ...(isOpen && { importantForAccessibility: 'yes' }),
  accessibilityViewIsModal: isOpen,
  onAccessibilityEscape: onEscape,
})
