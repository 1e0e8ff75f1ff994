/*
 * Puts together the shop's front page from blocks that depend on the site, the season and whether
 * someone is signed in. The country picks one offer, which feeds both a slide and a product row,
 * and the season supplies another slide, a campaign and a row. A signed-in shopper gets a greeting
 * and recommendations, where a guest gets top sellers and an invitation to sign in. Helpers return
 * a falsy value for what does not apply, and the page passes that on among its widgets.
 */
import { offers } from '../../assortment/offers'
import { roundAmount } from '../../assortment/prices'
import { goingWith, topSellers } from '../../assortment/selections'
import { clockOf } from '../../core/days'
import type { Words } from '../../core/words'
import { oneOfEach } from '../../core/oneOfEach'
import { deliveryTermsOf } from '../../checkouts/deliveryTerms'
import type { Site } from '../../regions/sites'
import {
  advice,
  brandCards,
  brandOfTheWeek,
  campaign,
  productRow,
  quickCategories,
  searchHead,
  shelf,
  signInButtons,
  slideOf,
} from '../blocks'
import { globalbanner, recentlyviewedproducts } from '../campaignWidgets'
import type { Page } from '../types'
import { seasonOf, type Story } from '../seasons'
import type { Visit } from '../visit'
import {
  card,
  carouselhero,
  container,
  list,
  listrow,
  listrowmessages,
  scrollview,
  spacing,
  text,
  title,
} from '../widgets'
import { clubCard } from './orchardClub'
import { codeForStores, codeOfTheWeek } from './promotions'

/** Maps each country to its offer and to a category that illustrates it. */
const offerIn: Record<string, { slug: string; category: string }> = {
  GB: { slug: 'buy-one-get-one-half-price', category: 'vitamins-supplements' },
  IE: { slug: '3-for-2', category: 'natural-beauty' },
  NL: { slug: 'second-for-a-penny', category: 'food-drink' },
}

/**
 * These slides are the same for each country and season, and they follow the season's and the
 * offer's in the carousel.
 */
const stories: Story[] = [
  {
    category: 'sleep',
    title: ['Your evening, your way', 'Jouw avond, jouw ritme'],
    text: ['Find your sleep routine in four questions.', 'Vind je slaaproutine in vier vragen.'],
    button: ['Start', 'Begin'],
    link: 'guided/sleep-routine',
  },
  {
    category: 'superfoods',
    title: ['Thirty plants a week', 'Dertig planten per week'],
    text: ['How many did you have today?', 'Hoeveel had jij er vandaag?'],
    button: ['Read on', 'Lees meer'],
    link: 'info/plant-points',
  },
]

/**
 * Hours come from the site's clock through its UTC fields, so the greeting suits the shop's time
 * and not the device's. Morning lasts through 11:59, afternoon from 12:00 through 17:59, and
 * evening takes the rest up to midnight.
 */
function greeting(name: string, site: Site): Words {
  const hour = clockOf(site).getUTCHours()
  if (hour < 12) return [`Good morning, ${name}`, `Goedemorgen, ${name}`]
  return hour < 18
    ? [`Good afternoon, ${name}`, `Goedemiddag, ${name}`]
    : [`Good evening, ${name}`, `Goedenavond, ${name}`]
}

/**
 * Gives a falsy value for a guest, so the page can call it without a check of its own.
 */
const welcome = ({ site, shopper, say }: Visit) =>
  shopper &&
  container(
    { margin: { top: 8, bottom: 8 } },
    title({ text: say(greeting(shopper.firstName, site)), size: 'h4' }),
    listrowmessages({
      text: say(['Your messages', 'Je berichten']),
      link: 'my-account/messages',
      borders: { top: true, bottom: true },
    }),
  )

/**
 * Does not look at the shopper itself; the page has to leave it out for those who are signed in.
 */
const invitation = (visit: Visit) =>
  container(
    { margin: { bottom: 32 } },
    card(
      { shadowLevel: 1, paddings: { top: 'M', right: 'M', bottom: 'M', left: 'M' } },
      title({ text: visit.say(['Nice to meet you', 'Leuk je te ontmoeten']), size: 'h4' }),
      text({
        text: visit.say([
          'Sign in for your own offers, your orders and points for all that you buy.',
          'Log in voor je eigen aanbiedingen, je bestellingen en punten voor alles wat je koopt.',
        ]),
      }),
      spacing({ size: 'M' }),
      signInButtons(visit),
    ),
  )

