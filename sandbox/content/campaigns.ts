/*
 * Supplies the promotional content: several kinds of banners, alerts and offers for the app. Most
 * texts sit in tables as English and Dutch pairs, which the exported functions translate for the
 * site and complete with ids, colours, pictures or dates. Discount figures come from the vouchers,
 * so a changed voucher changes its banner too. The patterns that tie banners and alerts to pages
 * are passed on as plain strings and are not tested here.
 */
import { roundAmount } from '../assortment/prices'
import { inLanguageOf, type Words } from '../core/words'
import { vouchers } from '../baskets/vouchers'
import { timeFromNow } from '../core/days'
import { mediaAddress, picturePath } from '../pictures/pictures'
import type { Site } from '../regions/sites'

/**
 * This is the colour of texts and borders, but also the background behind the white button text of
 * the hero banners, so it has to stay dark.
 */
const green = '#00594c'

type HeroBanner = {
  theme: string
  title: Words
  subtitle: Words
  button: Words
  /**
   * The type demands the leading hash. The colour is used twice, as the background and as an
   * argument for the picture, so the two go together.
   */
  colour: `#${string}`
  underline: string
  link: string
}

/**
 * The banners are sent in this order. Each theme also forms the id, such as "hero-sleep", so a
 * theme can appear only once.
 */
const heroBanners: HeroBanner[] = [
  {
    theme: 'food-drink',
    title: ['Better than half price', 'Meer dan de helft korting'],
    subtitle: ['On things you eat and use every day', 'Op wat je elke dag eet en gebruikt'],
    button: ['Shop now', 'Bekijk nu'],
    colour: '#fde8c4',
    underline: '#fcd189',
    link: 'shop/promotion-page',
  },
  {
    theme: 'sleep',
    title: ['Your evening, your way', 'Jouw avond, jouw ritme'],
    subtitle: ['Find your sleep routine in four questions', 'Vind je slaaproutine in vier vragen'],
    button: ['Take the quiz', 'Doe de quiz'],
    colour: '#d4e4f2',
    underline: '#aacae6',
    link: 'guided/sleep-routine',
  },
  {
    theme: 'superfoods',
    title: ['Thirty plants a week', 'Dertig planten per week'],
    subtitle: ['How many did you have today?', 'Hoeveel had jij er vandaag?'],
    button: ['Count along', 'Tel mee'],
    colour: '#e3f2cc',
    underline: '#c8e59a',
    link: 'info/plant-points',
  },
  {
    theme: 'skin-care',
    title: ['Less on your shelf', 'Minder op je plank'],
    subtitle: ['Creams that do more with fewer ingredients', 'Crèmes die meer doen met minder ingrediënten'],
    button: ['Discover', 'Ontdek'],
    colour: '#ffdbd6',
    underline: '#ffb7ae',
    link: 'shop/natural-beauty/skin-care',
  },
]

/**
 * The accessibility text joins title and subtitle into two sentences: "Thirty plants a week. How
 * many did you have today?" A title that ends in its own punctuation would get a second mark.
 */
export const heroBannersOf = (site: Site) =>
  heroBanners.map(({ theme, title, subtitle, button, colour, underline, link }) => ({
    id: `hero-${theme}`,
    title: inLanguageOf(site)(title),
    subtitle: inLanguageOf(site)(subtitle),
    buttonText: inLanguageOf(site)(button),
    buttonColor: green,
    buttonTextColor: '#ffffff',
    titleTextColor: green,
    subtitleTextColor: '#333333',
    underlineColor: underline,
    backgroundColor: colour,
    image: mediaAddress(picturePath.banner(theme, 800, 800, colour)),
    link,
    accessibilityDescription: `${inLanguageOf(site)(title)}. ${inLanguageOf(site)(subtitle)}`,
  }))

/** Runs from two days ago until the end of the day after tomorrow, whenever that is. */
const thisWeek = (site: Site) => ({
  startAt: timeFromNow(-2, 0, site),
  endAt: timeFromNow(3, 0, site),
})

