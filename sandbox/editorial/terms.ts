import { chaptersOf, escaped } from '../core/prose'
import type { Site } from '../sites'

/** The legal texts that there are so far, by the name of their field. */
export const termsOf = (site: Site) =>
  Object.fromEntries(
    chaptersOf('terms', site).map(({ heading: [id = '', title], introduction, parts }) => [
      id,
      {
        id,
        title,
        content: parts.map((part) => `<h2>${escaped(part.title)}</h2>${part.content}`).join(''),
        disclaimerText: introduction,
      },
    ]),
  )
