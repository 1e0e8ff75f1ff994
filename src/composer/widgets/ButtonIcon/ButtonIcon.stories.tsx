import { boolean, group, select, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { ButtonIcon } from './ButtonIcon'

const types = { cog: 'Cog', deliveryVan: 'DeliveryVan', toolTip: 'ToolTip', mapPin: 'MapPin' }

const WrappedButtonIcon = (props: ComponentProps<typeof ButtonIcon>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <ButtonIcon {...props} />
  </ScreenWidget>
)

group('Composer|ButtonIcon')
  .add('default', () => <WrappedButtonIcon properties={{ icon: { type: 'Cog' } }} />)
  .add('playground', () => (
    <WrappedButtonIcon
      disabled={boolean('Disabled', false)}
      properties={{
        link: '/',
        icon: {
          type: select('iconType', 'Cog', types),
          color: { light: text('Icon Light Color', ''), dark: text('Icon Dark Color', '') },
        },
      }}
    />
  ))
