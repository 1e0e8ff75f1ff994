/*
 * Tests how the quiz's start page recovers from a useless answer and how it is refreshed, with the
 * screen on a navigation stack. Both tests keep the answer in a variable that the fake backend
 * reads at each request, so reassigning it changes what the next fetch returns.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import { goBack, push } from '@/navigation/service/navigationService'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { HOUR } from '@/utils/freshness'
import { GuidedSelling } from './GuidedSelling'

/**
 * Has no areas, so its link to the first question is all that keeps it from counting as empty.
 */
const start = {
  __typename: 'GuidedSellingPage',
  id: 'start',
  type: null,
  title: null,
  theme: null,
  progress: null,
  areas: [],
  navigation: {
    __typename: 'PageNavigation',
    prev: null,
    next: {
      __typename: 'PageLink',
      text: 'Start the quiz',
      config: {
        __typename: 'PageConfig',
        campaign: 'sleep',
        questionGroup: 'a',
        questionNumber: '1',
        resultsKey: '',
      },
    },
  },
}

const { navigation } = start

it.each([
  ['null', null],
  [
    'nothing to show',
    { ...start, areas: [null], navigation: { ...navigation, next: { ...navigation.next, config: null } } },
  ],
])('asks for the start page again after it was answered with %s', async (_, answer) => {
  let guidedSelling: object | null = answer
  const Quiz = () => <GuidedSelling route={{ params: { campaign: 'sleep' } }} />
  renderApp(stackOf({ 'GuidedSelling:GuidedSelling': Quiz }), {
    answers: { GetGuidedSelling: () => ({ body: { data: { guidedSelling } } }) },
  })
  const retry = await screen.findByText('Try again')
  guidedSelling = start
  await userEvent.press(retry)
  expect(await screen.findByText('Start the quiz')).toBeOnTheScreen()
})

it('replaces a start page that was fetched hours ago when the shopper returns to it', async () => {
  let guidedSelling = start
  const Quiz = () => <GuidedSelling route={{ params: { campaign: 'sleep' } }} />
  renderApp(stackOf({ 'GuidedSelling:GuidedSelling': Quiz, Reviews: null }), {
    answers: { GetGuidedSelling: () => ({ body: { data: { guidedSelling } } }) },
  })
  await screen.findByText('Start the quiz')
  guidedSelling = { ...start, navigation: { ...navigation, next: { ...navigation.next, text: 'Begin' } } }
  act(() => push('Reviews', {} as never))
  // Read before the mock is installed, since a mock that called `Date.now` would call itself.
  const now = Date.now()
  jest.spyOn(Date, 'now').mockImplementation(() => now + 2 * HOUR)
  act(() => goBack())
  // The refresh is silent, so the old page is still there until the new answer replaces it.
  expect(screen.getByText('Start the quiz')).toBeOnTheScreen()
  expect(await screen.findByText('Begin')).toBeOnTheScreen()
  jest.mocked(Date.now).mockRestore()
})
