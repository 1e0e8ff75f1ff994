import { Children, type PropsWithChildren } from 'react'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'

/** Gives each child its own error boundary, so that one failure does not take down the others. */
export const Blocks = ({ children }: PropsWithChildren) =>
  Children.map(children, (block) => block && <ErrorBoundary>{block}</ErrorBoundary>)
