/*
 * Turns link paths that belong to no tab, such as help, terms, promotions and stores, into screens
 * above the tabs. One ordered table serves two questions: the first rule that matches a path's
 * beginning supplies the screens, while a site address counts as a page only if that same match
 * covers the whole path. The screens go on top of the open ones, so a path without a rule adds
 * nothing.
 */
import { parseBasicStoreInfoFromSlug } from '@/stores/storeInformation'
import { capitalise } from '@/utils/text'
import { ResourceType } from '../service/resources'
import { HelpCentreScreens, MainStackScreens } from '../service/routes'
import {
  addOnTop,
  applyRules,
  hasPage,
  screen,
  stack,
  type LinkRoute,
  type LinkState,
  type Rules,
} from './linkState'
import type { PathInfo } from './PathInfo'

/**
 * The keys also become alternatives in the pattern of `rootRules`, so keep them free of characters
 * special to a regular expression. "ocl-terms" has to precede "ocl": otherwise the match would end
 * at "ocl", and the address would not count as a page.
 */
const terms = new Map<string, ResourceType>([
  ['ocl-terms', ResourceType.OCL_TERMS_CONDITIONS],
  ['ocl', ResourceType.OCL_TERMS_CONDITIONS],
  ['data-privacy', ResourceType.DATA_PRIVACY],
  ['click-and-collect', ResourceType.CLICK_AND_COLLECT],
  ['discounts', ResourceType.DISCOUNTS_TERMS_CONDITIONS],
  ['reviews', ResourceType.REVIEWS_TERMS_CONDITIONS],
  ['newsletter', ResourceType.NEWSLETTER_TERMS_CONDITIONS],
  ['social-media', ResourceType.SOCIAL_MEDIA_TERMS_CONDITIONS],
])

function termsAndConditions(link: PathInfo): LinkRoute[] {
  // Skips "info" and "terms-and-conditions". For "info/terms-and-conditions/ocl" the key is "ocl";
  // an empty or unknown rest gives the general terms.
  const [, , ...rest] = link.getPathSegments()
  const resourceType = terms.get(rest.join('/')) ?? ResourceType.TERMS_CONDITIONS
  return [screen(MainStackScreens.RESOURCE, { resourceType })]
}

/** "stores/oxford-street-812" is one store, "stores" the search for one. */
function stores(link: PathInfo): LinkRoute[] {
  const { id, name } = parseBasicStoreInfoFromSlug(link.getPathSegmentAtIndex(1))
  return [
    id
      ? screen(MainStackScreens.STORE_INFORMATION, { storeId: id, storeName: capitalise(name) })
      : // Any non-empty value counts as true, even "false".
        screen(MainStackScreens.STORE_LOCATOR, { isModal: Boolean(link.getParameter('isModal')) }),
  ]
}

/**
 * Order matters: the exact help-center rule must precede the open one, which would otherwise take
 * its path too. A trailing ".*" makes every address below count as a page, whereas
 * "stores/wrenford" matches only as far as "stores" and so does not.
 */
const rootRules: Rules = [
  [/^cqa/, () => [screen(MainStackScreens.CQA)]],
  [/^help-center$/, () => [screen(MainStackScreens.HELP_CENTER)]],
  [
    /^help-center.*/,
    (link) => [
      stack(MainStackScreens.HELP_CENTER, [screen(HelpCentreScreens.Q_AND_A, { path: link.getPath() })]),
    ],
  ],
  [new RegExp(`^info/terms-and-conditions(/(${[...terms.keys()].join('|')}))?`), termsAndConditions],
  [/^info\/delivery-and-returns$/, () => [screen(MainStackScreens.DELIVERY_INFORMATION_MODAL)]],
  [/^info\/feedback$/, () => [screen(MainStackScreens.WEBVIEW_FEEDBACK)]],
  [/^info\/orchard-club$/, () => [screen(MainStackScreens.OCL_SIGN_UP)]],
  [/^preview.*/, (link) => [screen(MainStackScreens.COMPOSER_PREVIEW, { path: link.getPath() })]],
  [/^promotions\/codes$/, () => [screen(MainStackScreens.PROMOTIONAL_CODES)]],
  [/^promotions\/overlay$/, () => [screen(MainStackScreens.PROMOTIONAL_OVERLAY)]],
  [/^stores(\/([^/]*-)?\d+)?/, stores],
]

export const isRootPage = (link: PathInfo): boolean => hasPage(rootRules, link)

/** Builds the state for screens that open above the tabs. */
export const getStateForRootRoute = (link: PathInfo): LinkState => addOnTop(applyRules(rootRules, link))

/** Onboarding is the only link that can start the app without the tabs beneath it. */
export const getStateForOnboardingRoute = (): LinkState => addOnTop([screen(MainStackScreens.ONBOARDING)], [])
