import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native'
import { setOnboardingCompleted } from '@/regional/onboarding'
import type { Sent } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { MainStack } from './MainStack'
import { NavigationProvider } from './NavigationProvider'
import { getCurrentRouteName } from './service/navigationService'
import { openLink } from './service/openLink'

type Asked = Record<'campaign' | 'questionGroup' | 'questionNumber', string> & { answers?: object }

/** Of each question the answers; "2b" leads to question 2 of group "b". */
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

const start = (campaign: string) => ({
  ...aPage(campaign, 'start', []),
  navigation: {
    __typename: 'PageNavigation',
    prev: null,
    next: {
      __typename: 'PageLink',
      text: `Start ${campaign}`,
      config: { __typename: 'PageConfig', campaign, questionGroup: 'a', questionNumber: '1', resultsKey: '' },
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
    { ...nothing, __typename: 'HeroResultsArea', id: 'hero', type: null, title: 'Your results', buttonText: 'Again' },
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
          return { body: { data: { guidedSelling: questionNumber ? question(campaign, key) : start(campaign) } } }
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

/** Covered screens stay mounted: what is pressed is the last of its name. */
async function press(name: string) {
  const found = await screen.findAllByRole(/^(Start|Next|Go|Again|Try)/.test(name) ? 'button' : 'checkbox', { name })
  await userEvent.press(found.at(-1)!)
}
const isAsked = async (title: string) => {
  await waitFor(() => expect(screen.getAllByTestId('resource-header-title').at(-1)).toHaveTextContent(title))
}

beforeEach(() => {
  failing = []
  setOnboardingCompleted()
})

it('follows a branch there and back, goes on where it was left, and hands in all answers once', async () => {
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

  await press('Again')
  await press('Start sleep')
  await isAsked('sleep a-1')
  expect(await screen.findByRole('checkbox', { name: '2b' })).not.toBeChecked()
  expect(submitted(backend.sent)).toHaveLength(1)
})
