import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { setOnboardingCompleted } from '@/regional/onboarding'
import type { Sent } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
// Imported up front, or lazy loading would count against the first test's time limit.
import './GuidedSellingStack'
import { MainStack } from './MainStack'
import { NavigationProvider } from './NavigationProvider'
import { getCurrentRouteName, goBack, navigate } from './service/navigationService'
import { openLink } from './service/openLink'
import { MainTabsScreens } from './service/routes'

type Asked = Record<'campaign' | 'questionGroup' | 'questionNumber', string> & { answers?: object }

/** The answers to each question. "2b" leads to question 2 of group "b". */
const questions: Record<string, string[]> = {
  'a-1': ['straight', '2b'],
  'a-2': ['second'],
  'b-2': ['branch'],
  'a-3': ['last'],
}

const nothing = { title: null, backgroundColor: null, image: null, description: null }
const aPage = (campaign: string, id: string, areas: object[]) => ({
  __typename: 'GuidedSellingPage',
  id: `${campaign} ${id}`,
  type: null,
  title: `${campaign} ${id}`,
  theme: null,
  progress: { __typename: 'Progress', steps: 3, current: null, backgroundColor: null, progressColor: null },
  navigation: null,
  areas,
})

/** The start page of "sleep-offer" leads into the quiz "sleep". */
const start = (campaign: string) => ({
  ...aPage(campaign, 'start', []),
  navigation: {
    __typename: 'PageNavigation',
    prev: null,
    next: {
      __typename: 'PageLink',
      text: `Start ${campaign}`,
      config: {
        __typename: 'PageConfig',
        campaign: campaign.replace('-offer', ''),
        questionGroup: 'a',
        questionNumber: '1',
        resultsKey: '',
      },
    },
  },
})

const question = (campaign: string, key: string) =>
  aPage(campaign, key, [
    {
      ...nothing,
      __typename: 'MultipleChoiceArea',
      id: `${campaign} ${key}`,
      type: null,
      maxAnswers: '1',
      answers: questions[key]?.map((text) => {
        const [, number, group] = /^(\d)(\w)$/.exec(text) ?? []
        return {
          __typename: 'AreaAnswer',
          id: `${campaign} ${text}`,
          answerId: text,
          text,
          backgroundColor: null,
          nextQuestionGroup: group ?? null,
          nextQuestionNumber: number ?? null,
        }
      }),
    },
  ])

const results = (campaign: string) =>
  aPage(campaign, 'results', [
    {
      ...nothing,
      __typename: 'HeroResultsArea',
      id: 'hero',
      type: null,
      title: 'Your results',
      buttonText: 'Again',
    },
  ])

const asked = ({ body }: Sent) => (body as { variables: Asked }).variables
const submitted = (sent: Sent[]) =>
  sent.filter(({ name }) => name === 'SubmitGuidedSellingResults').map((request) => asked(request).answers)

let failing: string[] = []

async function open(link: string, shopper?: ReturnType<typeof aShopper>) {
  const app = renderApp(
    <NavigationProvider sitePrefix="https://www.fernhall.example">
      <MainStack />
    </NavigationProvider>,
    {
      shopper,
      answers: {
        GetGuidedSelling: (request) => {
          const { campaign, questionGroup, questionNumber } = asked(request)
          const key = `${questionGroup}-${questionNumber}`
          if (failing.includes(key)) return { status: 400 }
          return {
            body: { data: { guidedSelling: questionNumber ? question(campaign, key) : start(campaign) } },
          }
        },
        SubmitGuidedSellingResults: (request) =>
          failing.includes('results')
            ? { status: 400 }
            : { body: { data: { submitGuidedSellingResults: results(asked(request).campaign) } } },
      },
    },
  )
  await waitFor(() => expect(getCurrentRouteName()).toBeTruthy())
  await follow(link)
  return app
}
const follow = (link: string) => act(async () => openLink(link))

async function press(name: string) {
  const role = /^(Start|Next|Go|Again|Tap)/.test(name) ? 'button' : 'checkbox'
  await userEvent.press(await screen.findByRole(role, { name }))
}
const isAsked = async (title: string) => {
  await waitFor(() => expect(screen.getByTestId('resource-header-title')).toHaveTextContent(title))
}

beforeEach(() => {
  jest.useFakeTimers()
  // Silences the warning about a callback in the route params. It matters only if navigation state is persisted, and
  // ours is not.
  jest.spyOn(console, 'warn').mockImplementation()
  failing = []
  setOnboardingCompleted()
})
afterEach(() => jest.useRealTimers())

