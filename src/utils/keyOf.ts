import { isValidElement, type ReactNode } from 'react'

/** Returns the key for a wrapper around a child, so that the wrapper stays with its child when another is inserted. */
export const keyOf = (child: ReactNode, index: number) => (isValidElement(child) ? child.key : index)
