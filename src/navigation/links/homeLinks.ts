import { removeSubstring } from '@/utils/text'
import { HomeStackScreens, MainTabsScreens } from '../service/routes'
import { getAccountPathState } from './accountLinks'
import { getBrowseRouteState, getGuidedSellingRouteState } from './browseLinks'
import { getLeaflineRouteState } from './leaflineLinks'
import { addToTab, applyRules, hasPage, stack, type LinkState, type Rules } from './linkState'
import type { PathInfo } from './PathInfo'

const homeRules: Rules = [
  [
    /^(suggestions|search|shop|christmas|info|wellness-hubs)(\/.*)?/,
    (link) => [stack(MainTabsScreens.BROWSE, getBrowseRouteState(link))],
  ],
  // The rest of the path becomes part of a web address, so it has to begin with a slash.
  [/^the-leafline(\/.*)?$/, (link) => [stack(HomeStackScreens.LEAFLINE, getLeaflineRouteState(link))]],
  [/^guided(\/.*)?/, (link) => [stack(HomeStackScreens.GUIDED_SELLING, getGuidedSellingRouteState(link))]],
  [/^account(\/.*)?/, (link) => [stack(HomeStackScreens.ACCOUNT, getAccountPathState(link))]],
]

const withoutTab = (link: PathInfo) => link.redirectPathTo(removeSubstring(link.getPath(), 'home/'))

export const isHomePage = (link: PathInfo): boolean =>
  ['', 'home'].includes(link.getPath()) || hasPage(homeRules, withoutTab(link))

/** This is also the fallback for paths whose first segment matches no other rule. */
export const getStateForHomeRoute = (link: PathInfo): LinkState =>
  addToTab(MainTabsScreens.HOME, HomeStackScreens.HOME, applyRules(homeRules, withoutTab(link)))
