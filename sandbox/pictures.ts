import { articles, type Article } from './assortment/articles'
import { brands } from './assortment/brands'
import { kindOf } from './assortment/kinds'
import { sizeText } from './assortment/prices'
import { trailTo } from './assortment/range'
import { json, type Answer, type SandboxRequest } from './core/answers'
import { oneOfEach } from './core/oneOfEach'
import {
  flatLay,
  mark,
  meadow,
  portrait,
  stillLife,
  wordmark,
  type Content,
  type Ground,
  type Plant,
  type Ware,
} from './drawing/scenes'
import { cardMarks } from './drawing/cards'
import { flags } from './drawing/flags'
import { motifs } from './drawing/motifs'
import { flatPicture, picture, placed } from './drawing/shapes'
import { siteOf } from './sites'

export const productViews = ['front', 'back', 'texture'] as const
type ProductView = (typeof productViews)[number]

/** Where the pictures lie, below the sandbox's origin. */
export const picturePath = {
  product: (skuId: string, view: ProductView = 'front') => `/media/product/${skuId}-${view}.svg`,
  /** A square still life. */
  category: (slug: string) => `/media/category/${slug}.svg`,
  /** A still life of a category's goods or of a theme, in any format, on a colour of your own or on none. */
  banner: (theme: string, width: number, height: number, ground?: Ground) =>
    `/media/banner/${theme}${ground ? `-${ground.replace('#', '')}` : ''}-${width}x${height}.svg`,
  brand: (slug: string) => `/media/brand/${slug}.svg`,
  /** Round, for what a product is or does without. */
  mark: (slug: string) => `/media/mark/${slug}.svg`,
  /** A category's plant by itself, to be shown small. */
  symbol: (slug: string) => `/media/symbol/${slug}.svg`,
  /** Of a country, by its code. */
  flag: (countryCode: string) => `/media/flag/${countryCode}.svg`,
}

/** An address for an answer of the GraphQL API, which puts in where the app reached the sandbox. */
export const mediaAddress =
  (path: string) =>
  (_: unknown, { origin }: SandboxRequest) =>
    origin + path

/** Told by itself on a label. */
const strength = / ([\d.,]+ (?:mg|µg)|\d+%)$/

/** Labels are in English everywhere. */
const labelSite = siteOf({})

function wareOf({ brand, name: [name], kind, size, motif, colour }: Article): Ware {
  const [, dose] = strength.exec(name) ?? []
  return {
    pack: kindOf(kind).pack,
    wording: {
      brand: brands[brand].name,
      look: brands[brand].look,
      title: name.replace(strength, ''),
      detail: dose ?? sizeText(kind, size, labelSite),
      motif,
      colour,
    },
  }
}

const insideOf = ({ kind }: Article): Content => {
  const { use, pack } = kindOf(kind)
  if (kind === 'capsules') return 'capsules'
  if (pack === 'jar' || pack === 'fizzTube') return 'tablets'
  const inside = {
    supplement: 'powder',
    sport: 'powder',
    food: 'pieces',
    tea: 'liquid',
    drink: 'liquid',
    remedy: 'liquid',
    scent: 'liquid',
    care: 'cream',
    single: 'foam',
    wash: 'foam',
    home: 'foam',
  } as const
  return inside[use]
}

/** Drawn larger than they are needed: by their own size pictures suit the app's tiles. */
const PRODUCT_SCALE = 0.7
const BRAND_SCALE = 0.5

function product(name: string) {
  const [, skuId, view] = /^(\d+)-(\w+)$/.exec(name) ?? []
  const article = articles.find((one) => one.skuId === skuId)
  if (!article) return undefined
  const pieces = kindOf(article.kind).each ? article.size : 1
  const square = (content: string) => picture(600, 600, content, PRODUCT_SCALE)
  if (view === 'front') return square(portrait(wareOf(article), pieces))
  if (view === 'back') return square(portrait(wareOf(article), 1, article.barcode))
  return view === 'texture' ? square(flatLay(insideOf(article), article)) : undefined
}

/** Of the main categories. */
const grounds: Record<string, Ground> = {
  'vitamins-supplements': '#fddca6',
  'food-drink': '#d6ecb3',
  'natural-beauty': '#ffdbd6',
  'sports-nutrition': '#bfd7ec',
  'health-wellness': '#d1e3dd',
  'vegan-free-from': '#e3f2cc',
  'baby-child': '#cfeaec',
  'eco-home': '#d4e4f2',
}

/** What a category's goods stand on, unless another colour is asked for. */
export const groundOf = (category: string): Ground => grounds[trailTo(category)?.[0].slug ?? ''] ?? 'clear'

/** Besides the categories: their goods, themselves or wrapped, or just what grows in them. */
const themes: Record<string, { ground: Ground; categories: string[]; as?: 'parcel' | 'gift' | 'plants' }> = {
  garden: {
    ground: '#dcebd2',
    categories: ['herbal-remedies', 'essential-oils', 'herbal-tea'],
    as: 'plants',
  },
  orchard: { ground: '#fde8c4', categories: ['juices-kombucha', 'dried-fruit'], as: 'plants' },
  summer: { ground: '#ffe3a8', categories: ['sun-care', 'juices-kombucha'] },
  winter: { ground: '#d4dfec', categories: ['candles-sprays', 'immune-support', 'honey', 'herbal-tea'] },
  gifts: { ground: '#f6d5cf', categories: ['skin-care', 'aromatherapy'], as: 'gift' },
  delivery: { ground: '#d4e4f2', categories: ['food-drink', 'eco-home'], as: 'parcel' },
}

