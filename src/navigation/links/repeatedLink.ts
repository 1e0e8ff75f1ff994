import { PathInfo } from './PathInfo'

export type Sender = 'system' | 'push message' | 'campaign'

/** For so many milliseconds after a link, another sender may bring the same one. */
const REPEAT_TIME = 10_000

let latest: { page: string; sender: Sender; at: number } | undefined

/** The page that a link names, with or without a scheme and a site. */
const pageOf = (link: string) =>
  new PathInfo(link.replace(/^(https?:\/\/[^/?#]*|[^/?#]*:\/\/)/i, '')).getPath()

/**
 * Whether another sender has just brought the same link. An iPhone also hands over the link of the push message that
 * starts the app, and the attribution service also reports the page that a campaign's link to the app opens by itself.
 * From the same sender a link comes again only if the shopper presses it again.
 */
export function comesTwice(link: string, sender: Sender): boolean {
  const page = pageOf(link)
  const now = Date.now()
  const isRepeated = latest?.page === page && latest.sender !== sender && now - latest.at < REPEAT_TIME
  latest = isRepeated ? undefined : { page, sender, at: now }
  return isRepeated
}
