import type { PropsWithChildren } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from './widgets/ScreenWidget/ScreenWidget'

/** What most of the catalogue's stories of widgets stand in. */
export const StoryFrame = ({ children }: PropsWithChildren) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    {children}
  </ScreenWidget>
)
