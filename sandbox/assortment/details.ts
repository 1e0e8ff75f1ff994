/*
 * Builds what a product's page shows beyond its tile, from descriptions and information sections
 * to promises, deposit and sales messages. `detailsOf` drives it: the use of the article's kind
 * selects a set of texts, the substance and brand fill them in, and small helpers add the parts
 * with rules of their own. Texts stay pairs of English and Dutch until the site picks one. Parts
 * that vary between products are drawn by `chance` with a key made from an id, and parts that do
 * not apply are mostly null.
 */
import { chance, chosen } from '../core/chance'
import { pasted, wordTable } from '../content/pasted'
import { escaped } from '../content/prose/chapters'
import { mediaAddress, picturePath } from '../pictures/pictures'
import type { Site } from '../regions/sites'
import type { Article } from './articles'
import { brands } from './brands'
import { kindOf } from './kinds'
import { nutritionOf } from './nutrition'
import { money } from './prices'
import { stockNotes } from './stock'
import { texts } from './texts'
import { capitalised, inLanguageOf, type Words } from '../core/words'

/**
 * Expects plain text, since each paragraph passes through `escaped`. Strings with tags of their
 * own, such as the allergens below, have to be added outside it.
 */
const html = (...paragraphs: string[]) => paragraphs.map((text) => `<p>${escaped(text)}</p>`).join('')

/** A tenth of the descriptions end with the brand's logo, which leads to its products, and a tenth with a large picture. */
function pictureBelow({ brand, productId, trail }: Article) {
  // One draw serves both checks: 0.05 gives the logo, 0.15 fails the first check and gives the
  // large picture, and 0.2 or more gives neither. The key is the product's id, so all sizes and
  // flavours of a line agree.
  const picture = chance(`picture ${productId}`)
  if (picture < 0.1)
    return `<p><a href="shop/brands/${brand}"><img src="${picturePath.brand(brand)}" width="120" alt="${escaped(brands[brand].name)}"></a></p>`
  if (picture < 0.2)
    return `<p><img src="${picturePath.banner(trail.at(-1)?.slug ?? '', 1200, 800)}" alt=""></p>`
  return ''
}

const eaten = ['food', 'drink', 'tea', 'sport', 'supplement', 'remedy']
/**
 * These must equal the English names of the substances exactly. An animal substance that is
 * missing here, or renamed elsewhere, could be promised as vegan.
 */
const fromAnimals = ['honey', 'manuka blossom', 'propolis', 'whey', 'hydrolysed collagen', 'fish oil']

/** Maps the slug of a promise's picture to its caption. */
const promises: Record<string, Words> = {
  vegan: ['Vegan', 'Vegan'],
  gluten: ['Gluten free', 'Glutenvrij'],
  sugar: ['No added sugar', 'Zonder toegevoegde suiker'],
  'palm-oil': ['Without palm oil', 'Zonder palmolie'],
  parabens: ['Without parabens', 'Zonder parabenen'],
  silicones: ['Without silicones', 'Zonder siliconen'],
  microplastics: ['Without microplastics', 'Zonder microplastics'],
}

/**
 * Each promise has its own draw, and the key holds the article's id, so two sizes of one product
 * can differ. A food made of honey starts with gluten, sugar and palm oil, without vegan; each
 * then stays with a chance of 0.55. Substances with the ear motif lose the gluten promise before
 * the draw.
 */
function freeFromOf({ kind, substance, skuId }: Article, site: Site) {
  const possible = eaten.includes(kindOf(kind).use)
    ? ['gluten', 'sugar', 'palm-oil']
    : ['parabens', 'silicones', 'microplastics', 'palm-oil']
  return [...(fromAnimals.includes(substance.name[0]) ? [] : ['vegan']), ...possible]
    .filter((slug) => !(slug === 'gluten' && substance.motif === 'ear'))
    .filter((slug) => chance(`${skuId} without ${slug}`) < 0.55)
    .map((slug) => ({
      slug,
      image: mediaAddress(picturePath.mark(slug)),
      text: inLanguageOf(site)(promises[slug] ?? ['', '']),
    }))
}