export function promotionalBannerOf(site: Site) {
  const say = inLanguageOf(site)
  // Only the percentage and the minimum follow the voucher. The code itself is written out in
  // `promotionalCode` and in both accessibility texts, so renaming it means changing those as
  // well.
  const { percent, minimum } = vouchers.LEAF15
  const spend = roundAmount(minimum, site)
  // The dates move along with the clock, so the banner does not expire. On a Wednesday it runs
  // from Monday 0:00 to Saturday 0:00, which makes Friday the last full day.
  return {
    id: 'promotional-banner',
    isEnabled: true,
    isInStore: true,
    title: say([`${percent}% off everything`, `${percent}% korting op alles`]),
    title2: say([`when you spend ${spend}`, `vanaf ${spend}`]),
    title3: null,
    subtitle: say(['In the app and in our stores', 'In de app en in onze winkels']),
    buttonText: 'Code:',
    promotionalCode: 'LEAF15',
    accessibilityDescription: say([
      `${percent}% off when you spend ${spend}, with the code LEAF15`,
      `${percent}% korting vanaf ${spend}, met de code LEAF15`,
    ]),
    ...thisWeek(site),
    link: 'promotions/codes',
    backgroundColor: '#fde8c4',
    textColor: green,
    countdownTextColor: '#333333',
    subtitleTextColor: '#333333',
    buttonColor: '#ffffff',
    buttonTextColor: green,
    buttonBorderColor: green,
    darkModeBackgroundColor: '#33333b',
    darkModeTextColor: '#ffffff',
    darkModeCountdownTextColor: '#ffffff',
    darkModeSubtitleTextColor: '#eeeeee',
    darkModeButtonColor: '#1c1d23',
    darkModeButtonTextColor: '#b7d96a',
  }
}

export function welcomeBannerOf(site: Site) {
  const say = inLanguageOf(site)
  const { percent } = vouchers.WELCOME10
  // Unlike the promotional banner, this one carries no start or end and mentions no minimum
  // amount.
  return {
    id: 'welcome-banner',
    title: say(['New here? Welcome!', 'Nieuw hier? Welkom!']),
    subtitle: say([`Enjoy ${percent}% off your first order`, `${percent}% korting op je eerste bestelling`]),
    buttonText: say(['Use code', 'Gebruik code']),
    promotionalCode: 'WELCOME10',
    accessibilityDescription: say([
      `${percent}% off your first order with the code WELCOME10`,
      `${percent}% korting op je eerste bestelling met de code WELCOME10`,
    ]),
    isEnabled: true,
  }
}

type GlobalBanner = {
  id: string
  title: Words
  subtitle?: Words
  link?: string
  /** The banner sends no colours, so the app uses its own. */
  isPlain?: boolean
  /** These patterns are matched against the slugs of the page that is shown. */
  inclusions: string[]
  /**
   * An exclusion is for pages that an inclusion would also catch. The slug
   * "vitamins-supplements/multivitamins" matches both lists of the nutritionist banner.
   */
  exclusions: string[]
}

/**
 * The anchors matter: "(^|/)sleep$" matches "sleep" and "wellness/sleep" but not "sleep/pillows",
 * while "^herbal-tea$" matches that slug alone. Code that compiles these patterns must expect an
 * error from the last entry, and should not lose the other banners over it.
 */
const globalBanners: GlobalBanner[] = [
  {
    id: 'sleep',
    title: ['Sleep well', 'Slaap lekker'],
    subtitle: ['find your own routine', 'vind je eigen routine'],
    link: 'guided/sleep-routine',
    inclusions: ['(^|/)sleep$', '^herbal-tea$'],
    exclusions: [],
  },
  {
    id: 'nutritionist',
    title: ['Free advice', 'Gratis advies'],
    subtitle: ['ask a nutritionist', 'vraag een voedingsdeskundige'],
    link: 'cqa',
    inclusions: ['^vitamins-supplements'],
    exclusions: ['(^|/)multivitamins$'],
  },
  {
    id: 'cruelty-free',
    title: ['All of it cruelty-free', 'Allemaal dierproefvrij'],
    isPlain: true,
    inclusions: ['^natural-beauty'],
    exclusions: [],
  },
  {
    id: 'mistyped',
    title: ['Never shown', 'Nooit te zien'],
    // This imitates an editor's mistake: the pattern is not a valid regular expression.
    inclusions: ['(^|/food-drink'],
    exclusions: [],
  },
]

