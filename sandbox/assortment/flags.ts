/*
 * Chooses at most one badge for each top corner of a product's picture, and works out its age
 * limit. The badges are functions of the site, so `flagsOf` first picks one by priority and then
 * calls it to get the text in the right language.
 */
import { chance } from '../core/chance'
import { mediaAddress, picturePath } from '../pictures/pictures'
import type { Site } from '../regions/sites'
import type { Article } from './articles'
import { inLanguageOf, type Words } from '../core/words'

const corner = (type: string, text: Words, backgroundColor: string) => (site: Site) => ({
  type,
  overrides: { text: inLanguageOf(site)(text), backgroundColor, color: '#ffffff' },
})

const comingSoon = corner('COMINGSOON', ['Coming soon', 'Binnenkort'], '#ec803a')
const newIn = corner('NEWIN', ['New in', 'Nieuw'], '#00594c')
const ours = corner('override', ['Only at Fernhall', 'Alleen bij Fernhall'], '#018476')
const from16 = corner('AGE16', ['16+', '16+'], '#00594c')
const from18 = corner('AGE18', ['18+', '18+'], '#00594c')
const organic = (site: Site) => ({
  type: 'IMAGE',
  overrides: {
    text: inLanguageOf(site)(['Organic', 'Biologisch']),
    roundel: mediaAddress(picturePath.mark('organic')),
  },
})

/** Returns the badges on a product's picture, and its age limit. */
export function flagsOf({ name, brand, productId, trail }: Article, status: string, site: Site) {
  const age18 = trail.some(({ slug }) => slug === 'weight-supplements')
  // The lookahead skips "caffeine-free". The limit of 18 rules out that of 16, so both are never
  // true.
  const age16 = !age18 && /caffeine(?!-free)/i.test(name[0])
  const share = chance(`flag ${productId}`)
  // The first match wins: a share of 0.05 gives "New in" even to a Fernhall product, which at 0.25
  // gets "Only at Fernhall".
  const topLeft =
    (status === 'NOTAVAILABLE' && comingSoon) ||
    (share < 0.1 && newIn) ||
    (share < 0.4 && brand === 'fernhall' && ours)
  // An age limit takes precedence over "Organic".
  const topRight = (age18 && from18) || (age16 && from16) || (name[0].startsWith('Organic') && organic)
  return {
    age16,
    age18,
    flags: { topLeft: topLeft ? topLeft(site) : null, topRight: topRight ? topRight(site) : null },
  }
}
