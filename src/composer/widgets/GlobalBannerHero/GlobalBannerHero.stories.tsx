/*
 * Registers one story of the promotion banner with all of its parts filled in: three titles, a
 * subtitle, a code, a countdown, terms and an in-store link.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { dateUtils } from '@/regional/dates'
import { GlobalBannerHero } from './GlobalBannerHero'

/** Returns the last minute of today. */
export const generateDateTime = (): string =>
  dateUtils.getDateAtTimeFrom24String(dateUtils.now(), '23:59').toISOString()

/**
 * The end time is worked out once, when the module loads, so the countdown runs to 23:59 of that
 * day however often the story renders.
 */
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
  <StoryFrame>
    <GlobalBannerHero {...props} />
  </StoryFrame>
)

group('Composer|GlobalBannerHero').add('default', () => <WrappedGlobalBannerHero properties={properties} />)
