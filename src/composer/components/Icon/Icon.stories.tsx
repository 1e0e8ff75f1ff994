/*
 * Shows the composer's Icon in the catalogue in each of its three forms: by name, from an address
 * and from SVG text. The playground offers all of them at once, together with size and colours.
 */
import { group, number, select, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { ScreenWidget } from '@/composer/widgets/ScreenWidget/ScreenWidget'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Icon } from './Icon'

/**
 * Sets no fill of its own, unlike the flag below, whose colours are part of the drawing.
 */
const leaf = `
  <svg viewBox="0 0 24 24">
    <path fill-rule="evenodd" stroke-width="0" d="M21 3c1 9-3 15-10 15-2 0-3.6-.6-4.8-1.6L3.7 19a1 1 0 0 1-1.4-1.4L5 14.8C2 8 10 3 21 3ZM15 8.5 8 14.9a.7.7 0 0 0 1 1L15.8 9.3a.6.6 0 0 0-.8-.8Z"/>
  </svg>`
/**
 * The SVG has to be encoded, because a bare # in its colours would start the fragment of the
 * address and cut the drawing short.
 */
const flag = `data:image/svg+xml;utf8,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">
    <style>.top { fill: #ae1c28 } .bottom { fill: #21468b }</style>
    <path fill="#fff" d="M2 5h20v14H2z"/>
    <path class="top" d="M2 5h20v4.7H2z"/>
    <path class="bottom" d="M2 14.3h20V19H2z"/>
  </svg>`,
)}`

/**
 * A selection of the names in icons.ts. The values must match the keys there exactly, or the icon
 * stays blank.
 */
const types = {
  cog: 'Cog',
  deliveryVan: 'DeliveryVan',
  externalLink: 'ExternalLink',
  globe: 'Globe',
  layers: 'Layers',
  link: 'Link',
  mapPin: 'MapPin',
  offers: 'Offers',
  rewardsBonusPoints: 'RewardsBonusPoints',
  rewardsCoupon: 'RewardsCoupon',
  rewardsOffers: 'RewardsOffers',
  rewardsPoints: 'RewardsPoints',
  sidebar: 'Sidebar',
  smartphone: 'Smartphone',
  toolTip: 'ToolTip',
  trello: 'Trello',
}

const WrappedIcon = (props: ComponentProps<typeof Icon>) => (
  <ScreenWidget name="Storybook Screen" style={{ padding: SPACING_OUTSIDE }}>
    <Icon {...props} />
  </ScreenWidget>
)

// In the playground, a text under Xml hides the other two forms, and a Url hides the chosen name,
// as Icon prefers them in that order.
group('Composer|Icon')
  .add('default', () => <WrappedIcon type="Cog" />)
  .add('url', () => <WrappedIcon url={flag} />)
  .add('xml', () => <WrappedIcon xml={leaf} />)
  .add('playground', () => (
    <WrappedIcon
      color={{
        light: text('Icon Colour (Light Mode)', ''),
        dark: text('Icon Colour (Dark Mode)', ''),
      }}
      size={number('Icon Size', 24)}
      type={select('left', 'Cog', types)}
      xml={text('Xml', '')}
      url={text('Url', '')}
    />
  ))
