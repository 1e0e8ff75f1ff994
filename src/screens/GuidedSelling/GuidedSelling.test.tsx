import { screen, userEvent } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { GuidedSelling } from './GuidedSelling'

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

it('asks for the start page again after it was answered with null', async () => {
  let guidedSelling: object | null = null
  const Quiz = () => <GuidedSelling route={{ params: { campaign: 'sleep' } }} />
  renderApp(stackOf({ 'GuidedSelling:GuidedSelling': Quiz }), {
    answers: { GetGuidedSelling: () => ({ body: { data: { guidedSelling } } }) },
  })
  const retry = await screen.findByText('Try again')
  guidedSelling = start
  await userEvent.press(retry)
  expect(await screen.findByText('Start the quiz')).toBeOnTheScreen()
})
