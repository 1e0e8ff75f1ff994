import type { PropsWithChildren } from 'react'
import { OverlayError } from './OverlayError'
import { OverlayLoader } from './OverlayLoader'

type OverlayStatusProps = PropsWithChildren<{
  loading: boolean
  /** Shows once nothing loads any more. */
  hasFailed: boolean
  /** Without it no other try is offered. */
  onRetry?: () => unknown
  loaderTestId: string
  errorTestId: string
}>

/** Covers its children while they load, and then says over them if they could not be had. */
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
