/*
 * Tests when a redirect fires and when it is held back. Fake timers control the delay, and a link
 * rule collects the opened links instead of following them.
 */
import { act, render } from '@testing-library/react-native'
import { resetRedirected } from '@/composer/redirected'
import { goBack, navigate } from '@/navigation/service/navigationService'
import { setLinkRules } from '@/navigation/service/openLink'
import { stackOf } from '@/testing/stackOf'
import { Redirect } from './Redirect'

const links: string[] = []
beforeAll(() => setLinkRules((link) => links.push(link)))
beforeEach(() => {
  links.length = 0
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

/**
 * The async variant also lets promises settle between timers, which the stored campaign check
 * needs.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const redirectLink = { link: '/promotions/overlay' }

const Campaign = () => <Redirect properties={{ redirectLink, delay: 800 }} />

// The first 700 ms fall short of the 800 ms delay, and leaving the screen cancels that timer.
// After the return the full delay runs again.
it('redirects only after its screen was on show for the whole delay without a break', async () => {
  render(stackOf({ 'Home:Home': Campaign, Region: null }))
  await pass(700)
  act(() => navigate('Region'))
  await pass(1000)
  expect(links).toEqual([])
  act(() => goBack())
  await pass(800)
  expect(links).toEqual(['fernhall://promotions/overlay'])
})

it('redirects once for a campaign, until another campaign or a reset', async () => {
  const show = async (campaignId: string) => {
    render(<Redirect properties={{ redirectLink, redirectOnce: true, campaignId }} />)
    await pass(0)
    // Counts the links opened by this render and empties the list, so that the next call starts
    // from zero.
    return links.splice(0).length
  }
  expect([await show('spring'), await show('spring')]).toEqual([1, 0])
  // Only the latest campaign is remembered: autumn replaces spring, so spring may redirect again.
  expect([await show('autumn'), await show('spring')]).toEqual([1, 1])
  await resetRedirected()
  expect(await show('spring')).toBe(1)
})
