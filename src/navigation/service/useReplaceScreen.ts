import { NavigationContext, NavigationRouteContext, StackActions } from '@react-navigation/native'
import { use, type ContextType } from 'react'
import type { Params } from './navigationService'
import type { RouteName } from './routeParams'

type Navigation = ContextType<typeof NavigationContext>

/** The innermost stack around a screen that has the route. */
function stackWith(route: RouteName, navigation: Navigation): Navigation {
  let around = navigation
  while (around && !around.getState().routeNames.includes(route)) around = around.getParent()
  return around
}

/**
 * Gives what puts another screen in the place of the one around the component, also while that is covered. A route of a
 * stack further out takes the place of all that stands in it there: the help centre, for example, that of the whole
 * expert advice.
 */
export function useReplaceScreen(): <R extends RouteName>(route: R, ...params: Params<R>) => void {
  const navigation = use(NavigationContext)
  return (route, ...[params]) => {
    const around = stackWith(route, navigation)
    // Without a target it would be the stack's top screen.
    around?.dispatch({ ...StackActions.replace(route, params ?? {}), target: around.getState().key })
  }
}

/**
 * Gives what closes the screen around the component, and all above it, down to another one. That takes its place only
 * where it is not open beneath, or going back from it would lead to the same page again.
 */
export function useReturnToScreen(): (route: RouteName) => void {
  const navigation = use(NavigationContext)
  const key = use(NavigationRouteContext)?.key
  return (route) => {
    const around = stackWith(route, navigation)
    // One beneath may have closed this one with itself.
    const isOpen = navigation?.getState().routes.some((one) => one.key === key)
    if (around && isOpen) around.dispatch({ ...StackActions.popTo(route), target: around.getState().key })
  }
}
