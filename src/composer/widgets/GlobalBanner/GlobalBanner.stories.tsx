/*
 * Registers two identical stories of the banner on a grey screen.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { GlobalBanner } from './GlobalBanner'

/**
 * The title and subtitle read as "Amazing Promotion: check it out", and the link adds the chevron
 * at the end.
 */
const properties = {
  title: 'Amazing Promotion',
  subtitle: 'check it out',
  link: 'shop/vitamins-supplements/vitamins',
}

const WrappedGlobalBanner = (props: ComponentProps<typeof GlobalBanner>) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    <GlobalBanner {...props} />
  </ScreenWidget>
)

group('Composer|GlobalBanner')
  .add('default', () => <WrappedGlobalBanner properties={properties} />)
  .add('playground', () => <WrappedGlobalBanner properties={properties} />)
