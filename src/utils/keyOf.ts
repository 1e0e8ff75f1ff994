import { isValidElement, type ReactNode } from 'react'

/** For what a list puts around each child: it stays with its child when another one comes before. */
export const keyOf = (child: ReactNode, index: number) => (isValidElement(child) ? child.key : index)
