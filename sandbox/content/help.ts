import { roundAmount } from '../assortment/prices'
import { inLanguageOf, type Words } from '../core/words'
import { pasted } from './pasted'
import { chaptersOf } from './prose/chapters'
import { deliveryTermsOf } from '../checkouts/deliveryTerms'
import type { Site } from '../regions/sites'

/** Returns the delivery and points figures that the texts quote. */
export function figuresOf(site: Site) {
  const { standard, nextDay, freeFrom } = deliveryTermsOf(site)
  const points = site.pointsPerCurrencyUnit
  return {
    standard: roundAmount(standard, site),
    nextDay: roundAmount(nextDay, site),
    freeFrom: roundAmount(freeFrom, site),
    /** The name is written to follow "in". */
    country: site.countryCode === 'GB' ? `the ${site.countryName}` : site.countryName,
    points: inLanguageOf(site)([`${points} points`, `${points} punten`]),
    unit: roundAmount(1, site),
    hundredPoints: roundAmount(1, site),
  }
}

/**
 * The networks are named as the app's icons are. Their links go to pages of the retailer that lead on from there; one
 * network also has a link into its own app.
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
    articles: parts.map(({ title, content }) => ({ title, content: pasted(content, content) })),
  })),
})

/** The help centre includes one category that has no articles yet. */
export function helpCentreOf(site: Site) {
  const questions = questionsOf(site)
  const label = inLanguageOf(site)(['Giveaways', 'Winacties'])
  const category = { value: 'promotions-information', label, link: 'help-center/promotions-information' }
  return { ...questions, categories: [...questions.categories, { category, articles: null }] }
}
