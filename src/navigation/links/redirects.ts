import { getSelectedMainTab } from '../service/navigationService'
import { MainTabsScreens } from '../service/routes'
import type { PathInfo } from './PathInfo'

const { HOME, BROWSE, ACCOUNT } = MainTabsScreens

/** The tabs that can show the shop's pages, and how a path begins that asks for one there. */
const TabPathBases = { [HOME]: 'home', [BROWSE]: 'shop', [ACCOUNT]: 'my-account' } as const
type Tab = keyof typeof TabPathBases

/** How a path begins that asks for the Home or the Browse tab; empty for any other tab. */
export const getBasePathForStack = (tab: string): string =>
  tab === HOME || tab === BROWSE ? TabPathBases[tab] : ''

/** Sections that open where the shopper is, if that is one of these tabs. */
const RedirectTabs = new Map<string, Tab[]>([
  ['shop', [HOME, ACCOUNT]],
  ['christmas', [HOME]],
  ['guided', [HOME]],
  ['suggestions', [HOME, ACCOUNT]],
])

/** Single pages that do so too, and else open in the Home tab. */
const contentPages = [
  'info/chilled-food',
  'info/our-suppliers',
  'info/plant-points',
  'info/comic-relief',
  'info/orchard-club-offers',
  'info/spin-to-reveal',
  'info/subscribeandsave',
  'info/support',
  'info/womens-health-support',
  'info/trend_report',
  'wellness-hubs/immunity',
  'wellness-hubs/joints-bones-muscles',
  'wellness-hubs/womens-hormone-health',
  'wellness-hubs/womens-hormone-health/menopause',
  'wellness-hubs/womens-hormone-health/menstrual-health',
]

/** Puts the tab in front of a path that is to open in the tab where the shopper is. */
export function redirectIfRequired(link: PathInfo): PathInfo {
  const path = link.getPath()
  const isContentPage = contentPages.includes(path)
  const tabs = isContentPage ? [HOME, BROWSE, ACCOUNT] : RedirectTabs.get(link.getBase())
  const selected = getSelectedMainTab()
  const tab = tabs?.find((one) => one === selected) ?? (isContentPage ? HOME : undefined)
  return tab ? link.redirectPathTo(`${TabPathBases[tab]}/${path}`) : link
}
