import { Component, useState, type PropsWithChildren, type ReactNode } from 'react'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { crashReports } from '@/platform/crashReports'
import { logError } from '@/utils/log'

type ErrorBoundaryProps = PropsWithChildren<{
  /** Shown instead of the content that failed; nothing by default. A function receives a callback to retry. */
  fallback?: ReactNode | ((retry: () => void) => ReactNode)
}>

type BoundaryProps = PropsWithChildren<{ fallback: ReactNode; onFailure(): void }>

class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(failure: unknown) {
    logError({ scope: 'Rendering', message: 'A part of the screen failed', error: failure })
    crashReports.capture(failure)
    this.props.onFailure()
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children
  }
}

/**
 * Catches and reports render errors of its children. A screen stays mounted as long as its tab does, so the content is
 * retried when its screen is next opened.
 */
export function ErrorBoundary({ fallback, children }: ErrorBoundaryProps) {
  const [attempt, setAttempt] = useState(0)
  const [hasFailed, setFailed] = useState(false)
  const retry = () => {
    setFailed(false)
    setAttempt(attempt + 1)
  }
  useOnFocus(() => {
    if (hasFailed) retry()
  })
  return (
    <Boundary
      key={attempt}
      fallback={typeof fallback === 'function' ? fallback(retry) : fallback}
      onFailure={() => setFailed(true)}
    >
      {children}
    </Boundary>
  )
}
