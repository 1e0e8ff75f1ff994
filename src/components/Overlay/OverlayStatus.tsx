import type { PropsWithChildren } from 'react'
import { OverlayError } from './OverlayError'
import { OverlayLoader } from './OverlayLoader'

type OverlayStatusProps = PropsWithChildren<{
  loading: boolean
  /** The error is shown only once loading has ended. */
  hasFailed: boolean
  /** Without this handler no retry is offered. */
  onRetry?: () => unknown
  loaderTestId: string
  errorTestId: string
}>

/** Covers its children with a loader while they load, and with an error notice if loading fails. */
export const OverlayStatus = ({ children, loading, hasFailed, ...rest }: OverlayStatusProps) => (
  <OverlayError
    showError={hasFailed && !loading}
    overlayErrorTestId={rest.errorTestId}
    onPressCta={rest.onRetry}
  >
    <OverlayLoader loading={loading} overlayLoaderTestId={rest.loaderTestId}>
      {children}
    </OverlayLoader>
  </OverlayError>
)
