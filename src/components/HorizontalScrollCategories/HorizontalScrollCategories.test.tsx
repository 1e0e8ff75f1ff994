/*
 * Checks the strip's selection and its reports to `onPress` by pressing chips by their labels. A
 * table covers the press rules on a freshly rendered strip, and a separate test covers what
 * happens when the list is replaced or the selection is reset. The tests share one mock, which is
 * cleared before each of them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import {
  HorizontalScrollCategories,
  type HorizontalScrollCategoriesHandle,
  type HorizontalScrollCategoriesProps,
} from './HorizontalScrollCategories'

/**
 * Each call returns a new array with equal content, which the strip treats as a new list. The last
 * entry has no value, to cover what is reported then.
 */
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
/**
 * Reads the state that assistive technology gets, in the order of the chips.
 */
const selected = () =>
  screen.getAllByTestId('pros-category').map((chip) => chip.props.accessibilityState.selected)
const press = (label: string) => fireEvent.press(screen.getByText(label))

beforeEach(() => reported.mockClear())

// Each row holds a name, the props, the labels to press, the expected selection and the expected
// reports. The list starts as false, true, false, so one press on "Soft" gives true, true, false.
it.each<[string, HorizontalScrollCategoriesProps, string[], boolean[], [string, number][]]>([
  ['selects several categories at once', {}, ['Soft'], [true, true, false], [['soft', 0]]],
  [
    'deselects a category that is pressed again, and reports both presses',
    {},
    ['Soft', 'Soft'],
    [false, true, false],
    [
      ['soft', 0],
      ['soft', 0],
    ],
  ],
  [
    'selects one category at a time if only one is allowed',
    { selectMultiple: false },
    ['Unvalued'],
    [false, false, true],
    [['', 2]],
  ],
  [
    'deselects the only selected category',
    { selectMultiple: false },
    ['Smells nice'],
    [false, false, false],
    [['smell', 1]],
  ],
  [
    'reports the label with the value if asked to',
    { appendLabelToValue: true },
    ['Soft', 'Unvalued'],
    [true, true, true],
    [
      ['soft?title=Soft', 0],
      ['?title=Unvalued', 2],
    ],
  ],
])('%s', (_, props, presses, expected, reports) => {
  render(strip(props))
  presses.forEach(press)
  expect(selected()).toEqual(expected)
  expect(reported.mock.calls).toEqual(reports)
})

it('takes the selection of a new list unless told not to, and clears it without a report', () => {
  const ref = createRef<HorizontalScrollCategoriesHandle>()
  // After the press both of the first two chips are selected. The rerender brings a new array, so
  // the list's own selection returns.
  const { rerender } = render(strip())
  press('Soft')
  rerender(strip())
  expect(selected()).toEqual([false, true, false])

  // Turning the option on leaves the current selection as it is, so the next press adds "Soft" to
  // "Smells nice".
  rerender(strip({ disableSetSelectCategoriesEffect: true, ref }))
  press('Soft')
  rerender(strip({ disableSetSelectCategoriesEffect: true, ref }))
  expect(selected()).toEqual([true, true, false])

  // The earlier presses were reported too, so they must be forgotten before the reset is checked.
  reported.mockClear()
  act(() => ref.current?.resetSelection())
  expect(selected()).toEqual([false, false, false])
  expect(reported).not.toHaveBeenCalled()
})
