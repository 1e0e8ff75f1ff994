import { systemLinks } from '@/platform/systemLinks'
import { APP_URL_SCHEME } from '@/utils/buildConfiguration'
import { logError, logWarn } from '@/utils/log'
import { inApp } from './appLinks'
import { isOpenedTwice } from './navigationService'

type FollowAppLink = (link: string, isInPlace?: boolean) => void
type Acts = (link: string) => boolean
type ToAppLink = (address: string) => string | undefined

let toAppLink: ToAppLink | undefined

/** Takes what turns the address of a page of the retailer's site into a link of the app, if the app has that page. */
export function setSiteRules(rules: ToAppLink): void {
  toAppLink = rules
}

let followAppLink: FollowAppLink | undefined
let acts: Acts | undefined
let waiting: string | undefined

/**
 * Links can be followed from now on; of those asked for until then, the newest is. The second rule tells which of them do
 * something instead of opening a screen.
 */
export function setLinkRules(follow: FollowAppLink | undefined, isAction?: Acts): void {
  followAppLink = follow
  acts = isAction
  if (!follow || waiting === undefined) return
  const link = waiting
  waiting = undefined
  follow(link)
}

// They would run in the app's own origin or read what is on the device.
const refused = ['javascript', 'data', 'blob', 'file', 'content']

/** Browsers overlook blanks and line breaks in a scheme, so they do not count here either. */
const schemeOf = (link: string): string | undefined =>
  /^([a-z][a-z\d+.-]*):/i.exec(link.replace(/[\u0000-\u0020]/g, ''))?.[1]?.toLowerCase()

const isAppLink = (scheme: string | undefined) => scheme === undefined || scheme === APP_URL_SCHEME

/** An empty link, an anchor or a bare query names no page. As a link of the app it would lead to Home. */
const leadsNowhere = (link: string) => /^\s*([#?]|$)/.test(link)

/** For a log line: what a query holds is nobody's business. */
const loggable = (link: string) => link.split(/[?#]/)[0]

async function openInApp(link: string, isInPlace: boolean) {
  if (followAppLink) followAppLink(link, isInPlace)
  else waiting = link
}

/**
 * Opens any link of the app, of a layout or from outside. Our own stay in the app, relative paths and the site's pages
 * that it has included; others go to the system, but for those that could do harm. Without `mayAct` a link opens something
 * or nothing, but signs nobody out, for example. With `isInPlace` a page of the shop opens above the screen that has the
 * link, and not in the tab for such pages. It never rejects.
 */
export async function openLink(link: string, { mayAct = true, isInPlace = false } = {}): Promise<void> {
  if (leadsNowhere(link)) return
  const scheme = schemeOf(link)
  const meta = { link: loggable(link) }
  if (scheme && refused.includes(scheme)) return logWarn({ scope: 'Links', message: 'Link refused', meta })
  if (isOpenedTwice(link)) return
  // A path may hold a ":" in its query and is no less ours.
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