it('follows a branch of the quiz and back, resumes after closing, and submits all answers once', async () => {
  const { backend } = await open('guided/sleep')
  await press('Start sleep')
  await isAsked('sleep a-1')
  expect(await screen.findByRole('button', { name: 'Next Question' })).toBeDisabled()
  await press('2b')
  await press('Next Question')
  await isAsked('sleep b-2')
  await press('Go Back')
  await isAsked('sleep a-1')
  expect(await screen.findByRole('checkbox', { name: '2b' })).toBeChecked()
  await press('Next Question')
  await press('branch')

  await userEvent.press(screen.getByTestId('close-button'))
  await press('Start sleep')
  await isAsked('sleep b-2')
  await press('Next Question')
  await press('last')
  await press('Next Question')
  expect(await screen.findByText('Your results')).toBeOnTheScreen()
  expect(submitted(backend.sent)).toEqual([{ 'a-1': ['2b'], 'b-2': ['branch'], 'a-3': ['last'] }])
})

it('leaves the question beneath the page that a link opens from it, which an iPhone does only with pages', async () => {
  await open('guided/sleep')
  await press('Start sleep')
  let view = await screen.findByTestId('guided-selling-scroll-pane')
  while (view.parent && !view.props.stackPresentation) view = view.parent
  expect(view.props.stackPresentation).toBe('push')
  await follow('shop/brands')
  expect(getCurrentRouteName()).toBe('Browse:Brands')
  act(() => goBack())
  await isAsked('sleep a-1')
})

it('moves by one question for two quick presses, even if the next one is already answered', async () => {
  await open('guided/sleep')
  await press('Start sleep')
  await press('2b')
  await press('Next Question')
  await press('branch')
  await press('Go Back')

  await press('Next Question')
  await press('Next Question')
  expect(screen.getByText('Question 2 of 3')).toBeOnTheScreen()
  await press('Go Back')
  await press('Go Back')
  expect(screen.getByText('Question 1 of 3')).toBeOnTheScreen()
})

it('begins again after the results, with nothing chosen and nothing sent', async () => {
  const { backend } = await open('guided/sleep/a/3')
  await press('last')
  await press('Next Question')
  await press('Again')
  await press('Start sleep')
  await isAsked('sleep a-1')
  await press('2b')
  await press('Next Question')
  await press('branch')
  await press('Next Question')
  await isAsked('sleep a-3')
  expect(await screen.findByRole('checkbox', { name: 'last' })).not.toBeChecked()
  expect(submitted(backend.sent)).toHaveLength(1)
})

it('plays the quiz into which a start page leads, and begins that one again', async () => {
  const { backend } = await open('guided/sleep-offer')
  await press('Start sleep-offer')
  await isAsked('sleep a-1')
  await press('straight')
  await press('Next Question')
  await press('second')
  await press('Next Question')
  await press('last')
  await press('Next Question')
  await press('Again')
  expect(await screen.findByRole('button', { name: 'Start sleep' })).toBeOnTheScreen()
  const sent = backend.variablesOf('SubmitGuidedSellingResults')
  expect(sent).toEqual([
    { campaign: 'sleep', answers: { 'a-1': ['straight'], 'a-2': ['second'], 'a-3': ['last'] } },
  ])
})

it('reaches the results from a link to a middle question, with another try after a failure', async () => {
  failing = ['a-2', 'results']
  const { backend } = await open('guided/sleep/a/2')
  expect(await screen.findByText('Oops, something went wrong')).toBeOnTheScreen()
  expect(screen.getByText('Question 2 of 3')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Go Back' })).toBeEnabled()
  failing = ['results']
  await press('Tap to try again')
  await press('second')
  await press('Next Question')
  await press('last')
  await press('Next Question')

  expect(await screen.findByText('Oops, something went wrong')).toBeOnTheScreen()
  failing = []
  await press('Tap to try again')
  expect(await screen.findByText('Your results')).toBeOnTheScreen()
  expect(submitted(backend.sent).at(-1)).toEqual({ 'a-2': ['second'], 'a-3': ['last'] })
})

it('remembers the path through each of two quizzes separately', async () => {
  await open('guided/sleep')
  await press('Start sleep')
  await press('2b')
  await press('Next Question')
  await isAsked('sleep b-2')

  await follow('guided/skin')
  await press('Start skin')
  await isAsked('skin a-1')
  await press('straight')
  await press('Next Question')
  await isAsked('skin a-2')

  act(() => goBack())
  act(() => goBack())
  await isAsked('sleep b-2')
  await press('Go Back')
  await isAsked('sleep a-1')
  await press('Next Question')
  await isAsked('sleep b-2')
})

it('starts the quiz again for the next shopper, even if another tab is open', async () => {
  const { changeShopper } = await open('guided/sleep', aShopper())
  await press('Start sleep')
  await press('2b')
  await press('Next Question')
  await isAsked('sleep b-2')
  act(() => navigate(MainTabsScreens.ACCOUNT))

  await changeShopper()
  act(() => navigate(MainTabsScreens.HOME))
  // Otherwise the next press would count as the second of two.
  act(() => jest.advanceTimersByTime(500))
  expect(getCurrentRouteName()).toBe('GuidedSelling:GuidedSelling')
  await press('Start sleep')
  await isAsked('sleep a-1')
  expect(await screen.findByRole('checkbox', { name: '2b' })).not.toBeChecked()
})
