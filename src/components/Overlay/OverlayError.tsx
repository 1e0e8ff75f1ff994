import type { PropsWithChildren } from 'react'
import { ErrorNotice, type ErrorNoticeProps } from './ErrorNotice'
import { OverlayContainer } from './OverlayContainer'

export type OverlayErrorProps = PropsWithChildren<
  Omit<ErrorNoticeProps, 'errorNoticeTestId'> & { showError?: boolean; overlayErrorTestId?: string }
>

/** Says over its children that something failed, and offers another try. */
export function OverlayError({ overlayErrorTestId, showError, children, ...notice }: OverlayErrorProps) {
  // Compiled, it would not draw the notice anew in another language.
  'use no memo'
  return (
    <OverlayContainer
      overlayContainerTestId={overlayErrorTestId}
      showOverlay={showError}
      overlay={<ErrorNotice {...notice} errorNoticeTestId={`${overlayErrorTestId}-no-results`} />}
    >
      {children}
    </OverlayContainer>
  )
}
