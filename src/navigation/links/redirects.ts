import { getSelectedMainTab } from '../service/navigationService'
import { MainTabsScreens } from '../service/routes'
import type { PathInfo } from './PathInfo'

const { HOME, BROWSE, ACCOUNT } = MainTabsScreens

/** The tabs that can show shop pages, each with the path prefix that opens a page there. */
const TabPathBases = { [HOME]: 'home', [BROWSE]: 'shop', [ACCOUNT]: 'my-account' } as const
type Tab = keyof typeof TabPathBases

/** Returns the path prefix of the Home or the Browse tab, and an empty string for any other tab. */
export const getBasePathForStack = (tab: string): string =>
  tab === HOME || tab === BROWSE ? TabPathBases[tab] : ''

/** These sections open in the current tab, if it is one of those listed. */
const RedirectTabs = new Map<string, Tab[]>([
  ['shop', [HOME, ACCOUNT]],
  ['christmas', [HOME]],
  ['guided', [HOME]],
  ['suggestions', [HOME, ACCOUNT]],
])

/** These pages also open in the current tab where possible, and otherwise in the Home tab. */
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

export const isContentPage = (link: PathInfo): boolean => contentPages.includes(link.getPath())

/** Adds the current tab's prefix to a path that should open in that tab. */
export function redirectIfRequired(link: PathInfo): PathInfo {
  const path = link.getPath()
  const isContent = isContentPage(link)
  const tabs = isContent ? [HOME, BROWSE, ACCOUNT] : RedirectTabs.get(link.getBase())
  const selected = getSelectedMainTab()
  const tab = tabs?.find((one) => one === selected) ?? (isContent ? HOME : undefined)
  return tab ? link.redirectPathTo(`${TabPathBases[tab]}/${path}`) : link
}
