/*
 * Drives the help centre through its own navigation stack, so that a press leads to the real next
 * screen. The backend's answers are faked, and so are the edges of the app where a test needs it:
 * the system's links, the link rules, the region's settings and the log.
 */
import { NavigationContainer } from '@react-navigation/native'
import { screen, userEvent, within } from '@testing-library/react-native'
import { DecisionKeys } from '@/analytics/decisionKeys'
import { HelpCentreStack } from '@/navigation/HelpCentreStack'
import { navigationRef } from '@/navigation/service/navigationService'
import { setLinkRules } from '@/navigation/service/openLink'
import { systemLinks } from '@/platform/systemLinks'
import { renderApp } from '@/testing/renderApp'
import { updateRegionConfig } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'

/**
 * Giveaways has no articles, so its card must not show. Delivery has both a link and a question,
 * so it can lead to the composer page or to the list.
 */
const help = {
  socials: [
    { id: '1', type: 'instagram', appLink: 'instagram://fernhall', link: 'https://example.com/instagram' },
  ],
  links: null,
  categories: [
    { category: { label: 'Giveaways', link: 'help-center/giveaways', value: 'other' }, articles: null },
    {
      category: { label: 'Delivery', link: 'help-center/delivery', value: 'delivery-methods' },
      articles: [{ title: 'Is it free?', content: '<p>From £25</p>' }],
    },
  ],
}
const answers = { GetFAQs: { body: { data: { cmsFAQ: help } } } }

/**
 * Options replace the default as a whole, so a test that sets flags has to pass the answers again.
 */
const mount = (options: Parameters<typeof renderApp>[1] = { answers }) =>
  renderApp(
    <NavigationContainer ref={navigationRef}>
      <HelpCentreStack />
    </NavigationContainer>,
    options,
  )
// The rules outlive a test, so the spy of one would otherwise receive the links of the next.
afterEach(() => setLinkRules(undefined))

it('opens the answer to a question, and hides a subject without questions', async () => {
  // Turns the composer off, or the press would follow the category's link instead of listing its
  // questions.
  mount({ answers, flags: { [DecisionKeys.COMPOSER_ENABLED]: null } })
  await userEvent.press(await screen.findByText('Delivery'))
  await userEvent.press(await screen.findByText('Is it free?'))
  expect(await screen.findByText('From £25')).toBeOnTheScreen()
  // Giveaways comes first in the data, so the first cell is its own. The front page now lies
  // beneath the answer, hence the hidden elements.
  const [first] = screen.getAllByTestId('help-centre-categories-list-item', { includeHiddenElements: true })
  // If there were no cell at all, this would be undefined and not null, and the test would fail as
  // it should.
  expect(first && within(first).queryByText('Giveaways', { includeHiddenElements: true })).toBeNull()
})

it('opens the composer page of a subject if the composer is on', async () => {
  const follow = jest.fn()
  setLinkRules(follow)
  mount()
  await userEvent.press(await screen.findByText('Delivery'))
  // The category's link has no scheme; the rules receive it with the app's scheme in front.
  expect(follow.mock.lastCall?.[0]).toBe('fernhall://help-center/delivery')
})

// Both cases press the same button. Only the system's reply on whether it can open the app's link
// differs.
it.each([
  ['its app', true, 'instagram://fernhall'],
  ['its web page if the app is missing', false, 'https://example.com/instagram'],
])('opens a social network in %s', async (_, hasApp, expected) => {
  jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(hasApp)
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined)
  mount()
  await userEvent.press(await screen.findByLabelText("Opens Fernhall's instagram profile"))
  expect(open).toHaveBeenCalledWith(expected)
})

it.each([
  ['in a country with a survey', { USABILLA_KEY: 'survey', USABILLA_FORM_KEY: 'form' }, true],
  ['but not in one without', {}, false],
])('offers to give feedback %s', async (_, region, isOffered) => {
  // Comes before the mount, because the contact bar looks for a survey while it renders.
  updateRegionConfig(region)
  mount()
  // Waits for the bar first. Otherwise the case without a survey would pass before anything had
  // rendered.
  expect(await screen.findByText('Call us')).toBeOnTheScreen()
  expect(Boolean(screen.queryByText('Give feedback'))).toBe(isOffered)
})

it('loads one feedback form for an impatient shopper', async () => {
  updateRegionConfig({ USABILLA_KEY: 'survey', USABILLA_FORM_KEY: 'form' })
  const backend = mount().backend
  const button = await screen.findByText('Give feedback')
  await userEvent.press(button)
  await userEvent.press(button)
  // Counts the calls that load a form and ignores whatever else the backend was told.
  expect((await backend.told()).filter(([what]) => what === 'usabilla loadForm')).toHaveLength(1)
})

it('lets the shopper call if the questions fail to load, and logs the failure', async () => {
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined)
  const log = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  // The reply holds an error and no data, which brings up the retry button.
  mount({ answers: { GetFAQs: { body: { errors: [{ message: 'No content' }] } } } })
  expect(await screen.findByRole('button', { name: 'Tap to try again' })).toBeOnTheScreen()
  await userEvent.press(screen.getByText('Call us'))
  // Accepts any number with a plus sign, so the test does not hang on one region's number.
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^tel:\+\d+$/))
  expect(log).toHaveBeenCalledWith('Help Center error: No content', expect.anything())
})
