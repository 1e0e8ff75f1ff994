import { eventBus } from '@/events/eventBus'
import { systemLinks } from '@/platform/systemLinks'
import { APP_URL_SCHEME, CONTENT_SQUARE_SCHEME } from '@/utils/buildConfiguration'
import { logError, logWarn } from '@/utils/log'
import { present } from '@/utils/present'
import { inApp } from './appLinks'
import { findCampaignPage, isCampaign } from './campaignLinks'
import { readIntent } from './intentLink'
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
let waiting: (() => void) | undefined

/**
 * Registers the function that follows app links, and lets the latest link through that was requested before. `isAction`
 * tells which links perform an action instead of opening a screen.
 */
export function setLinkRules(follow: FollowAppLink | undefined, isAction?: Acts): void {
  followAppLink = follow
  acts = isAction
  if (!follow) return
  const next = waiting
  waiting = undefined
  next?.()
}

/**
 * Opens a link once the tabs stand. By then the region's settings have come, which name its site. Of the links that wait,
 * only the latest is opened.
 */
export function onceTabsStand(open: () => void): void {
  if (followAppLink) open()
  else waiting = open
}

// These schemes could run code in the app's origin or read files on the device.
const refused = ['javascript', 'data', 'blob', 'file', 'content']

/** Browsers ignore spaces and line breaks in a scheme, so they are ignored here too. */
const schemeOf = (link: string): string | undefined =>
  /^([a-z][a-z\d+.-]*):/i.exec(link.replace(/[\u0000-\u0020]/g, ''))?.[1]?.toLowerCase()

const isAppLink = (scheme: string | undefined) =>
  scheme === undefined || scheme === APP_URL_SCHEME || scheme === CONTENT_SQUARE_SCHEME

/**
 * An empty link, an anchor or a bare query names no page. As a link of the app it would lead to Home. Nor does
 * "about:blank", which the scripts of web pages open.
 */
const leadsNowhere = (link: string) => /^\s*([#?]|about:|$)/i.test(link)

/** Strips the query for logging, because it may hold personal data. */
const loggable = (link: string) => link.split(/[?#]/)[0]

async function openInApp(link: string, isInPlace: boolean) {
  onceTabsStand(() => followAppLink?.(link, isInPlace))
}

/** A web address without its scheme: no path of ours has a dot before its first slash. */
const bareAddress = /^(www\.|([a-z\d-]+\.)+[a-z]{2,}\/)/i

/**
 * Links come from editors, who leave out "https://", copy blanks along and write telephone numbers with blanks. iOS 16
 * takes no blanks.
 */
function tidied(written: string): string {
  const link = written.trim()
  if (bareAddress.test(link)) return `https://${link}`
  return /^tel:/i.test(link) ? link.replace(/\s/g, '') : link
}

type Options = {
  /**
   * Otherwise a link may open a screen but performs no action, such as signing out. 'payments' allows only the links that
   * report how a payment has ended.
   */
  mayAct?: boolean | 'payments'
  /** Opens a shop page on top of the current screen instead of in its usual tab. */
  isInPlace?: boolean
  /** Loads a web address in the page on which the link was pressed. */
  loadHere?: (address: string) => void
}

/** The link as an app link, if it stays in the app. A path with a ":" in its query is still an app path. */
function ownLink(link: string): string | undefined {
  const scheme = schemeOf(link)
  return isAppLink(scheme) ? (scheme ? link : inApp(link)) : toAppLink?.(link)
}

/** Whether a link, or an address of the site, reports how a payment has ended. */
export const reportsPayment = (link: string): boolean =>
  /^[^:]*:\/*payments([/?#]|$)/.test(ownLink(link) ?? '')

/** Whether the attribution service is reading a campaign's address, which may take some seconds. */
let isReadingCampaign = false

/** Returns whether it could be opened. */
async function open(link: string, isInPlace: boolean): Promise<boolean> {
  const own = ownLink(link)
  try {
    await (own === undefined ? systemLinks.open(link) : openInApp(own, isInPlace))
    return true
  } catch (failure) {
    logError({
      scope: 'Links',
      message: 'Link cannot be opened',
      meta: { link: loggable(link) },
      error: failure,
    })
    return false
  }
}

/**
 * Opens any link, whether it comes from the app, a layout or outside. App links, relative paths and site pages that the
 * app has a screen for stay in the app. Other links go to the system, unless their scheme is unsafe. The shopper is told
 * if nothing takes the link. It never rejects.
 */
export async function openLink(written: string, options: Options = {}): Promise<void> {
  const link = tidied(written)
  const { mayAct = true, isInPlace = false, loadHere } = options
  if (leadsNowhere(link)) return
  const { address, fallback } = schemeOf(link) === 'intent' ? readIntent(link) : { address: link }
  const isAllowed = (one: string) => mayAct === true || (mayAct === 'payments' && reportsPayment(one))
  const isRefused = (one: string) =>
    refused.includes(schemeOf(one) ?? '') || (!isAllowed(one) && acts?.(ownLink(one) ?? ''))
  if (present([address, fallback]).some(isRefused))
    return logWarn({ scope: 'Links', message: 'Link refused', meta: { link: loggable(link) } })
  if (isOpenedTwice(link)) return
  if (isCampaign(link)) {
    // An impatient shopper presses again, but the service answers one question at a time.
    if (isReadingCampaign) return
    isReadingCampaign = true
    const page = await findCampaignPage(link)
    isReadingCampaign = false
    // The system would only show the address in the browser.
    if (page) return openLink(page, options)
  }
  if (address && (await open(address, isInPlace))) return
  if (fallback && loadHere && /^https?:/i.test(fallback)) return loadHere(fallback)
  if (fallback && (await open(fallback, isInPlace))) return
  const last = fallback ?? address
  // On iPhones a call also fails if the shopper presses "Cancel" when the system asks about it.
  if (!last || !(await canOpenLink(last))) eventBus.emit('linkFailed')
}

export async function canOpenLink(link: string): Promise<boolean> {
  const scheme = schemeOf(link)
  // Only opening it shows which of its two addresses works.
  if (isAppLink(scheme) || scheme === 'intent') return true
  return !refused.includes(scheme ?? '') && systemLinks.canOpen(tidied(link)).catch(() => false)
}
