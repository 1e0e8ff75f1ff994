import { within } from '@/backend/timeLimit'
import { eventBus } from '@/events/eventBus'
import { incomingLinks } from '@/platform/incomingLinks'
import { messaging } from '@/platform/messaging'
import { systemLinks } from '@/platform/systemLinks'
import { originOf } from '@/platform/webPage/originOf'
import { APP_URL_SCHEME, CONTENT_SQUARE_SCHEME } from '@/utils/buildConfiguration'
import { logError } from '@/utils/log'
import { inApp } from '../service/appLinks'
import { isCampaign } from '../service/campaignLinks'
import { onceTabsStand, openLink } from '../service/openLink'
import { isKnown } from './getStateFromPath'
import { comesTwice, type Sender } from './repeatedLink'

const schemes = [`${APP_URL_SCHEME}://`, `${CONTENT_SQUARE_SCHEME}://`]

/** How long the start waits for the messaging service, in milliseconds. */
const PUSH_LINK_TIMEOUT = 300

// Another site's host name may start with ours, so the rest has to begin like a path.
const beginsAsPath = (text: string) => /^([/?#]|$)/.test(text)

/** Phones make "http://www.…" of an address that is written as "www.…". */
const withoutScheme = (address: string) => address.replace(/^https?:\/\//i, '')

/** Returns the app path of an external link, or undefined when the link is not for the app. */
export function pathOf(link: string, sitePrefix: string): string | undefined {
  if (beginsAsPath(link)) return link
  const scheme = schemes.find((one) => link.startsWith(one))
  if (scheme) return link.slice(scheme.length)
  const [address, site] = [withoutScheme(link), withoutScheme(sitePrefix)]
  const path = address.slice(site.length)
  const isOnSite = address !== link && address.toLowerCase().startsWith(site.toLowerCase())
  return isOnSite && beginsAsPath(path) ? path : undefined
}

/** The system hands over web addresses only for the retailer's sites, of any country, so the host can be dropped. */
const withoutSite = (link: string) => link.replace(/^https?:\/\/[^/?#]*/i, '')

/**
 * Returns the app path of a link from outside. An address that only the site has opens in the browser over the app, and
 * leaves alone what is open here.
 */
function takeIn(link: string, path: string | undefined, sender: Sender): string | undefined {
  if (path === undefined || comesTwice(link, sender)) return undefined
  if (!originOf(link) || isCampaign(link) || isKnown(path)) return path
  systemLinks.browse(link).catch((failure: unknown) => {
    logError({ scope: 'Links', message: 'The browser cannot be opened', error: failure })
    eventBus.emit('linkFailed')
  })
  return undefined
}

function follow(link: string, path: string | undefined, sender: Sender): void {
  const taken = takeIn(link, path, sender)
  if (taken !== undefined) void openLink(inApp(taken))
}

/**
 * Returns the path of the link that launched the app. A pressed push message's link takes precedence over the system's.
 */
export async function getLaunchPath(getSitePrefix: () => string): Promise<string | undefined> {
  const [pushed, launched] = await Promise.all([
    within(PUSH_LINK_TIMEOUT, () => messaging.getInitialUrl()).catch(() => null),
    incomingLinks.launch().catch(() => null),
  ])
  const readPushed = () => pathOf(pushed ?? '', getSitePrefix())
  if (pushed && readPushed() !== undefined) return takeIn(pushed, readPushed(), 'push message')
  if (launched) return takeIn(launched, pathOf(withoutSite(launched), getSitePrefix()), 'system')
  // This may be a page of the region's site, whose address comes with the region's settings. Any other address has been
  // opened by the messaging library. The link is noted already now, because an iPhone may hand it over as well before the
  // tabs stand.
  if (pushed && !comesTwice(pushed, 'push message'))
    onceTabsStand(() => follow(pushed, readPushed(), 'push message'))
  return undefined
}

/** Follows the links that reach the running app. Returns a function that stops listening. */
export const followIncoming = (getSitePrefix: () => string): (() => void) =>
  incomingLinks.listen((link) => follow(link, pathOf(withoutSite(link), getSitePrefix()), 'system'))
