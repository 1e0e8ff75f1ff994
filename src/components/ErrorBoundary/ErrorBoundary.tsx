import { Component, useState, type PropsWithChildren, type ReactNode } from 'react'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { crashReports } from '@/platform/crashReports'
import { logError } from '@/utils/log'

type ErrorBoundaryProps = PropsWithChildren<{
  /** In place of what failed; nothing by default. */
  fallback?: ReactNode
}>

class Boundary extends Component<ErrorBoundaryProps & { onFailure(): void }, { hasFailed: boolean }> {
  override state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(failure: unknown) {
    logError({ scope: 'Rendering', message: 'A part of the screen failed', error: String(failure) })
    crashReports.capture(failure)
    this.props.onFailure()
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children
  }
}

/**
 * Keeps a failure while rendering to what stands inside, and reports it. A tab stays mounted while its tab lives, so
 * the content is tried again when its screen is next opened.
 */
export function ErrorBoundary(props: ErrorBoundaryProps) {
  const [attempt, setAttempt] = useState(0)
  const [hasFailed, setFailed] = useState(false)
  useOnFocus(() => {
    if (!hasFailed) return
    setFailed(false)
    setAttempt(attempt + 1)
  })
  return <Boundary key={attempt} {...props} onFailure={() => setFailed(true)} />
}
