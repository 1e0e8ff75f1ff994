import { CommonActions, getActionFromState } from '@react-navigation/native'
import { getStateFromPath, isAction } from './links/getStateFromPath'
import { navigationRef } from './service/navigationService'

/** Goes where a link of the app leads. What is open stays open beneath, but for what lies above a tab that is asked for. */
export function followLink(link: string): void {
  // A link without a path means the app as such.
  const path = link.replace(/^[^:]*:\/*/, '') || 'home'
  // At a start, whoever handles it begins to listen right after the first screens are there.
  if (isAction(path)) return queueMicrotask(() => getStateFromPath(path))
  const state = getStateFromPath(path)
  const open = navigationRef.getRootState()
  if (!state || !open) return
  navigationRef.dispatch({ ...(getActionFromState(state) ?? CommonActions.reset(state)), target: open.key })
}
