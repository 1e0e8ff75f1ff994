import { getCurrentStateForTab, getSelectedMainTab, navigate } from '../service/navigationService'
import { MainTabsScreens } from '../service/routes'
import type { LinkState } from './linkState'

type Tab = (typeof MainTabsScreens)[keyof typeof MainTabsScreens]

/** The tab that a link led into the account from, and how many screens lie beneath those that it opened there. */
let wayIn: { from: Tab; beneath: number } | undefined

/** To be called before the link is followed. */
export function noteWayIntoAccount(link: LinkState): void {
  const [tab] = link.routes[0]?.state?.routes ?? []
  const from = getSelectedMainTab() as Tab | undefined
  if (tab?.name !== MainTabsScreens.ACCOUNT || !from || from === tab.name) return
  const beneath = getCurrentStateForTab(tab.name).routes.length || 1
  const opensScreens = (tab.state?.routes.length ?? 0) > beneath
  wayIn = opensScreens ? { from, beneath } : undefined
}

type Removal = { target?: string; data: { action: { type: string } } }

/** Back from what a link has opened is back to where the link was, not to the account's first page. */
export function leaveAccountByWayIn({ target, data: { action } }: Removal): void {
  if (!wayIn || getCurrentStateForTab(MainTabsScreens.ACCOUNT).routes[wayIn.beneath]?.key !== target) return
  const { from } = wayIn
  wayIn = undefined
  if (['GO_BACK', 'POP'].includes(action.type)) navigate(from)
}
