import { NavigationContext, StackActions } from '@react-navigation/native'
import { use } from 'react'
import type { RouteName } from './routeParams'

/** Gives what puts another screen in the place of the one around the component, also while that is covered. */
export function useReplaceScreen(): (route: RouteName) => void {
  const navigation = use(NavigationContext)
  return (route) => {
    // Without a target it would be the stack's top screen.
    navigation?.dispatch({ ...StackActions.replace(route), target: navigation.getState().key })
  }
}