/**
 * Some cells contain tags, so they go to `wordTable` as they are, not through `html`.
 */
const doses: [who: Words, dose: Words][] = [
  [
    ['Adults and children over 12 years', 'Volwassenen en kinderen vanaf 12 jaar'],
    ['1 portion, up to 3 times a day', '1 portie, tot 3 keer per dag'],
  ],
  [
    ['Children of 6 to 12 years', 'Kinderen van 6 tot 12 jaar'],
    ['1 portion a day, with a glass of water', '1 portie per dag, met een glas water'],
  ],
  [
    ['Younger children', 'Jongere kinderen'],
    [
      '<font color="red">Do not give</font> without advice',
      '<font color="red">Niet geven</font> zonder advies',
    ],
  ],
]

/** Only cans in the Netherlands carry a deposit. */
function depositOf({ kind, size }: Article, site: Site) {
  if (site.countryCode !== 'NL' || kind !== 'can') return null
  // The size counts the cans: 6 cans give a total of 0.15 × 6 = 0.90. The material needs no
  // translation, as just the Netherlands gets this far.
  return { material: 'blikje', unitPrice: money(0.15, site), totalPrice: money(0.15 * size, site) }
}

/** "${VALUE}" is the placeholder for the number. */
const bubbles: { type: string; text: Words; value: (article: Article) => number }[] = [
  {
    type: 'popular',
    text: ['Popular! ${VALUE} bought this week', 'Populair! ${VALUE} keer gekocht deze week'],
    value: ({ sold }) => sold,
  },
  {
    type: 'going-quickly',
    text: [
      'Going quickly! ${VALUE} sold in the last two days',
      'Gaat snel! ${VALUE} verkocht in de laatste twee dagen',
    ],
    // Rounds up, so 150 sold in the week gives 38.
    value: ({ sold }) => Math.ceil(sold / 4),
  },
  {
    type: 'last-purchased',
    text: [
      'Just sold! ${VALUE} minutes ago, to another customer',
      'Net verkocht! ${VALUE} minuten geleden, aan een andere klant',
    ],
    // More sales give fewer minutes: 200 sold gives 50. Zero sales would give Infinity, but the
    // bubbles are built from 60 sold upwards, so the highest value is 167.
    value: ({ sold }) => Math.ceil(10_000 / sold),
  },
]

/** The app says above these that they apply from the second order onwards. */
const subscriptionBenefits: Words[] = [
  ['10% off', '10% korting'],
  ['Free standard delivery', 'Gratis standaardbezorging'],
  ['Skip or stop whenever you like', 'Sla over of stop wanneer je wilt'],
]

const messages: [Words, ...Words[]] = [
  [
    'New packaging, same recipe: you may receive either.',
    'Nieuwe verpakking, zelfde recept: je kunt beide ontvangen.',
  ],
  [
    'Sent in a letterbox parcel, so you need not be at home.',
    'Past door de brievenbus: je hoeft er niet voor thuis te blijven.',
  ],
]

const plantPointsText: Words = [
  'Every different plant that you eat in a week is a point: fruit, vegetables, nuts, seeds, grains, herbs and spices. Thirty is a good number to aim for.',
  'Elke plant die je in een week eet is een punt: fruit, groente, noten, zaden, granen, kruiden en specerijen. Dertig is een mooi doel.',
]

const campaign = (site: Site) => {
  const say = inLanguageOf(site)
  return {
    enabled: true,
    title: say(['Thirty plants a week', 'Dertig planten per week']),
    subtitle: say([
      'More colour on your plate, more choice for your gut',
      'Meer kleur op je bord, meer keuze voor je darmen',
    ]),
    backgroundColor: '#d6ecb3',
    image: mediaAddress(picturePath.banner('superfoods', 800, 400)),
    button: { text: say(['Discover plant points', 'Ontdek plantpunten']), link: 'info/plant-points' },
  }
}

