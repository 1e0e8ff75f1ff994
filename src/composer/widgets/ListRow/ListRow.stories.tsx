/*
 * Registers one story with a single plain row and one with an adjustable number of rows. In the
 * second, each row asks for its knobs by the same names as the others. A row that gets no knob
 * text falls back to its own number, so index 2 shows "Card List Row 3".
 */
import { boolean, group, number, select, text } from '@catalogue'
import type { PropsWithChildren } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { ListRow } from './ListRow'

/**
 * The values are the icon names that `left` expects. The select's default, "Cog", is therefore a
 * value and not a key.
 */
const types = { cog: 'Cog', deliveryVan: 'DeliveryVan', toolTip: 'ToolTip', mapPin: 'MapPin' }

const WrappedListRow = ({ children }: PropsWithChildren) => (
  <ScreenWidget name="Storybook Screen" style={{ padding: SPACING_OUTSIDE }}>
    {children}
  </ScreenWidget>
)

group('Composer|ListRow')
  .add('default', () => (
    <WrappedListRow>
      <ListRow properties={{ text: 'Card List Row' }} />
    </WrappedListRow>
  ))
  .add('playground', () => (
    <WrappedListRow>
      {Array.from({ length: number('Number of Rows', 3, { min: 1, max: 20 }) }, (_, i) => (
        <ListRow
          key={i}
          properties={{
            text: text('Text', '') || `Card List Row ${i + 1}`,
            borders: { top: boolean('Border Top', false), bottom: boolean('Border Bottom', false) },
            left: select('left', 'Cog', types),
          }}
        />
      ))}
    </WrappedListRow>
  ))
