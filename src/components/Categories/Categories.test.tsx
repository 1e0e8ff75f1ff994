/*
 * Checks through the rendered list which icon a category gets and which id a press reports.
 */
import { screen, userEvent, within } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { Categories } from './Categories'
import { categoriesIcons } from './categoriesIcons'

// Two keys are expected for vegan because it shares its drawing with free-from. The key
// "constructor" exists on every plain object, so it proves that inherited names count as unknown.
it.each([
  ['app:categoriesTop', 'vegan', ['free-from', 'vegan']],
  ['app:menuLink', 'baking', ['baking']],
  ['app:menuLink', undefined, ['vitamins']],
  ['app:menuLink', 'constructor', ['vitamins']],
  ['app:category', 'baking', []],
])('gives a category of the kind %s with the icon key %s the icon of %j', (nodeType, icon, keys) => {
  renderApp(<Categories categories={[{ id: '1', title: 'Tea', nodeType, icon }]} />)
  const row = within(screen.getByTestId('categories-list'))
  // Looks for each icon component in the list and keeps the keys of those found.
  const drawn = Object.entries(categoriesIcons).filter(([, Icon]) => row.UNSAFE_queryByType(Icon))
  expect(drawn.map(([key]) => key).sort()).toEqual(keys)
})

it('tells which category was pressed, also one without a title', async () => {
  const onSelectCategory = jest.fn()
  // The second category has no title, so its hint carries no name.
  const categories = [{ id: 'tea', title: 'Tea' }, { id: 'nameless' }]
  renderApp(<Categories title="Drinks" categories={categories} onSelectCategory={onSelectCategory} />)
  expect(screen.getByLabelText('Heading of Drinks')).toBeOnTheScreen()
  await userEvent.press(screen.getByHintText('Opens Tea category'))
  await userEvent.press(screen.getByHintText('Opens category'))
  expect(onSelectCategory.mock.calls).toEqual([['tea'], ['nameless']])
})
