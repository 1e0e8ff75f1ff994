import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { List } from './List'

const WrappedList = (props: ComponentProps<typeof List>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <List {...props} />
  </ScreenWidget>
)

group('Composer|List')
  .add('default', () => <WrappedList />)
  .add('playground', () => <WrappedList />)
