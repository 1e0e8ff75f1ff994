import { within } from '@/backend/timeLimit'
import { incomingLinks } from '@/platform/incomingLinks'
import { messaging } from '@/platform/messaging'
import { APP_URL_SCHEME, CONTENT_SQUARE_SCHEME } from '@/utils/buildConfiguration'
import { inApp } from '../service/appLinks'
import { openLink } from '../service/openLink'

const schemes = [`${APP_URL_SCHEME}://`, `${CONTENT_SQUARE_SCHEME}://`]

/** How long the start waits for the messaging service, in milliseconds. */
const PUSH_LINK_TIMEOUT = 300

// Another site's host name may start with ours, so the rest has to begin like a path.
const beginsAsPath = (text: string) => /^([/?#]|$)/.test(text)

/** Returns the app path of an external link, or undefined when the link is not for the app. */
export function pathOf(link: string, sitePrefix: string): string | undefined {
  if (beginsAsPath(link)) return link
  const prefix = [sitePrefix, ...schemes].find((one) => link.startsWith(one))
  if (!prefix || (prefix === sitePrefix && !beginsAsPath(link.slice(prefix.length)))) return undefined
  return link.slice(prefix.length)
}

/**
 * Returns the path of the link that launched the app. A pressed push message's link takes precedence over the system's.
 */
export async function getLaunchPath(sitePrefix: string): Promise<string | undefined> {
  const [pushed, launched] = await Promise.all([
    within(PUSH_LINK_TIMEOUT, () => messaging.getInitialUrl()).catch(() => null),
    incomingLinks.launch().catch(() => null),
  ])
  const link = pushed || launched
  return link ? pathOf(link, sitePrefix) : undefined
}

/** Follows the links that reach the running app. Returns a function that stops listening. */
export const followIncoming = (getSitePrefix: () => string): (() => void) =>
  incomingLinks.listen((link) => {
    const path = pathOf(link, getSitePrefix())
    if (path !== undefined) void openLink(inApp(path))
  })
