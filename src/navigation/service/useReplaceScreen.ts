import { NavigationContext, StackActions } from '@react-navigation/native'
import { use } from 'react'
import type { Params } from './navigationService'
import type { RouteName } from './routeParams'

/**
 * Gives what puts another screen in the place of the one around the component, also while that is covered. A route of a
 * stack further out takes the place of all that stands in it there: the help centre, for example, that of the whole
 * expert advice.
 */
export function useReplaceScreen(): <R extends RouteName>(route: R, ...params: Params<R>) => void {
  const navigation = use(NavigationContext)
  return (route, ...[params]) => {
    let around = navigation
    while (around && !around.getState().routeNames.includes(route)) around = around.getParent()
    // Without a target it would be the stack's top screen.
    around?.dispatch({ ...StackActions.replace(route, params ?? {}), target: around.getState().key })
  }
}
