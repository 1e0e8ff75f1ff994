import { removeSubstring } from '@/utils/text'
import { LeaflineStackScreens, MainTabsScreens } from '../service/routes'
import { inTab, screen, type LinkRoute, type LinkState } from './linkState'
import type { PathInfo } from './PathInfo'

/** Opens the magazine's front page and, on top of it, the page that the link names. */
export function getLeaflineRouteState(link: PathInfo): LinkRoute[] {
  const path = removeSubstring(link.getPath(), 'the-leafline')
  const front = screen(LeaflineStackScreens.ARTICLES_WEB, { path: '', hideBackButton: true })
  return path ? [front, screen(LeaflineStackScreens.ARTICLES_WEB, { path, hideBackButton: false })] : [front]
}

/** Replaces what the tab shows. */
export const getStateForLeaflineRoute = (link: PathInfo): LinkState =>
  inTab(MainTabsScreens.LEAFLINE, getLeaflineRouteState(link))
