/*
 * Drives the review page through its rendered screen and a backend with prepared answers. One test
 * submits an incomplete form and checks the errors, the other submits a complete one and checks
 * the request and the message for each kind of answer. Timers are fake for the whole file, so
 * `submit` has to advance them for the page to get anywhere.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { SubmitReview } from './SubmitReview'

jest.useFakeTimers()

/**
 * The 500 ms run inside `act`, so validation, the request and the state updates that follow can
 * finish before a test looks at the screen.
 */
const submit = async () => {
  await userEvent.press(screen.getByTestId('submit-review-button'))
  await act(() => jest.advanceTimersByTimeAsync(500))
}
/**
 * Leaves the email alone, so a test that uses this needs a shopper whose address is filled in
 * beforehand. Pressing 5 and then 4 shows, through the expected rating of 4, that the last press
 * counts.
 */
const fill = async () => {
  await userEvent.press(screen.getByLabelText('Overall Rating 5'))
  await userEvent.press(screen.getByLabelText('Overall Rating 4'))
  fireEvent.changeText(screen.getByTestId('review-form-title'), 'Fine & "fresh"')
  fireEvent.changeText(screen.getByTestId('review-form-text'), 'Smells of mint')
  fireEvent.changeText(screen.getByTestId('review-form-nickname'), 'bob27')
  await userEvent.press(screen.getByTestId('review-form-terms-checkbox'))
}

it('says what is missing, field by field, and sends nothing', async () => {
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  const { backend } = renderApp(<SubmitReview productId="1" />)
  fireEvent.changeText(screen.getByTestId('review-form-email'), 'abc')
  await submit()
  // Errors that only turn a field red are announced to screen readers.
  expect(said.mock.calls.flat()).toContain(
    "Overall Rating. This field can't be empty. You must agree with the terms & conditions",
  )
  // Three, for the title, the text and the nickname. The rating shows no words of its own, and
  // "abc" in the email field fails with a different message.
  expect(screen.getAllByText("This field can't be empty")).toHaveLength(3)
  expect(screen.getByText('Invalid email format')).toBeOnTheScreen()
  // Focus alone is enough to take the title's error away, which leaves two.
  fireEvent(screen.getByTestId('review-form-title'), 'focus')
  expect(screen.getAllByText("This field can't be empty")).toHaveLength(2)
  expect(backend.sent.map(({ name }) => name)).not.toContain('reviewSubmit')
})

const problem = /There was a problem/

// Each row holds a name, the body of the answer and the message expected. An accepted review
// counts even if an error comes with it, false and null both count as failures, and the code for a
// duplicate is found inside a longer message.
it.each([
  ['accepted', { data: { reviewSubmit: true } }, 'Your review was submitted!'],
  [
    'accepted in spite of an error',
    { data: { reviewSubmit: true }, errors: [{ message: 'Late' }] },
    'Your review was submitted!',
  ],
  [
    'already submitted before',
    { errors: [{ message: 'Refused: ERROR_DUPLICATE_SUBMISSION' }] },
    'You have already submitted a review.',
  ],
  ['not accepted', { data: { reviewSubmit: false } }, problem],
  ['answered with null', { data: { reviewSubmit: null } }, problem],
  ['refused', { errors: [{ message: 'Down' }] }, problem],
])('shows the right message for a review that was %s', async (_, body, text) => {
  // Keeps the log quiet in the rows where `sendReview` logs a failure.
  jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  // The address is filled in from the account and contains an apostrophe, so the email rule has to
  // accept it or nothing would be sent.
  const shopper = aShopper({ email: "niamh.o'sullivan@example.com" })
  const { backend } = renderApp(<SubmitReview productId="1" />, {
    answers: { reviewSubmit: { body } },
    shopper,
  })
  await fill()
  await submit()
  expect(screen.getByText(text)).toBeOnTheScreen()
  // `toMatchObject` compares the length of an array, so this also proves that exactly one request
  // was sent. The fingerprint only has to be non-empty.
  expect(backend.sentTo('reviewSubmit')).toMatchObject([
    {
      body: {
        variables: {
          input: {
            productId: '1',
            rating: 4,
            title: 'Fine & "fresh"',
            reviewText: 'Smells of mint',
            userNickname: 'bob27',
            deviceFingerprint: expect.stringMatching(/./),
          },
        },
      },
    },
  ])
})
