import { NavigationContainer } from '@react-navigation/native'
import { screen } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { CQAStack } from './CQAStack'
import { CQAStackScreens } from './service/routes'

it('pushes the booking calendar as a page, which an iPhone must not show as a sheet', () => {
  const routes = [{ name: CQAStackScreens.ExpertAdvice }, { name: CQAStackScreens.BookACall }]
  renderApp(
    <NavigationContainer initialState={{ index: 1, routes }}>
      <CQAStack />
    </NavigationContainer>,
  )
  let view = screen.getByTestId('cqa-book-a-call-screen')
  while (view.parent && !view.props.stackPresentation) view = view.parent
  expect(view.props.stackPresentation).toBe('push')
})
