import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { TextWidget } from './TextWidget'

const WrappedTextWidget = (props: ComponentProps<typeof TextWidget>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <TextWidget {...props} />
  </ScreenWidget>
)

group('Composer|Text')
  .add('default', () => <WrappedTextWidget properties={{ text: '' }} />)
  .add('playground', () => <WrappedTextWidget properties={{ text: '' }} />)