/** Recommends first from the categories that the shopper has viewed. */
function recommended({ site, shopper, customer }: Visit) {
  // Each interest gives at most three products, so two interests put up to six ahead of the
  // general ones. Without a customer the list is empty and the general products do all the work.
  const known = customer?.interests.flatMap(([category]) => topSellers(site, category).slice(0, 3)) ?? []
  const others = goingWith(site, [], 'department', shopper?.ochId)
  // Products are compared by id, since one may sell well in a category and also be among the
  // general ones. Cutting to twelve comes last; done earlier, duplicates would take up places and
  // shorten the row.
  return oneOfEach([...known, ...others], ({ product }) => product.id).slice(0, 12)
}

/**
 * Each row names its icon in `left`, and the shared bottom border is added in the `map`, so a new
 * row needs only an icon, a text and a link.
 */
const furtherOn = ({ say }: Visit) =>
  container(
    { margin: { bottom: 32 } },
    list(
      ...[
        { left: 'MapPin', text: say(['Find a store', 'Winkel zoeken']), link: 'stores' },
        {
          left: 'DeliveryVan',
          text: say(['Delivery & returns', 'Bezorging & retour']),
          link: 'info/delivery-and-returns',
        },
        { left: 'SpeechBubble', text: say(['Ask an expert', 'Vraag een expert']), link: 'cqa' },
        { left: 'QuestionMark', text: say(['Help', 'Hulp']), link: 'help-center' },
        {
          left: 'Document',
          text: say(['Terms & conditions', 'Algemene voorwaarden']),
          link: 'info/terms-and-conditions',
        },
      ].map((row) => listrow({ ...row, borders: { bottom: true } })),
    ),
  )

/**
 * The threshold comes from the site's delivery terms and is written in that site's manner, so the
 * banner follows when the terms change.
 */
function freeDelivery({ site, say }: Visit) {
  const from = roundAmount(deliveryTermsOf(site).freeFrom, site)
  return globalbanner({
    title: say([`Free delivery from ${from}`, `Gratis bezorging vanaf ${from}`]),
    link: 'info/delivery-and-returns',
  })
}

export const home: Page = {
  name: 'Home',
  content: (visit) => {
    const { site, shopper } = visit
    const season = seasonOf(site)
    // Undefined for guests and for shoppers without a club card; the page then drops the container
    // too, and with it the bottom margin.
    const club = clubCard(visit)
    // The defaults let a country without an entry through with empty strings instead of an error
    // on destructuring.
    const { slug = '', category = '' } = offerIn[site.countryCode] ?? {}
    // These words title both the slide and the product row below, so the two cannot drift apart.
    const offer = offers[slug]?.text ?? ['', '']
    // Has no button, unlike the fixed stories. Its link ends in the same slug that selects the
    // row's products by their promotions.
    const offerStory: Story = {
      category,
      title: offer,
      text: ['Mix and match, all through the week.', 'Combineren mag, de hele week.'],
      link: `shop/offers/${slug}`,
    }
    // The order here is the order on the screen. Only the head stays outside the scroll view.
    return [
      searchHead(visit),
      scrollview(
        freeDelivery(visit),
        welcome(visit),
        carouselhero({ cards: [season.opening, offerStory, ...stories].map((one) => slideOf(one, visit)) }),
        quickCategories(visit),
        shopper
          ? productRow(['Recommended for you', 'Voor jou uitgezocht'], recommended(visit), visit)
          : productRow(['Top sellers', 'Populair'], topSellers(site), visit),
        codeOfTheWeek(visit),
        club && container({ margin: { bottom: 32 } }, club),
        productRow(
          offer,
          shelf(visit, ({ promotions }) => promotions.some((promotion) => promotion.slug === slug)),
          visit,
        ),
        campaign(season.campaign, visit),
        productRow(season.shelf.title, topSellers(site, season.shelf.category), visit),
        !shopper && invitation(visit),
        brandCards(['Brands you will like', 'Merken waar je blij van wordt'], visit),
        productRow(
          ['New in', 'Nieuw'],
          shelf(visit, ({ flags }) => flags.topLeft?.type === 'NEWIN'),
          visit,
        ),
        advice(visit),
        brandOfTheWeek(visit),
        recentlyviewedproducts(),
        container({ margin: { bottom: 32 } }, codeForStores(visit)),
        furtherOn(visit),
      ),
    ]
  },
}
