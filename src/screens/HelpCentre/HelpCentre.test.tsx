import { NavigationContainer } from '@react-navigation/native'
import { screen, userEvent, within } from '@testing-library/react-native'
import { DecisionKeys } from '@/analytics/decisionKeys'
import { HelpCentreStack } from '@/navigation/HelpCentreStack'
import { navigationRef } from '@/navigation/service/navigationService'
import { setLinkRules } from '@/navigation/service/openLink'
import { systemLinks } from '@/platform/systemLinks'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'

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

const mount = (options: Parameters<typeof renderApp>[1] = { answers }) =>
  renderApp(
    <NavigationContainer ref={navigationRef}>
      <HelpCentreStack />
    </NavigationContainer>,
    options,
  )
afterEach(() => {
  setLinkRules(undefined)
  jest.restoreAllMocks()
})

it('leads to an answer, and keeps the place of a subject without any', async () => {
  mount({ answers, flags: { [DecisionKeys.COMPOSER_ENABLED]: null } })
  await userEvent.press(await screen.findByText('Delivery'))
  await userEvent.press(await screen.findByText('Is it free?'))
  expect(await screen.findByText('From £25')).toBeOnTheScreen()
  const [first] = screen.getAllByTestId('help-centre-categories-list-item', { includeHiddenElements: true })
  expect(first && within(first).queryByText('Giveaways', { includeHiddenElements: true })).toBeNull()
})

it('opens the page of a subject where there are such pages', async () => {
  const follow = jest.fn()
  setLinkRules(follow)
  mount()
  await userEvent.press(await screen.findByText('Delivery'))
  expect(follow.mock.lastCall?.[0]).toBe('fernhall://help-center/delivery')
})

it.each([
  ['its app', true, 'instagram://fernhall'],
  ['its page without the app', false, 'https://example.com/instagram'],
])('opens a network in %s', async (_, hasApp, expected) => {
  jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(hasApp)
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined)
  mount()
  await userEvent.press(await screen.findByLabelText("Opens Fernhall's instagram profile"))
  expect(open).toHaveBeenCalledWith(expected)
})

it('can be called while its answers cannot be had, and says in the log what is wrong', async () => {
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined)
  const log = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  mount({ answers: { GetFAQs: { body: { errors: [{ message: 'No content' }] } } } })
  expect(await screen.findByRole('button', { name: 'Tap to try again' })).toBeOnTheScreen()
  await userEvent.press(screen.getByText('Call us'))
  expect(open).toHaveBeenCalledWith(expect.stringMatching(/^tel:\+\d+$/))
  expect(log).toHaveBeenCalledWith('Help Center error: No content', expect.anything())
})
