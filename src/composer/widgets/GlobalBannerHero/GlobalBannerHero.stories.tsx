import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { GlobalBannerHero } from './GlobalBannerHero'

/** The last minute of today, wherever that is. */
export const generateDateTime = (): string => new Date(new Date().setHours(23, 59, 0, 0)).toISOString()

const properties = {
  title: 'Get an extra discount',
  title2: '10% off when you spend £30',
  title3: 'Grab it while you can',
  subtitle: 'subtitle',
  promotionalCode: { label: 'Use code:', code: 'DEAL' },
  inStoreLink: { label: 'Use in store', link: 'fernhall://promotions/codes' },
  countDownEndDate: { endDateTime: generateDateTime() },
  terms: { label: 'T&Cs apply', link: 'help-center/article/360000000101' },
}

const WrappedGlobalBannerHero = (props: ComponentProps<typeof GlobalBannerHero>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <GlobalBannerHero {...props} />
  </ScreenWidget>
)

group('Composer|GlobalBannerHero').add('default', () => <WrappedGlobalBannerHero properties={properties} />)
