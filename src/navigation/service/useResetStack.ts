import { CommonActions, NavigationContext } from '@react-navigation/native'
import { use } from 'react'
import type { Params } from './navigationService'
import type { RouteName } from './routeParams'

/** Gives what leaves nothing in the stack around the component but one new screen, also while another tab is on show. */
export function useResetStack(): <R extends RouteName>(route: R, ...params: Params<R>) => void {
  const navigation = use(NavigationContext)
  return (name, ...[params]) =>
    navigation?.dispatch({
      ...CommonActions.reset({ index: 0, routes: [{ name, params: params ?? {} }] }),
      target: navigation.getState().key,
    })
}
