import type { PropsWithChildren } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ErrorNotice, type ErrorNoticeProps } from './ErrorNotice'
import { OverlayContainer } from './OverlayContainer'

export type OverlayErrorProps = PropsWithChildren<
  Omit<ErrorNoticeProps, 'errorNoticeTestId'> & { showError?: boolean; overlayErrorTestId?: string }
>

// In large letters it may be higher than a small phone, as it is on one held sideways.
const styles = StyleSheet.create({ scroller: { width: '100%' }, content: { flexGrow: 1 } })

/** Says over its children that something failed, and offers another try. */
export function OverlayError({ overlayErrorTestId, showError, children, ...notice }: OverlayErrorProps) {
  // Compiled, it would not draw the notice anew in another language.
  'use no memo'
  return (
    <OverlayContainer
      overlayContainerTestId={overlayErrorTestId}
      showOverlay={showError}
      overlay={
        <ScrollView
          alwaysBounceVertical={false}
          style={styles.scroller}
          contentContainerStyle={styles.content}
        >
          <ErrorNotice {...notice} errorNoticeTestId={`${overlayErrorTestId}-no-results`} />
        </ScrollView>
      }
    >
      {children}
    </OverlayContainer>
  )
}
