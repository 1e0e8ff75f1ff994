/*
 * Checks the category menu within real navigators: moving down through nested categories, opening
 * products at the end, entering the shop's stack from another page, and rendering inside a
 * scrolling page. Links are caught by a rule that records them.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { FlatList } from 'react-native'
import { navigationRef } from '@/navigation/service/navigationService'
import { setLinkRules } from '@/navigation/service/openLink'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { ScrollView } from '../ScrollView/ScrollView'
import { CategoryMenu } from './CategoryMenu'

const Stack = createNativeStackNavigator()
/**
 * The route's params serve as the menu's properties, because a category pushed onto the stack
 * carries its children under `categories`.
 */
const Menu = ({ route }: { route: { params?: object } }) => (
  <CategoryMenu properties={route.params as ComponentProps<typeof CategoryMenu>['properties']} />
)

/**
 * Needs fake timers to be on already, since it moves the clock on by 100 ms for the press and the
 * navigation to finish.
 */
const press = (name: string) => {
  fireEvent.press(screen.getByText(name))
  act(() => jest.advanceTimersByTime(100))
}

it('goes down from category to category, and from the last one to its products', () => {
  jest.useFakeTimers()
  const links: string[] = []
  setLinkRules((link) => links.push(link))
  // The link already has a query, so the title has to be joined with `&`, and the `&` in the name
  // has to be encoded as `%26`.
  const minerals = { name: 'Vitamins & Minerals', link: 'shop/minerals?sort=new' }
  // Uses the alternative name `childCategories`, so the test covers both spellings on its way
  // down.
  const supplements = { name: 'Supplements', childCategories: [minerals, { name: 'Soon' }] }
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen
          name="Browse:SubCategories"
          component={Menu}
          initialParams={{ categories: [{ name: 'Health', link: 'shop/health', categories: [supplements] }] }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  press('Health')
  press('Supplements')
  // The three routes are the initial screen and one push each for Health and Supplements.
  expect(navigationRef.getRootState()?.routes).toHaveLength(3)
  // Health has a link as well as subcategories; the subcategories take precedence, so nothing has
  // been opened yet.
  expect(links).toEqual([])

  // This category has neither a link nor children, so pressing it must not add to the links
  // checked below.
  press('Soon')
  press('Vitamins & Minerals')
  expect(links).toEqual(['fernhall://shop/minerals?sort=new&title=Vitamins%20%26%20Minerals'])
  jest.useRealTimers()
})

it('opens subcategories from a page outside the shop, such as the home page', () => {
  jest.useFakeTimers()
  const Home = () => (
    <CategoryMenu properties={{ categories: [{ name: 'Health', categories: [{ name: 'Sleep' }] }] }} />
  )
  const Shop = () => (
    <Stack.Navigator>
      <Stack.Screen name="Browse:SubCategories" component={Menu} />
    </Stack.Navigator>
  )
  // The menu starts on the home route, outside the stack that holds the subcategory screen, so the
  // press has to reach a screen in a nested navigator.
  render(stackOf({ 'Home:Home': Home, Browse: Shop }))
  press('Health')
  expect(screen.getByText('Sleep')).toBeOnTheScreen()
  jest.useRealTimers()
})

it('does not scroll by itself within a scrolling page, and shows all of its rows there', () => {
  // Twenty rows exceed the 15 that the menu's virtualised list renders at first, so finding the
  // last one shows that all were rendered.
  const categories = Array.from({ length: 20 }, (_, i) => ({ name: `Category ${i}` }))
  renderApp(
    <ScrollView>
      <CategoryMenu properties={{ categories }} />
    </ScrollView>,
  )
  expect(screen.getByText('Category 19')).toBeOnTheScreen()
  expect(screen.UNSAFE_queryByType(FlatList)).toBeNull()
})
