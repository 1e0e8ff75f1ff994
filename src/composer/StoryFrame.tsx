import type { PropsWithChildren } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from './widgets/ScreenWidget/ScreenWidget'

/** The frame around most of the widget stories in the catalogue. */
export const StoryFrame = ({ children }: PropsWithChildren) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    {children}
  </ScreenWidget>
)
