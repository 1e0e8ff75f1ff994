import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import {
  HorizontalScrollCategories,
  type HorizontalScrollCategoriesHandle,
  type HorizontalScrollCategoriesProps,
} from './HorizontalScrollCategories'

const categories = () => [
  { id: '1', label: 'Soft', value: 'soft' },
  { id: '2', label: 'Smells nice', value: 'smell', selected: true },
  { id: '3', label: 'Unvalued' },
]
const reported = jest.fn()
const strip = (props: HorizontalScrollCategoriesProps = {}) => (
  <HorizontalScrollCategories
    categories={categories()}
    onPress={reported}
    horizontalScrollCategoriesTestId="pros"
    {...props}
  />
)
const selected = () =>
  screen.getAllByTestId('pros-category').map((chip) => chip.props.accessibilityState.selected)
const press = (label: string) => fireEvent.press(screen.getByText(label))

beforeEach(() => reported.mockClear())

it.each<[string, HorizontalScrollCategoriesProps, string[], boolean[], [string, number][]]>([
  ['many at once', {}, ['Soft'], [true, true, false], [['soft', 0]]],
  [
    'and deselects, with a report too',
    {},
    ['Soft', 'Soft'],
    [false, true, false],
    [
      ['soft', 0],
      ['soft', 0],
    ],
  ],
  ['one at a time', { selectMultiple: false }, ['Unvalued'], [false, false, true], [['', 2]]],
  ['none, too', { selectMultiple: false }, ['Smells nice'], [false, false, false], [['smell', 1]]],
  [
    'and reports the label',
    { appendLabelToValue: true },
    ['Soft', 'Unvalued'],
    [true, true, true],
    [
      ['soft?title=Soft', 0],
      ['?title=Unvalued', 2],
    ],
  ],
])('selects %s', (_, props, presses, expected, reports) => {
  render(strip(props))
  presses.forEach(press)
  expect(selected()).toEqual(expected)
  expect(reported.mock.calls).toEqual(reports)
})

it('follows a new list, unless told to keep its selection, and is cleared without a report', () => {
  const ref = createRef<HorizontalScrollCategoriesHandle>()
  const { rerender } = render(strip())
  press('Soft')
  rerender(strip())
  expect(selected()).toEqual([false, true, false])

  rerender(strip({ disableSetSelectCategoriesEffect: true, ref }))
  press('Soft')
  rerender(strip({ disableSetSelectCategoriesEffect: true, ref }))
  expect(selected()).toEqual([true, true, false])

  reported.mockClear()
  act(() => ref.current?.resetSelection())
  expect(selected()).toEqual([false, false, false])
  expect(reported).not.toHaveBeenCalled()
})
