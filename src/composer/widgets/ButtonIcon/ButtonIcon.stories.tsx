/*
 * Shows the icon button in the catalogue, once with a plain cog and once with controls for its
 * icon, colours and disabled state.
 */
import { boolean, group, select, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { ButtonIcon } from './ButtonIcon'

/**
 * The values are what the icon receives as its type, so the starting choice has to be `Cog` and
 * not `cog`.
 */
const types = { cog: 'Cog', deliveryVan: 'DeliveryVan', toolTip: 'ToolTip', mapPin: 'MapPin' }

const WrappedButtonIcon = (props: ComponentProps<typeof ButtonIcon>) => (
  <StoryFrame>
    <ButtonIcon {...props} />
  </StoryFrame>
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
