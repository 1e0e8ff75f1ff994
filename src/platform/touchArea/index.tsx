import type { ReactNode } from 'react'
import type { PressableProps } from 'react-native'

/** The first thing in what is pressed, beside its "hitSlop", which phones know by themselves. */
export const touchArea = (_hitSlop: PressableProps['hitSlop']): ReactNode => null