/** Returns the details that a product's page shows in addition to its tile. */
export function detailsOf(article: Article, site: Site) {
  const { skuId, productId, kind, brand, substance, trail, sold, isSeparate, isFirstSize } = article
  const say = inLanguageOf(site)
  const { use } = kindOf(kind)
  const text = texts[use]
  const main = say(substance.name)
  // A substance may lack a sentence for this way of use; the general one for the use then takes
  // its place.
  const effect = (eaten.includes(use) ? substance.eaten : substance.applied) ?? text.effect
  const note = article.stock && stockNotes[article.stock]
  // Drinks are left out, although they count as eaten above, so they get neither plant points nor
  // the campaign.
  const isPlantFood = use === 'food' || use === 'tea'
  // The id joins article and type, so a type may occur just once per article.
  const information = (type: string, name: Words, description: string) => ({
    id: `${skuId}-${type}`,
    type,
    name: say(name),
    description,
  })
  // Nothing is put between the two texts, so `otherIngredients` has to bring its own leading space
  // or comma.
  const ingredients = html(`${capitalised(main)}${say(text.otherIngredients)}.`)
  const allergens = say(['Contains <font color="red">milk</font>.', 'Bevat <font color="red">melk</font>.'])
  // The picture is appended after `html` because it is markup already. Plant points run from 1 to
  // 4: a chance of 0.6 gives 1 + 2 = 3. With fewer than 60 sold there is no social message, from
  // 60 to 149 there are bubbles alone, and from 150 the purchases join them.
  return {
    strapline: say(text.strapline),
    description: pasted(
      html(
        ...(note ? [say(note)] : []),
        `${capitalised(main)} ${say(effect)}.`,
        say(text.about),
        say(brands[brand].about),
      ) + pictureBelow(article),
      productId,
    ),
    message: chance(`message ${productId}`) < 0.06 ? say(chosen(messages, productId)) : null,
    isSubscribable: ['supplement', 'sport', 'tea', 'home'].includes(use) && !(isSeparate && isFirstSize),
    benefits: subscriptionBenefits.map(say),
    howToUse: {
      title: say(['How to use', 'Gebruik']),
      image: mediaAddress(picturePath.product(skuId, 'texture')),
      text: html(say(text.howToUse)),
    },
    goodToKnow:
      chance(`good to know ${productId}`) < 0.2
        ? null
        : {
            title: say(['Good to know', 'Goed om te weten']),
            image: mediaAddress(picturePath.banner(trail.at(-1)?.slug ?? '', 1200, 675)),
            text: html(say(text.goodToKnow)),
          },
    information: [
      information(
        'ingredients',
        ['Ingredients', 'Ingrediënten'],
        substance.name[0] === 'whey' ? `${ingredients}<p>${allergens}</p>` : ingredients,
      ),
      ...(use === 'remedy'
        ? [
            information(
              'dosage',
              ['Dosage', 'Dosering'],
              wordTable(doses.map((row) => row.map((words) => say(words)))),
            ),
          ]
        : []),
      information('storage', ['Storage', 'Bewaren'], html(say(text.keep))),
    ],
    nutritionalInformation: nutritionOf(article, site),
    freeFrom: freeFromOf(article, site),
    plantPoints: isPlantFood
      ? { value: 1 + Math.floor(4 * chance(`plants ${productId}`)), description: html(say(plantPointsText)) }
      : null,
    deposit: depositOf(article, site),
    campaignBanner: isPlantFood ? campaign(site) : null,
    socialMessaging:
      sold < 60
        ? null
        : {
            bubbles: bubbles.map((bubble) => ({
              type: bubble.type,
              text: say(bubble.text),
              value: `${bubble.value(article)}`,
            })),
            purchases:
              sold < 150
                ? null
                : { text: say([`${sold} bought this week`, `${sold} keer gekocht deze week`]) },
          },
  }
}
