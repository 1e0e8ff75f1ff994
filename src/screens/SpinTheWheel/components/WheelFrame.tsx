/*
 * Wraps a page of the wheel in a screen and lets the overlay choose between loading, failure and
 * the content, so a page only hands over its state and its children.
 */
import type { PropsWithChildren } from 'react'
import type { ScreenName } from '@/analytics/screenNames'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'

export type WheelLoading = {
  loading: boolean
  hasFailed: boolean
  onRetry(): void
}

type WheelFrameProps = PropsWithChildren<WheelLoading & { analyticsName: ScreenName; screenTestId: string }>

/**
 * Once the status props and children are taken out, `screen` holds just the analytics name and the
 * test id for Screen.
 */
export const WheelFrame = ({ loading, hasFailed, onRetry, children, ...screen }: WheelFrameProps) => (
  <Screen {...screen}>
    <OverlayStatus
      loading={loading}
      hasFailed={hasFailed}
      onRetry={onRetry}
      errorTestId="spin-the-wheel-error"
      loaderTestId=""
    >
      {children}
    </OverlayStatus>
  </Screen>
)
