/*
 * Tests the catalogue through its screen: each of the first four tests registers stories, opens
 * them in the workbench, edits knobs or presses buttons and reads the text that the story draws.
 * The last test calls the module loader directly. `settled` wraps the interactions, so that the
 * panels have caught up before the next step.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { action, group, groups, number, object, select } from './catalogue'
import { loadOneByOne } from './loadOneByOne'
import { Workbench } from './Workbench'

// The panels are notified of knobs only after the story has rendered.
const settled = (step: () => void) => act(async () => step())
/**
 * Options of a select knob are found with the role `radio`.
 */
const press = (name: string, role = 'button') =>
  settled(() => fireEvent.press(screen.getByRole(role, { name })))
const type = (knob: string, typed: string) =>
  settled(() => fireEvent.changeText(screen.getByTestId(`catalogue-knob-${knob}`), typed))

/** Opens the first story of a group, with its knobs. */
async function openStories(kind: string) {
  // Pressing a group opens its first story. The Knobs panel must then be shown, because the fields
  // are mounted only in it.
  renderApp(<Workbench />)
  await settled(() => fireEvent.press(screen.getByTestId(`catalogue-group-${kind}`)))
  await press('Knobs')
}

// The groups live in a module and would otherwise carry over to the next test.
beforeEach(() => groups.clear())

it('keeps a number within its limits, and on the steps of its slider', async () => {
  // The default of 9 exceeds the maximum, so the story starts with 5. Both stories name their knob
  // `stars`, which shows that the second starts with its own 2.
  group('Components|Stars')
    .add('limits', () => <Text>{`Stars: ${number('stars', 9, { min: 1, max: 5 })}`}</Text>)
    .add('slider', () => (
      <Text>{`Stars: ${number('stars', 2, { min: 0, max: 5, step: 0.1, slider: true })}`}</Text>
    ))
  await openStories('Components|Stars')
  screen.getByText('Stars: 5')
  // The order matters: the empty text has to leave the 2.5 of the step before it. A comma counts
  // as a decimal sign.
  for (const [typed, shown] of [
    ['-3', 1],
    ['2,5', 2.5],
    ['', 2.5],
    ['500', 5],
  ] as const) {
    await type('stars', typed)
    screen.getByText(`Stars: ${shown}`)
  }
  await press('Next story')
  screen.getByText('Stars: 2')
  // The nearest step of 0.1 is the 33rd. The exact text also rules out a rounding rest, as 33 *
  // 0.1 is 3.3000000000000003 in JavaScript.
  await type('stars', '3.3333')
  screen.getByText('Stars: 3.3')
})

it('keeps the last valid object, and shows the next story with its own value after a failed one', async () => {
  // The story below fails on purpose, so the expected error output is silenced.
  jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  jest.spyOn(console, 'error').mockReturnValue(undefined)
  const Name = ({ of }: { of: { name: string } | null }) => (
    <Text>{of ? of.name.toUpperCase() : 'Nobody'}</Text>
  )
  group('Components|Person')
    .add('ann', () => <Name of={object('person', { name: 'ann' })} />)
    .add('bob', () => <Name of={object('person', { name: 'bob' })} />)
  await openStories('Components|Person')
  await type('person', '{"name": "eve"}')
  // This text breaks off within the JSON, so the story must keep EVE.
  await type('person', '{"name": "e')
  screen.getByText('EVE')
  await type('person', 'null')
  screen.getByText('Nobody')
  // This is valid JSON, but without a name `toUpperCase` throws. The next edit must bring the
  // story back.
  await type('person', '{}')
  screen.getByText('This story failed while it was drawn.')
  await type('person', '{"name": "dan"}')
  screen.getByText('DAN')
  // The story is broken again, to show that neither the failure nor the edited value reaches the
  // next story.
  await type('person', '{}')
  await press('Next story')
  screen.getByText('BOB')
})

it('gives the story the chosen value, not the text of its option', async () => {
  // Three of these values are falsy, so a mere truth check on the way would lose them. The default
  // `other` is not an option and still reaches the story.
  const options = { zero: 0, none: null, empty: '', pair: { light: 'a' } }
  group('Components|Ground').add('default', () => (
    <Text>{`Ground: ${JSON.stringify(select<unknown>('ground', 'other', options))}`}</Text>
  ))
  await openStories('Components|Ground')
  screen.getByText('Ground: "other"')
  for (const [label, value] of Object.entries(options)) {
    await press(label, 'radio')
    screen.getByText(`Ground: ${JSON.stringify(value)}`)
  }
})

it('logs arguments that JSON cannot write, without rendering the story again', async () => {
  // JSON.stringify throws on an object that contains itself, and on a bigint such as 1n.
  const loop: { self?: unknown } = {}
  loop.self = loop
  const draw = jest.fn(() => <Button text="Press" onPress={() => action('onPress')(loop, <Text />, 1n)} />)
  group('Components|Button').add('default', draw)
  await openStories('Components|Button')
  await press('Actions')
  // The count is taken after the panel has opened, so that only the press itself is measured.
  const before = draw.mock.calls.length
  await press('Press')
  screen.getByText('{ self: … }, <Text>, 1')
  expect(draw).toHaveBeenCalledTimes(before)
})

it('leaves out a story module that fails while it is loaded', () => {
  const log = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  const last = jest.fn()
  const broken = () => {
    throw new Error('No such sample')
  }
  // The failing module comes first, so the call of `last` proves that loading went on.
  loadOneByOne({ broken, last })
  expect(last).toHaveBeenCalled()
  expect(log).toHaveBeenCalledWith(expect.stringContaining('broken'), expect.anything())
})
