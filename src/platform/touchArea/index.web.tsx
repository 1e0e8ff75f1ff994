import type { ReactNode } from 'react'
import { View, type Insets } from 'react-native'

/** React Native Web ignores `hitSlop`. This empty view reaches as far, and pressing it presses its parent. */
export function touchArea(hitSlop: Insets | undefined): ReactNode {
  if (!hitSlop) return null
  const { top = 0, right = 0, bottom = 0, left = 0 } = hitSlop
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />
}
