import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { LocalizedText } from './LocalizedText'

const WrappedLocalizedText = (props: ComponentProps<typeof LocalizedText>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <LocalizedText {...props} />
  </ScreenWidget>
)

group('Composer|LocalizedText')
  .add('default', () => <WrappedLocalizedText properties={{ text: '' }} />)
  .add('playground', () => <WrappedLocalizedText properties={{ text: '' }} />)
