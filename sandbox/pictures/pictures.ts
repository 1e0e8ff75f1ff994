import { articles, type Article } from '../assortment/articles'
import { brands } from '../assortment/brands'
import { kindOf } from '../assortment/kinds'
import { sizeText } from '../assortment/prices'
import { trailTo } from '../assortment/range'
import { json, type Answer, type SandboxRequest } from '../core/answers'
import { oneOfEach } from '../core/oneOfEach'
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
} from './scenes'
import { cardMarks } from './cards'
import { flags } from './flags'
import { motifs } from './motifs'
import { flatPicture, picture, placed } from './shapes'
import { siteOf } from '../regions/sites'

export const productViews = ['front', 'back', 'texture'] as const
type ProductView = (typeof productViews)[number]

/** Builds the paths of pictures, relative to the sandbox's origin. */
export const picturePath = {
  product: (skuId: string, view: ProductView = 'front') => `/media/product/${skuId}-${view}.svg`,
  /** A square still life. */
  category: (slug: string) => `/media/category/${slug}.svg`,
  /** A still life of a category's goods or of a theme, in any format, on a given colour or a transparent ground. */
  banner: (theme: string, width: number, height: number, ground?: Ground) =>
    `/media/banner/${theme}${ground ? `-${ground.replace('#', '')}` : ''}-${width}x${height}.svg`,
  brand: (slug: string) => `/media/brand/${slug}.svg`,
  /** A round badge for what a product is or is free from. */
  mark: (slug: string) => `/media/mark/${slug}.svg`,
  /** A category's plant by itself, to be shown small. */
  symbol: (slug: string) => `/media/symbol/${slug}.svg`,
  /** A country's flag. */
  flag: (countryCode: string) => `/media/flag/${countryCode}.svg`,
}

/** Returns a GraphQL resolver that puts the request's origin before a picture's path. */
export const mediaAddress =
  (path: string) =>
  (_: unknown, { origin }: SandboxRequest) =>
    origin + path

/** A label shows the strength on a line of its own. */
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

/** Pictures are drawn large and scaled down, so that their natural size suits the app's tiles. */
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

/** Each main category has its own background colour. */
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

/** Returns the default background colour of a category's pictures. */
export const groundOf = (category: string): Ground => grounds[trailTo(category)?.[0].slug ?? ''] ?? 'clear'

/** A theme shows the goods of several categories: as they are, wrapped, or only their plants. */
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

/** Looks at own keys only, because names come from addresses and every object has a "constructor". */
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

/** These categories have their own symbol, as their best seller's plant would not represent them. */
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
  const [, kind = '', name = ''] = /\/media\/([\w-]+)\/([\w-]+)\.svg$/.exec(path) ?? []
  const drawn = entry(drawings, kind)?.(name)
  if (!drawn) return json({ error: 'There is no such picture.' }, 404)
  return {
    status: 200,
    headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
    body: drawn,
  }
}
