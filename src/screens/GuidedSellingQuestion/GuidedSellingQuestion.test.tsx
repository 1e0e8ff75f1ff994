/*
 * Walks through the quiz inside a navigation stack and checks what a screen reader is told. The
 * faked backend builds each page from the variables of the request, so the titles show which
 * question the screen asked for.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { GuidedSellingQuestion } from './GuidedSellingQuestion'

/**
 * With question number '2', the title is 'How about 2?' and the answer reads 'Yes to 2'. A request
 * without a number, as for the start page, gets the id 'start'.
 */
const pageOf = ({ questionNumber = '' }: { questionNumber?: string }) => ({
  __typename: 'GuidedSellingPage',
  id: questionNumber || 'start',
  type: 'QUESTION',
  title: `How about ${questionNumber}?`,
  theme: null,
  progress: null,
  navigation: null,
  areas: [
    {
      __typename: 'MultipleChoiceArea',
      id: questionNumber,
      type: 'MULTIPLECHOICE',
      title: null,
      description: null,
      maxAnswers: 1,
      backgroundColor: null,
      answers: [
        {
          __typename: 'MultipleChoiceAnswer',
          id: questionNumber || 'start',
          answerId: '1',
          backgroundColor: null,
          text: `Yes to ${questionNumber}`,
          nextQuestionGroup: 'a',
          nextQuestionNumber: null,
        },
      ],
    },
  ],
})

it('says the title of each question that replaces another', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  // Keeps just the text of each call and drops the options.
  const said = () => say.mock.calls.map(([text]) => text)
  const params = { campaign: 'sleep', questionGroup: 'a', questionNumber: '1' }
  const Question = () => <GuidedSellingQuestion route={{ params }} />
  renderApp(stackOf({ 'GuidedSelling:GuidedSellingQuestion': Question }), {
    answers: {
      GetGuidedSelling: ({ body }) => {
        const { variables } = body as { variables: { questionNumber?: string } }
        return { body: { data: { guidedSelling: pageOf(variables) } } }
      },
    },
  })
  await userEvent.press(await screen.findByText('Yes to 1'))
  // The first question stays unsaid, as it did not replace another.
  expect(said()).toEqual([])
  await userEvent.press(screen.getByText('Next Question'))
  await waitFor(() => expect(said()).toEqual(['How about 2?']))
  // Going back is a change too, so the first title is said now.
  await userEvent.press(screen.getByText('Go Back'))
  await waitFor(() => expect(said()).toEqual(['How about 2?', 'How about 1?']))
})
