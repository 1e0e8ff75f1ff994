import type { PropsWithChildren } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ErrorNotice, type ErrorNoticeProps } from './ErrorNotice'
import { OverlayContainer } from './OverlayContainer'

export type OverlayErrorProps = PropsWithChildren<
  Omit<ErrorNoticeProps, 'errorNoticeTestId'> & { showError?: boolean; overlayErrorTestId?: string }
>

// The notice scrolls, because it may not fit a small phone with large text, or a phone in landscape.
const styles = StyleSheet.create({ scroller: { width: '100%' }, content: { flexGrow: 1 } })

/** Covers its children with an error notice that offers a retry. */
export function OverlayError({ overlayErrorTestId, showError, children, ...notice }: OverlayErrorProps) {
  // React Compiler would memoise the notice, which then would not follow a language change.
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
