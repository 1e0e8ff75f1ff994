/*
 * Turns the chapters of the legal and delivery texts into records, with the site's figures filled
 * in. An introduction arrives as plain text and is escaped here, whereas the content of a part is
 * HTML already.
 */
import { chaptersOf, escaped } from './prose/chapters'
import type { Site } from '../regions/sites'
import { figuresOf } from './help'

/** Returns the legal texts, keyed by the name of their field. */
export const termsOf = (site: Site) =>
  Object.fromEntries(
    chaptersOf('terms', site, figuresOf(site)).map(({ heading: [id = '', title], introduction, parts }) => [
      id,
      {
        id,
        title,
        content: [
          `<p>${escaped(introduction)}</p>`,
          ...parts.map((part) => `<h2>${escaped(part.title)}</h2>${part.content}`),
        ].join(''),
        disclaimerText: id === 'reviewsTermsAndConditions' ? introduction : null,
      },
    ]),
  )

/**
 * Numbers the parts within each chapter from 1: two parts under "home" become "home-1" and
 * "home-2".
 */
export const deliveryTextsOf = (site: Site) =>
  chaptersOf('delivery', site, figuresOf(site)).flatMap(({ heading: [id], parts }) =>
    parts.map((part, index) => ({ id: `${id}-${index + 1}`, ...part })),
  )
