/*
 * Shows an icon with its text on a padded screen, first with fixed values and then with a text and
 * an icon type that can be changed.
 */
import { group, select, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { IconText } from './IconText'

/**
 * The keys are the options' labels, and the values are the icon types that the widget receives.
 */
const types = { cog: 'Cog', deliveryVan: 'DeliveryVan', toolTip: 'ToolTip', mapPin: 'MapPin' }

const WrappedIconText = (props: ComponentProps<typeof IconText>) => (
  <ScreenWidget name="Storybook Screen" style={{ padding: SPACING_OUTSIDE }}>
    <IconText {...props} />
  </ScreenWidget>
)

group('Composer|IconText')
  .add('default', () => <WrappedIconText properties={{ icon: { type: 'Cog' }, text: 'Icon text' }} />)
  .add('playground', () => (
    <WrappedIconText
      properties={{ text: text('Text', 'Icon text'), icon: { type: select('left', 'Cog', types) } }}
    />
  ))
