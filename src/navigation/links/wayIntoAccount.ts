import { getCurrentStateForTab, getSelectedMainTab, navigate } from '../service/navigationService'
import { MainTabsScreens } from '../service/routes'
import type { LinkState } from './linkState'

type Tab = (typeof MainTabsScreens)[keyof typeof MainTabsScreens]

/** Remembers the tab from which a link opened the account, and how many screens were beneath those that it opened. */
let wayIn: { from: Tab; beneath: number } | undefined

/** Call this before following the link. */
export function noteWayIntoAccount(link: LinkState): void {
  const [tab] = link.routes[0]?.state?.routes ?? []
  const from = getSelectedMainTab() as Tab | undefined
  if (tab?.name !== MainTabsScreens.ACCOUNT || !from || from === tab.name) return
  const beneath = getCurrentStateForTab(tab.name).routes.length || 1
  const opensScreens = (tab.state?.routes.length ?? 0) > beneath
  wayIn = opensScreens ? { from, beneath } : undefined
}

/** Call this when the shopper presses a tab. Going back then stays within the account. */
export function forgetWayIntoAccount(): void {
  wayIn = undefined
}

type Removal = { target?: string; data: { action: { type: string } } }

/** Going back from a screen that a link opened returns to the link's tab, not to the account's first page. */
export function leaveAccountByWayIn({ target, data: { action } }: Removal): void {
  if (!wayIn || getCurrentStateForTab(MainTabsScreens.ACCOUNT).routes[wayIn.beneath]?.key !== target) return
  const { from } = wayIn
  wayIn = undefined
  if (['GO_BACK', 'POP'].includes(action.type)) navigate(from)
}
