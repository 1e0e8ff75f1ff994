import { createContext, use } from 'react'
import type { Insets } from 'react-native'

/**
 * Tells the controls inside that another one is close before them. Where touch areas overlap, phones and browsers press
 * the control that is rendered later, even if the finger is on the earlier one.
 */
export const FollowsControl = createContext(false)

/**
 * Returns how far a control's touch area may reach beyond its edges. After another control it reaches only down and to
 * the right, but twice as far. The next control is rendered later, so the area ends there too.
 */
export function useTouchSlop(wanted: Insets | number | null | undefined): Insets | undefined {
  const follows = use(FollowsControl)
  if (!wanted) return undefined
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof wanted === 'number' ? { top: wanted, right: wanted, bottom: wanted, left: wanted } : wanted
  return follows ? { right: left + right, bottom: top + bottom } : { top, right, bottom, left }
}
