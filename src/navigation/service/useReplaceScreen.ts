import { NavigationContext, NavigationRouteContext, StackActions } from '@react-navigation/native'
import { use, type ContextType } from 'react'
import type { Params } from './navigationService'
import type { RouteName } from './routeParams'

type Navigation = ContextType<typeof NavigationContext>

/** Finds the innermost stack around a screen that registers the route. */
function stackWith(route: RouteName, navigation: Navigation): Navigation {
  let around = navigation
  while (around && !around.getState().routeNames.includes(route)) around = around.getParent()
  return around
}

/**
 * Returns a function that replaces the component's screen, even while it is covered. A route of an outer stack replaces
 * the whole nested stack: the help centre, for example, replaces all of the expert advice.
 */
export function useReplaceScreen(): <R extends RouteName>(route: R, ...params: Params<R>) => void {
  const navigation = use(NavigationContext)
  return (route, ...[params]) => {
    const around = stackWith(route, navigation)
    // Without a target, the action would replace the stack's top screen.
    around?.dispatch({ ...StackActions.replace(route, params ?? {}), target: around.getState().key })
  }
}

/**
 * Returns a function that closes the component's screen, and all above it, down to the given route. The route replaces
 * the screen only if it is not already open beneath; otherwise going back would show the same page twice.
 */
export function useReturnToScreen(): (route: RouteName) => void {
  const navigation = use(NavigationContext)
  const key = use(NavigationRouteContext)?.key
  return (route) => {
    const around = stackWith(route, navigation)
    // A screen beneath may have closed, taking this one with it.
    const isOpen = navigation?.getState().routes.some((one) => one.key === key)
    if (around && isOpen) around.dispatch({ ...StackActions.popTo(route), target: around.getState().key })
  }
}
