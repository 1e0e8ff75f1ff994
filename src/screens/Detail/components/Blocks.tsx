import { Children, type PropsWithChildren } from 'react'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'

/** Each child stands for itself: one that fails leaves the others in their places. */
export const Blocks = ({ children }: PropsWithChildren) =>
  Children.map(children, (block) => block && <ErrorBoundary>{block}</ErrorBoundary>)
