import type { ReactNode } from 'react'
import type { Insets } from 'react-native'

/** Render this as the first child of a pressable that has `hitSlop`. Phones support `hitSlop` and need nothing. */
export const touchArea = (_hitSlop: Insets | undefined): ReactNode => null
