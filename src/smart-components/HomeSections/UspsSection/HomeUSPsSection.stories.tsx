/*
 * Catalogue stories for the selling points on the home page. The default story renders the whole
 * section, which runs its own query, while the playground renders a single tile directly and takes
 * its texts, icon and colour from controls.
 */
import { group, select, text } from '@catalogue'
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { DeliveryVanIcon } from '@/components/icons/DeliveryVanIcon'
import { GiftBoxIcon } from '@/components/icons/GiftBoxIcon'
import { LocationPinIcon } from '@/components/icons/LocationPinIcon'
import { RepeatIcon } from '@/components/icons/RepeatIcon'
import { Screen } from '@/components/Screen/Screen'
import { Colours } from '@/theme/colours'
import { HomeUspsSection } from './HomeUspsSection'
import { UspItem } from './UspItem'

/**
 * Elements rather than components, because UspItem renders its Icon prop as it is.
 */
const icons = {
  delivery: <DeliveryVanIcon />,
  rewards: <GiftBoxIcon />,
  store: <LocationPinIcon />,
  subscribe: <RepeatIcon />,
}
const colours = {
  mango: Colours.MANGO_50_TINT,
  blush: Colours.BLUSH_50_TINT,
  powder: Colours.POWDER_50_TINT,
  mint: Colours.MINT_50_TINT,
}
/**
 * Object.keys is typed as string[]. The cast keeps the literal keys, so that the chosen option can
 * index icons or colours without a further check.
 */
const keysOf = <T extends object>(record: T) => Object.keys(record) as (keyof T)[]

const frame = (children: ReactNode) => (
  <Screen analyticsName={null} screenTestId="storybook-home-usps-section-container">
    <ScrollView>{children}</ScrollView>
  </Screen>
)

group('Components|HomeUSPsSection')
  .add('default', () => frame(<HomeUspsSection />))
  .add('playground', () =>
    frame(
      <UspItem
        title={text('title', 'Standard Delivery')}
        message={text('message', 'Get free standard delivery')}
        Icon={icons[select('icon', 'delivery', keysOf(icons))]}
        color={colours[select('color', 'mango', keysOf(colours))]}
      />,
    ),
  )
