import { incomingLinks } from '@/platform/incomingLinks'
import { messaging } from '@/platform/messaging'
import { APP_URL_SCHEME, CONTENT_SQUARE_SCHEME } from '@/utils/buildConfiguration'
import { inTime } from '@/utils/inTime'
import { inApp } from '../service/appLinks'
import { openLink } from '../service/openLink'

const schemes = [`${APP_URL_SCHEME}://`, `${CONTENT_SQUARE_SCHEME}://`]

/** How long the start waits for the messaging service, in milliseconds. */
const PATIENCE = 300

// Another site's name may begin like ours.
const beginsAsPath = (text: string) => /^([/?#]|$)/.test(text)

/** What a link from outside asks of the app; nothing when it is not for the app. */
export function pathOf(link: string, sitePrefix: string): string | undefined {
  if (beginsAsPath(link)) return link
  const prefix = [sitePrefix, ...schemes].find((one) => link.startsWith(one))
  if (!prefix || (prefix === sitePrefix && !beginsAsPath(link.slice(prefix.length)))) return undefined
  return link.slice(prefix.length)
}

/** Where the link leads that the app was started by. That of a pressed push message counts before the system's. */
export async function getLaunchPath(sitePrefix: string): Promise<string | undefined> {
  const [pushed, launched] = await Promise.all([
    inTime(messaging.getInitialUrl(), PATIENCE).catch(() => null),
    incomingLinks.launch().catch(() => null),
  ])
  const link = pushed || launched
  return link ? pathOf(link, sitePrefix) : undefined
}

/** Follows the links that reach the running app; returns how to stop. */
export const followIncoming = (getSitePrefix: () => string): (() => void) =>
  incomingLinks.listen((link) => {
    const path = pathOf(link, getSitePrefix())
    if (path !== undefined) void openLink(inApp(path))
  })
