/*
 * Checks that SubCategories can lead to itself: choosing a category with children opens the same
 * screen again under that category's name.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import { navigate } from '@/navigation/service/navigationService'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { SubCategories } from './SubCategories'

it('shows subcategories under the name of their category, level by level', async () => {
  // Minerals is nested one level below Supplements, so the test has to go down from Health to
  // Supplements before it looks for it.
  const supplements = { name: 'Supplements', childCategories: [{ name: 'Minerals' }] }
  renderApp(stackOf({ 'Browse:Browse': null, 'Browse:SubCategories': SubCategories }))
  await act(async () => navigate('Browse:SubCategories', { name: 'Health', categories: [supplements] }))
  expect(await screen.findByRole('header', { name: 'Health' })).toBeOnTheScreen()
  await userEvent.press(screen.getByText('Supplements'))
  expect(await screen.findByRole('header', { name: 'Supplements' })).toBeOnTheScreen()
  expect(screen.getByText('Minerals')).toBeOnTheScreen()
})
