import { render, screen } from '@testing-library/react-native'
import { TextWidget } from './TextWidget'

it.each([
  ['one two three four', 2, 'one two three\nfour'],
  // A break at the end would be an empty line on phones.
  ['aaaa bbbb', 2, 'aaaa\nbbbb'],
  ['one\ntwo', 1, 'one\ntwo'],
])('spreads %p over %d lines', (text, numberOfLines, shown) => {
  render(<TextWidget properties={{ text, numberOfLines, accessibility: { testID: 'x' } }} />)
  expect(screen.getByTestId('x').props.children).toBe(shown)
})
