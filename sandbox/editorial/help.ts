import { roundAmount } from '../assortment/prices'
import { inLanguageOf, type Words } from '../assortment/words'
import { chaptersOf } from '../core/prose'
import { deliveryTermsOf } from '../deliveryTerms'
import type { Site } from '../sites'

/** What texts say of delivery and points. */
export function figuresOf(site: Site) {
  const { standard, nextDay, freeFrom } = deliveryTermsOf(site)
  const points = site.pointsPerCurrencyUnit
  return {
    standard: roundAmount(standard, site),
    nextDay: roundAmount(nextDay, site),
    freeFrom: roundAmount(freeFrom, site),
    /** As it stands after "in". */
    country: site.countryCode === 'GB' ? `the ${site.countryName}` : site.countryName,
    points: inLanguageOf(site)([`${points} points`, `${points} punten`]),
    unit: roundAmount(1, site),
    hundredPoints: roundAmount(1, site),
  }
}

/**
 * Networks by the names that the app has icons for. The pages are the retailer's and lead on from there; one names its
 * page in the network's own app too.
 */
const socials = ['instagram', 'tiktok', 'pinterest', 'facebook', 'twitter']
const appLinks: Record<string, string> = { instagram: 'instagram://user?username=fernhall' }

const links: Record<string, Words> = {
  stores: ['Find a store', 'Winkel zoeken'],
  'info/delivery-and-returns': ['Delivery & returns', 'Bezorging & retour'],
  cqa: ['Talk to an expert', 'Praat met een expert'],
  'info/terms-and-conditions': ['Terms & conditions', 'Algemene voorwaarden'],
}

export const questionsOf = (site: Site) => ({
  socials: socials.map((type) => ({
    id: `social-${type}`,
    type,
    appLink: appLinks[type] ?? null,
    link: (_: unknown, { origin }: { origin: string }) => `${origin}/site/follow/${type}`,
  })),
  links: Object.entries(links).map(([link, text]) => ({
    id: `help-${link}`,
    text: inLanguageOf(site)(text),
    link,
  })),
  categories: chaptersOf('help', site, figuresOf(site)).map(({ heading: [value, label], parts }) => ({
    category: { value, label, link: `help-center/${value}` },
    articles: parts,
  })),
})

/** With a subject that the editors have announced and not written yet. */
export function helpCentreOf(site: Site) {
  const questions = questionsOf(site)
  const label = inLanguageOf(site)(['Giveaways', 'Winacties'])
  const category = { value: 'promotions-information', label, link: 'help-center/promotions-information' }
  return { ...questions, categories: [...questions.categories, { category, articles: null }] }
}
