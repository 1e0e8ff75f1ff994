import { systemLinks } from '@/platform/systemLinks'
import { APP_URL_SCHEME } from '@/utils/buildConfiguration'
import { logError, logWarn } from '@/utils/log'
import { inApp } from './appLinks'
import { isOpenedTwice } from './navigationService'

type FollowAppLink = (link: string, isInPlace?: boolean) => void
type Acts = (link: string) => boolean
type ToAppLink = (address: string) => string | undefined

let toAppLink: ToAppLink | undefined

/** Registers the function that turns a URL of the retailer's site into an app link, if the app has that page. */
export function setSiteRules(rules: ToAppLink): void {
  toAppLink = rules
}

let followAppLink: FollowAppLink | undefined
let acts: Acts | undefined
let waiting: string | undefined

/**
 * Registers the function that follows app links, and follows the latest link that was requested before. `isAction`
 * tells which links perform an action instead of opening a screen.
 */
export function setLinkRules(follow: FollowAppLink | undefined, isAction?: Acts): void {
  followAppLink = follow
  acts = isAction
  if (!follow || waiting === undefined) return
  const link = waiting
  waiting = undefined
  follow(link)
}

// These schemes could run code in the app's origin or read files on the device.
const refused = ['javascript', 'data', 'blob', 'file', 'content']

/** Browsers ignore spaces and line breaks in a scheme, so they are ignored here too. */
const schemeOf = (link: string): string | undefined =>
  /^([a-z][a-z\d+.-]*):/i.exec(link.replace(/[\u0000-\u0020]/g, ''))?.[1]?.toLowerCase()

const isAppLink = (scheme: string | undefined) => scheme === undefined || scheme === APP_URL_SCHEME

/** An empty link, an anchor or a bare query names no page. As a link of the app it would lead to Home. */
const leadsNowhere = (link: string) => /^\s*([#?]|$)/.test(link)

/** Strips the query for logging, because it may hold personal data. */
const loggable = (link: string) => link.split(/[?#]/)[0]

async function openInApp(link: string, isInPlace: boolean) {
  if (followAppLink) followAppLink(link, isInPlace)
  else waiting = link
}

/**
 * Opens any link, whether it comes from the app, a layout or outside. App links, relative paths and site pages that the
 * app has a screen for stay in the app. Other links go to the system, unless their scheme is unsafe. With `mayAct:
 * false` a link may open a screen but performs no action, such as signing out. With `isInPlace` a shop page opens on
 * top of the current screen instead of in its usual tab. It never rejects.
 */
export async function openLink(link: string, { mayAct = true, isInPlace = false } = {}): Promise<void> {
  if (leadsNowhere(link)) return
  const scheme = schemeOf(link)
  const meta = { link: loggable(link) }
  if (scheme && refused.includes(scheme)) return logWarn({ scope: 'Links', message: 'Link refused', meta })
  if (isOpenedTwice(link)) return
  // A path with a ":" in its query is still an app path.
  const own = isAppLink(scheme) ? (scheme ? link : inApp(link)) : toAppLink?.(link)
  if (own !== undefined && !mayAct && acts?.(own))
    return logWarn({ scope: 'Links', message: 'Link refused', meta })
  const opened = own === undefined ? systemLinks.open(link) : openInApp(own, isInPlace)
  await opened.catch((failure: unknown) => {
    logError({
      scope: 'Links',
      message: 'Link cannot be opened',
      meta,
      error: failure,
    })
  })
}

export async function canOpenLink(link: string): Promise<boolean> {
  const scheme = schemeOf(link)
  if (isAppLink(scheme)) return true
  return !refused.includes(scheme ?? '') && systemLinks.canOpen(link).catch(() => false)
}
