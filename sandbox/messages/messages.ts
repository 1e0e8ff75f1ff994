import { inLanguageOf, type Words } from '../core/words'
import { json, redirect, type SandboxRequest } from '../core/answers'
import { html } from '../core/html'
import { seeded } from '../core/seeded'
import { customerOf } from '../users/customers'
import { articlesOf } from '../content/leafline'
import { picturePath } from '../pictures/pictures'
import { shoppers } from '../users/shoppers'
import { barePage } from '../website/frame'
import { sites, type Site } from '../regions/sites'

/** The app sends the reader, the device, and the messages that were opened or deleted since its last request. */
type Sent = {
  user?: string
  device: string
  country?: string
  marks: { id: string; as: 'clicked' | 'dismissed' }[]
}

type Message = {
  id: string
  title?: string
  hoursAgo: number
  url?: string
  openURLInWebView?: boolean
  extras?: { html?: string }
  isControl?: boolean
}

/** This page never loads: it redirects to itself until the browser gives up. */
export const endlessPage = ({ path }: SandboxRequest) => redirect(path)

const habits: [name: Words, why: Words][] = [
  [
    ['Keep the same hours', 'Houd vaste tijden aan'],
    [
      'Your body likes to know when the day ends, at weekends too.',
      'Ook in het weekend, daar went je lichaam aan.',
    ],
  ],
  [
    ['Dim the lights', 'Doe het licht lager'],
    ['An hour before bed is enough to feel it.', 'Een uur voor het slapengaan merk je het al.'],
  ],
  [
    ['Swap the last coffee', 'Laat de laatste koffie staan'],
    ['A cup of camomile is just as warm.', 'Een kop kamille is net zo warm.'],
  ],
]

/** This document has no address of its own, so its picture needs an absolute one. */
function sleepGuide(request: SandboxRequest, site: Site) {
  const say = inLanguageOf(site)
  const title = say(['Three habits for a good night', 'Drie gewoontes voor een goede nacht'])
  const { body } = barePage(
    { ...request, query: new URLSearchParams({ site: `${site.id}` }) },
    title,
    html`<img class="picture" src="${request.origin}${picturePath.banner('sleep', 1200, 480)}" alt="" />
      <h1>${title}</h1>
      ${habits.map(
        ([name, why]) =>
          html`<h2>${say(name)}</h2>
            <p>${say(why)}</p>`,
      )}`,
  )
  return { title, extras: { html: body } }
}

function everybodys(request: SandboxRequest, site: Site): Message[] {
  const say = inLanguageOf(site)
  const page = (path: string) => `${request.origin}/site/${path}?site=${site.id}`
  const [article] = articlesOf(site)
  return [
    ...(article
      ? [
          {
            id: 'article',
            title: article.title,
            hoursAgo: 4,
            url: page(article.link),
            openURLInWebView: true,
          },
        ]
      : []),
    {
      id: 'follow',
      title: say(['Recipes every Friday: follow us', 'Elke vrijdag een recept: volg ons']),
      hoursAgo: 30,
      url: page('follow/instagram'),
    },
    {
      id: 'brands',
      title: say(['All our brands, from A to Z', 'Al onze merken, van A tot Z']),
      hoursAgo: 50,
      // This is a campaign's address, which the attribution service reads.
      url: 'https://sandbox/brands?deep_link_value=shop%2Fbrands',
    },
    { id: 'sleep', hoursAgo: 75, ...sleepGuide(request, site) },
    {
      id: 'prize',
      title: say(['Win a year of herbal tea', 'Win een jaar lang kruidenthee']),
      hoursAgo: 130,
      url: page('prize-draw'),
      openURLInWebView: true,
    },
    {
      id: 'thanks',
      title: say(['Thank you for using our app', 'Fijn dat je onze app gebruikt']),
      hoursAgo: 400,
    },
    // This is no message, and the app must not show it.
    { id: 'control', hoursAgo: 12, isControl: true },
  ]
}

/** Returns messages that link into the app, for a shopper who has the order or card that they are about. */
function personal(user: string | undefined, site: Site): Message[] {
  const say = inLanguageOf(site)
  const shopper = shoppers.current.find(({ id }) => id === user)
  const customer = customerOf(shopper)
  if (!shopper || !customer) return []
  const { orderId, cards, points } = customer
  const name = shopper.firstName
  return [
    ...(orderId
      ? [
          {
            id: `order-${orderId}`,
            title: say([`${name}, your order is on its way`, `${name}, je bestelling is onderweg`]),
            hoursAgo: 1,
            url: `my-account/orders/${orderId}`,
          },
        ]
      : []),
    ...(cards.length
      ? [
          {
            id: `points-${shopper.id}`,
            title: say([`You have ${points} Orchard Club points`, `Je hebt ${points} Orchard Club-punten`]),
            hoursAgo: 22,
            url: 'my-account/orchard-club',
          },
        ]
      : []),
  ]
}

/** Marks are kept per reader and message. A guest is identified by the device. */
const marked = seeded(() => new Set<string>())
const start = seeded(() => Date.now())

/** The inbox of the customer-messaging service. */
export function messages(request: SandboxRequest) {
  const { user, device, country, marks } = JSON.parse(request.body) as Sent
  const site = sites.find(({ countryCode }) => countryCode === country) ?? request.site
  const keyOf = (as: 'clicked' | 'dismissed', id: string) => `${user ?? device} ${as} ${id}`
  for (const { id, as } of marks) marked.current.add(keyOf(as, id))
  const cards = [...personal(user, site), ...everybodys(request, site)]
    .filter(({ id }) => !marked.current.has(keyOf('dismissed', id)))
    .sort((a, b) => a.hoursAgo - b.hoursAgo)
    .map(({ hoursAgo, ...card }) => ({
      ...card,
      clicked: marked.current.has(keyOf('clicked', card.id)),
      created: Math.floor(start.current / 1000) - hoursAgo * 3600,
    }))
  return json({ cards })
}
