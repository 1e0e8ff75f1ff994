import { systemLinks } from '@/platform/systemLinks'
import { APP_URL_SCHEME } from '@/utils/buildConfiguration'
import { logError, logWarn } from '@/utils/log'
import { inApp } from './appLinks'

type FollowAppLink = (link: string) => void

let followAppLink: FollowAppLink | undefined
let waiting: string | undefined

/** Links can be followed from now on; of those asked for until then, the newest is. */
export function setLinkRules(follow: FollowAppLink | undefined): void {
  followAppLink = follow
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

/** For a log line: what a query holds is nobody's business. */
const loggable = (link: string) => link.split(/[?#]/)[0]

async function openInApp(link: string) {
  if (followAppLink) followAppLink(link)
  else waiting = link
}

/**
 * Opens any link of the app, of a layout or from outside. Our own, relative paths included, stay in the app; others
 * go to the system, but for those that could do harm. It never rejects.
 */
export async function openLink(link: string): Promise<void> {
  const scheme = schemeOf(link)
  const meta = { link: loggable(link) }
  if (scheme && refused.includes(scheme)) return logWarn({ scope: 'Links', message: 'Link refused', meta })
  // A path may hold a ":" in its query and is no less ours.
  const opened = isAppLink(scheme) ? openInApp(scheme ? link : inApp(link)) : systemLinks.open(link)
  await opened.catch((failure: unknown) => {
    logError({
      scope: 'Links',
      message: 'Link cannot be opened',
      meta,
      error: (failure as Error | undefined)?.message,
    })
  })
}

export async function canOpenLink(link: string): Promise<boolean> {
  const scheme = schemeOf(link)
  if (isAppLink(scheme)) return true
  return !refused.includes(scheme ?? '') && systemLinks.canOpen(link).catch(() => false)
}
