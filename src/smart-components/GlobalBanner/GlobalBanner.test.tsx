/*
 * Tests `GlobalBanner` in a rendered app against a canned `CMSGlobal` response. `answers` builds
 * that response by laying partial banners over `empty`, so a test names only the fields that
 * matter to it. The handler given to `setLinkRules` would outlast its test, so it is reset after
 * each one.
 */
import { screen, userEvent } from '@testing-library/react-native'
import { setLinkRules } from '@/navigation/service/openLink'
import { renderApp } from '@/testing/renderApp'
import type { GlobalBannerEntry } from '@/utils/globalData'
import { GlobalBanner } from './GlobalBanner'

const empty = {
  id: null,
  title: null,
  subtitle: null,
  backgroundColor: null,
  darkModeBackgroundColor: null,
  buttonColor: null,
  buttonText: null,
  textColor: null,
  darkModeTextColor: null,
  link: null,
  promotionalCode: null,
  accessibilityDescription: null,
  hideCountdownTimer: null,
  startAt: null,
  endAt: null,
  exclusions: null,
  inclusions: null,
}
const answers = (...banners: Partial<GlobalBannerEntry>[]) => ({
  CMSGlobal: {
    body: {
      data: {
        cmsGlobal: { globalBanners: banners.map((banner) => ({ ...empty, ...banner })), staticAlerts: null },
      },
    },
  },
})
afterEach(() => setLinkRules(undefined))

// The inclusions work as patterns: `herbal-tea` does not match `^skin` but does match `tea$`, so
// the second banner is chosen. The third has no inclusions and comes later in the list.
it('shows the first banner that matches the page, and opens its link', async () => {
  const follow = jest.fn()
  setLinkRules(follow)
  renderApp(<GlobalBanner rules={['herbal-tea']} />, {
    answers: answers(
      { title: 'Creams', inclusions: ['^skin'], link: 'shop/skin' },
      { title: 'Tired?', subtitle: 'Find your routine', inclusions: ['tea$'], link: 'guided/sleep' },
      { title: 'Everybody' },
    ),
  })
  // The banner adds the colon itself, because this entry has a subtitle as well.
  await userEvent.press(await screen.findByText('Tired?:'))
  expect(screen.getByText('Find your routine')).toBeOnTheScreen()
  expect(follow.mock.lastCall?.[0]).toBe('fernhall://guided/sleep')
})

it('cannot be pressed without a link, and is hidden while the page loads', async () => {
  const { rerender } = renderApp(<GlobalBanner />, { answers: answers({ title: 'All cruelty-free' }) })
  expect(await screen.findByText('All cruelty-free')).toBeOnTheScreen()
  expect(screen.getByTestId('global-banner-link')).toBeDisabled()
  rerender(<GlobalBanner loading />)
  expect(screen.queryByText('All cruelty-free')).toBeNull()
})
