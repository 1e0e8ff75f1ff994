import { CommonActions, NavigationContext } from '@react-navigation/native'
import { use } from 'react'
import type { Params } from './navigationService'
import type { RouteName } from './routeParams'

/** Returns a function that resets the component's stack to one new screen, even while another tab is shown. */
export function useResetStack(): <R extends RouteName>(route: R, ...params: Params<R>) => void {
  const navigation = use(NavigationContext)
  return (name, ...[params]) =>
    navigation?.dispatch({
      ...CommonActions.reset({ index: 0, routes: [{ name, params: params ?? {} }] }),
      target: navigation.getState().key,
    })
}