/** Names come from addresses, and "constructor" is in every table. */
const entry = <T>(table: Record<string, T>, name: string) =>
  Object.hasOwn(table, name) ? table[name] : undefined

/** Takes turns: the first of every kind, then the second of every kind, and so on. */
function mixedBy<T>(list: T[], key: (item: T) => unknown) {
  const turn = (item: T, i: number) => list.slice(0, i).filter((other) => key(other) === key(item)).length
  return list
    .map((item, i) => ({ item, turn: turn(item, i) }))
    .sort((a, b) => a.turn - b.turn)
    .map(({ item }) => item)
}

function scene(name: string, width: number, height: number, wanted?: Ground) {
  const theme = entry(themes, name) ?? { categories: [name], ground: groundOf(name) }
  const goods = oneOfEach(
    articles.filter((article) => article.trail.some(({ slug }) => theme.categories.includes(slug))),
    ({ productId }) => productId,
  ).sort((a, b) => b.sold - a.sold)
  if (!goods.length || width > 6 * height || height > 6 * width) return undefined
  const ground = wanted ?? theme.ground
  const { as } = theme
  if (as === 'plants') {
    const plants = oneOfEach(goods, ({ colour }) => colour)
    return picture(width, height, meadow(width, height, ground, plants))
  }
  const shown = mixedBy(goods, ({ kind, brand }) => (as ? brand : kindOf(kind).pack))
  const wares = shown.map((article) => ({ ...wareOf(article), ...(as && { pack: as }) }))
  return picture(
    width,
    height,
    stillLife(
      width,
      height,
      ground,
      ground === 'clear' ? theme.ground : ground,
      wares,
      oneOfEach(shown, ({ motif }) => motif),
    ),
  )
}

function banner(name: string) {
  const [, theme = '', colour, width, height] =
    /^([a-z0-9-]+?)(?:-(clear|[0-9a-f]{6}))?-([1-9]\d{0,3})x([1-9]\d{0,3})$/i.exec(name) ?? []
  const ground = colour && colour !== 'clear' ? (`#${colour}` as const) : undefined
  return scene(theme, Number(width), Number(height), colour === 'clear' ? 'clear' : ground)
}

function brand(slug: string) {
  const article = articles.find((one) => one.brand === slug)
  return article && picture(500, 400, wordmark(wareOf(article).wording), BRAND_SCALE)
}

const marks: Record<string, Plant & { without?: boolean }> = {
  organic: { motif: 'leaves', colour: '#5f9a4f' },
  vegan: { motif: 'heart', colour: '#6fa85f' },
  gluten: { motif: 'ear', colour: '#d8b36a', without: true },
  sugar: { motif: 'crystal', colour: '#b9c7d2', without: true },
  'palm-oil': { motif: 'drop', colour: '#e0943a', without: true },
  parabens: { motif: 'cells', colour: '#a88fc0', without: true },
  silicones: { motif: 'drops', colour: '#8fb8cc', without: true },
  microplastics: { motif: 'waves', colour: '#5fa8c4', without: true },
}

/** Where the best seller's plant does not stand for the whole. */
const symbols: Record<string, Plant> = {
  'vitamins-supplements': { motif: 'citrus', colour: '#f0a93c' },
  'food-drink': { motif: 'apple', colour: '#c93f33' },
  'natural-beauty': { motif: 'rose', colour: '#d9647c' },
  'sports-nutrition': { motif: 'bolt', colour: '#3f8fd0' },
  'health-wellness': { motif: 'heart', colour: '#e0606a' },
  'vegan-free-from': { motif: 'leaves', colour: '#5f9a4f' },
  'baby-child': { motif: 'sun', colour: '#f2b63c' },
  'eco-home': { motif: 'drops', colour: '#5fa8c4' },
}

function symbol(slug: string) {
  const [first] = articles
    .filter(({ trail }) => trail.some((category) => category.slug === slug))
    .sort((a, b) => b.sold - a.sold)
  const shown = entry(symbols, slug) ?? first
  return shown && flatPicture(100, 100, placed(motifs[shown.motif](shown.colour), { x: 50, y: 50 }))
}

const drawings: Record<string, (name: string) => string | undefined> = {
  product,
  category: (slug) => scene(slug, 600, 600),
  banner,
  brand,
  symbol,
  flag: (countryCode) => entry(flags, countryCode),
  cards: (brand) => entry(cardMarks, brand),
  mark: (slug) => {
    const shown = entry(marks, slug)
    return shown && picture(200, 200, mark(shown, shown.without))
  },
}

export function pictures({ path }: SandboxRequest): Answer {
  const [, kind = '', name = ''] = /^\/media\/([\w-]+)\/([\w-]+)\.svg$/.exec(path) ?? []
  const drawn = entry(drawings, kind)?.(name)
  if (!drawn) return json({ error: 'There is no such picture.' }, 404)
  return {
    status: 200,
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
    body: drawn,
  }
}
