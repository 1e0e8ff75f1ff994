/*
 * Presses the answers of MultipleChoice as a shopper would and checks the selection and next
 * question passed to onPress. No selectedAnswers are given, so the component's own state carries
 * the selection from press to press.
 */
import { render, screen, userEvent } from '@testing-library/react-native'
import { MultipleChoice } from './MultipleChoice'

const answers = ['tea', 'bath', 'book'].map((text) => ({ id: text, answerId: text, text }))

// With '2', pressing tea, bath and book gives three ids, so tea, the oldest, is dropped. Zero and
// text that is no number set no limit.
it.each([
  [1, ['book']],
  ['2', ['bath', 'book']],
  ['any', ['tea', 'bath', 'book']],
  [0, ['tea', 'bath', 'book']],
  [null, ['tea', 'bath', 'book']],
])('with a limit of %p, keeps the answers %p of three chosen ones', async (maxAnswers, kept) => {
  const onPress = jest.fn()
  render(<MultipleChoice answers={answers} maxAnswers={maxAnswers} onPress={onPress} />)
  for (const { text } of answers) await userEvent.press(screen.getByRole('checkbox', { name: text }))
  expect(onPress.mock.lastCall[0]).toEqual(kept)
})

it('identifies answers without an id by their position', async () => {
  const onPress = jest.fn()
  // The hidden answer still takes position 0, so the shown one reports '1', not its id 'a'.
  const places = [{ text: 'Hidden' }, { id: 'a', text: 'Shown', nextQuestionNumber: '3' }]
  render(<MultipleChoice answers={places} onPress={onPress} />)
  expect(screen.queryByText('Hidden')).toBeNull()
  await userEvent.press(screen.getByText('Shown'))
  expect(onPress).toHaveBeenCalledWith(['1'], undefined, '3')
})
