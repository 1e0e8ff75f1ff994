import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { Title } from './Title'

const WrappedTitle = (props: ComponentProps<typeof Title>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <Title {...props} />
  </ScreenWidget>
)

group('Composer|Title')
  .add('default', () => <WrappedTitle properties={{ text: 'Title' }} />)
  .add('playground', () => <WrappedTitle properties={{ text: 'Title' }} />)
