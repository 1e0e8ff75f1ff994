/*
 * Shows the icon widget at size 30 in a story frame, without a circle. The playground lets the
 * icon's type be chosen.
 */
import { group, select } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { IconWidget } from './IconWidget'

const types = { cog: 'Cog', deliveryVan: 'DeliveryVan', toolTip: 'ToolTip', mapPin: 'MapPin' }

const WrappedIconWidget = (props: ComponentProps<typeof IconWidget>) => (
  <StoryFrame>
    <IconWidget {...props} />
  </StoryFrame>
)

group('Composer|IconWidget')
  .add('default', () => <WrappedIconWidget properties={{ icon: { type: 'Cog' }, size: 30 }} />)
  .add('playground', () => (
    <WrappedIconWidget properties={{ icon: { type: select('left', 'Cog', types) }, size: 30 }} />
  ))
