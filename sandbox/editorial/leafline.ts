import { inLanguageOf } from '../assortment/words'
import { chaptersOf, escaped } from '../core/prose'
import { mediaAddress, picturePath } from '../pictures'
import type { Site } from '../sites'

/** The articles of The Leafline, newest first. */
export const articlesOf = (site: Site) =>
  chaptersOf('leafline', site).map(
    ({ heading: [slug = '', category = '', title = ''], introduction, parts }) => ({
      id: `leafline-${slug}`,
      category,
      title,
      preview: introduction,
      parts,
      content: parts.map((part) => `<h2>${escaped(part.title)}</h2>${part.content}`).join(''),
      coverImage: mediaAddress(picturePath.banner(category, 960, 540)),
      buttonText: inLanguageOf(site)(['Read more', 'Lees verder']),
      link: `the-leafline/${slug}`,
    }),
  )
