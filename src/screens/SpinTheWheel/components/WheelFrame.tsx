import type { PropsWithChildren } from 'react'
import type { ScreenName } from '@/analytics/screenNames'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { Screen } from '@/components/Screen/Screen'

export type WheelLoading = {
  loading: boolean
  hasFailed: boolean
  onRetry(): void
}

type WheelFrameProps = PropsWithChildren<WheelLoading & { analyticsName: ScreenName; screenTestId: string }>

export const WheelFrame = ({ loading, hasFailed, onRetry, children, ...screen }: WheelFrameProps) => (
  <Screen {...screen}>
    <OverlayError
      showError={hasFailed && !loading}
      overlayErrorTestId="spin-the-wheel-error"
      onPressCta={onRetry}
    >
      <OverlayLoader loading={loading} overlayLoaderTestId="">
        {children}
      </OverlayLoader>
    </OverlayError>
  </Screen>
)
