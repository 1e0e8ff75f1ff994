/*
 * Renders one screen beside a browse stack, then checks in the root state where two pushed
 * listings land and what two steps back leave.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { stackOf } from '@/testing/stackOf'
import { getRootState, goBack } from './navigationService'
import { pushInBrowse } from './pushInBrowse'

const Stack = createNativeStackNavigator()
const Empty = () => null
const BrowseStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="Browse:Listing" component={Empty} />
  </Stack.Navigator>
)

it('opens a shop page in the browse stack, even from a screen outside that stack', () => {
  render(stackOf({ 'Leafline:Search': null, Browse: BrowseStack }))
  // The queries must differ, because a repeat of the same route and parameters within the
  // double-press time would push nothing.
  const search = (query: string) => act(() => pushInBrowse('Browse:Listing', { query }))
  const open = () => getRootState()?.routes[1]?.state?.routes.map(({ params }) => params)
  search('tea')
  search('oats')
  expect(open()).toEqual([{ query: 'tea' }, { query: 'oats' }])
  act(() => goBack())
  // The first step removes "oats"; this one removes the browse stack itself, which holds only
  // "tea".
  act(() => goBack())
  expect(getRootState()?.routes.map(({ name }) => name)).toEqual(['Leafline:Search'])
})
