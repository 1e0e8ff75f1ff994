import { group, select } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { IconWidget } from './IconWidget'

const types = { cog: 'Cog', deliveryVan: 'DeliveryVan', toolTip: 'ToolTip', mapPin: 'MapPin' }

const WrappedIconWidget = (props: ComponentProps<typeof IconWidget>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <IconWidget {...props} />
  </ScreenWidget>
)

group('Composer|IconWidget')
  .add('default', () => <WrappedIconWidget properties={{ icon: { type: 'Cog' }, size: 30 }} />)
  .add('playground', () => (
    <WrappedIconWidget properties={{ icon: { type: select('left', 'Cog', types) }, size: 30 }} />
  ))
