import { CommonActions } from '@react-navigation/native'
import { navigationRef } from '../service/navigationService'
import { getStateFromPath, isAction } from './getStateFromPath'
import type { LinkState } from './linkState'
import { openInPlace } from './openInPlace'
import { noteWayIntoAccount } from './wayIntoAccount'

/** The path of an app link. A link without one opens Home. */
const pathOrHome = (link: string) => link.replace(/^[^:]*:\/*/, '') || 'home'

/** Whether the link does something instead of opening a screen. */
export const acts = (link: string): boolean => isAction(pathOrHome(link))

/**
 * A link into a tab closes the screens above the tabs and sets that tab's screens; any other link sets the root
 * stack's. The library's `getActionFromState` would add a tab's single screen to the open ones instead of replacing
 * them.
 */
function actionFor(state: LinkState) {
  const [root] = state.routes
  const [tab] = root?.state?.routes ?? []
  if (!root || root.key || !tab) return CommonActions.reset(state)
  const params = tab.state && { state: tab.state }
  return CommonActions.navigate(root.name, { screen: tab.name, params }, { pop: true })
}

/**
 * Navigates to an app link. Open screens stay beneath the new one, except that a link to a tab closes those above the
 * tabs.
 */
export function followLink(link: string, isInPlace = false): void {
  const path = pathOrHome(link)
  // At launch, the action's listener subscribes just after the first screens mount, so the action is deferred.
  if (isAction(path)) return queueMicrotask(() => getStateFromPath(path))
  const state = getStateFromPath(path)
  const open = navigationRef.getRootState()
  if (!state || !open || (isInPlace && openInPlace(state))) return
  noteWayIntoAccount(state)
  navigationRef.dispatch({ ...actionFor(state), target: open.key })
}
