/*
 * Builds the catalogue controls with which a story's header icons and background can be edited, in
 * the shapes that the header's properties take.
 */
import { number, select, text } from '@catalogue'
import { Colours, type ColourPair } from '@/theme/colours'
import type { HeaderIcon } from './Header'

const types = {
  '': '',
  cross: 'Cross',
  chevronLeft: 'ChevronLeft',
  cog: 'Cog',
  deliveryVan: 'DeliveryVan',
  toolTip: 'ToolTip',
  mapPin: 'MapPin',
}
const actions = { '': '', goBack: 'goBack' }

/** The catalogue's knobs for a header icon. Both icons share the same colour knobs. */
export const iconKnobs = (side: 'Left' | 'Right', type: string): HeaderIcon => ({
  type: select(`Icon ${side}`, type, types),
  action: select(`Action ${side}`, '', actions),
  size: number(`Size ${side}`, 24),
  color: { light: text('Icon Right Light Color', ''), dark: text('Icon Right Dark Color', '') },
})

/**
 * Each name becomes a pair with the same colour for both schemes, so 'green' is offered as {
 * light: 'green', dark: 'green' }. The theme's own pair is the starting value.
 */
export const backgroundKnob = (...names: string[]) =>
  select<ColourPair>(
    'Background Colour',
    { light: Colours.BACKGROUND_LIGHT, dark: Colours.BACKGROUND_DARK },
    Object.fromEntries(names.map((name) => [name, { light: name, dark: name }])),
  )