/**
 * The link and the patterns pass through in `where`, while `isPlain` is taken out and not sent. A
 * plain banner gets no colour fields at all, not empty ones. Without a subtitle, the accessibility
 * text is the title alone; with one it reads "Sleep well: find your own routine".
 */
export const globalBannersOf = (site: Site) =>
  globalBanners.map(({ id, title, subtitle, isPlain, ...where }) => ({
    ...where,
    id: `global-${id}`,
    title: inLanguageOf(site)(title),
    subtitle: subtitle && inLanguageOf(site)(subtitle),
    accessibilityDescription: [title, subtitle]
      .map((words) => words && inLanguageOf(site)(words))
      .filter(Boolean)
      .join(': '),
    ...(!isPlain && {
      backgroundColor: '#d1e3dd',
      textColor: green,
      // The colour is still light enough for the arrow, which keeps the light mode's text colour.
      darkModeBackgroundColor: '#a3c4b9',
      darkModeTextColor: '#00322b',
    }),
    hideCountdownTimer: true,
    ...thisWeek(site),
  }))

/**
 * The hour in the first text is written by hand. It has to match `LAST_ORDER` in the delivery
 * options, which is not read here. The patterns name screens such as "Basket", not slugs as those
 * of the banners do.
 */
const staticAlerts: { type: string; text: Words; inclusions: string[] }[] = [
  {
    type: 'info',
    text: [
      'Order before 22:00 with next-day delivery, and it comes on the next working day.',
      'Bestel vóór 22:00 uur met snelle bezorging, dan heb je het de volgende werkdag.',
    ],
    inclusions: ['^Basket$'],
  },
  {
    type: 'success',
    text: [
      'Points of a visit to a store are added the day after.',
      'Punten van een winkelbezoek krijg je een dag later.',
    ],
    inclusions: ['^Account:OCL$'],
  },
]

/**
 * No alert in the table has exclusions, so an empty list is added to give alerts the same pair of
 * fields as the banners.
 */
export const staticAlertsOf = (site: Site) =>
  staticAlerts.map(({ text, ...alert }) => ({ ...alert, text: inLanguageOf(site)(text), exclusions: [] }))

/**
 * Each theme chooses the picture and also forms the id, so two offers cannot share one.
 */
const appExclusives: { theme: string; title: Words; text: Words; link: string }[] = [
  {
    theme: 'gifts',
    title: ['Spin & save', 'Draai & bespaar'],
    text: ['One spin a month, and most of them win', 'Elke maand één keer draaien, en meestal is het raak'],
    link: 'info/spin-to-reveal',
  },
  {
    theme: 'delivery',
    title: ['All your codes', 'Al je codes'],
    text: ['In one place, ready to copy', 'Op één plek, klaar om te kopiëren'],
    link: 'promotions/codes',
  },
  {
    theme: 'garden',
    title: ['Ask an expert', 'Vraag een expert'],
    text: ['Book a call of fifteen minutes', 'Plan een gesprek van een kwartier'],
    link: 'cqa',
  },
]

/**
 * The pictures are requested without a colour, unlike those of the hero banners, because these
 * offers have none of their own.
 */
export const appExclusivesOf = (site: Site) => ({
  title: inLanguageOf(site)(['Only in the app', 'Alleen in de app']),
  showDots: true,
  items: appExclusives.map(({ theme, title, text, link }) => ({
    id: `exclusive-${theme}`,
    title: inLanguageOf(site)(title),
    text: inLanguageOf(site)(text),
    image: mediaAddress(picturePath.banner(theme, 600, 400)),
    link,
    accessibilityDescription: `${inLanguageOf(site)(title)}. ${inLanguageOf(site)(text)}`,
  })),
})
