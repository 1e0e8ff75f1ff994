import { inLanguageOf } from '../core/words'
import { chaptersOf, escaped } from './prose/chapters'
import { mediaAddress, picturePath } from '../pictures/pictures'
import type { Site } from '../regions/sites'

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
