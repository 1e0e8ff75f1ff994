import { brands, type BrandSlug } from '../assortment/brands'
import type { Product } from '../assortment/products'
import { mainCategories, pathOf, trailTo, type Category } from '../assortment/range'
import { canBeBought, productsOf } from '../assortment/selections'
import { clockOf } from '../core/days'
import type { Words } from '../core/words'
import { oneOfEach } from '../core/oneOfEach'
import { articlesOf } from '../content/leafline'
import { groundOf, picturePath } from '../pictures/pictures'
import type { Site } from '../regions/sites'
import {
  articlerecommendations,
  campaignbanner,
  productbanner,
  productrecommendations,
} from './campaignWidgets'
import type { Node } from './nodes'
import { tileOf } from './products'
import type { Story } from './seasons'
import type { Visit } from './visit'
import {
  buttonauth,
  container,
  header,
  headerclose,
  headersearch,
  horizontalscrollcards,
  logo,
  navheader,
  row,
  type HeadIcon,
  type MenuCategory,
  type Slide,
} from './widgets'

/** Counts the weeks, starting on Mondays, for content that rotates. */
const weekOf = (site: Site) => Math.floor((clockOf(site).getTime() / 86_400_000 - 4) / 7)

/** Takes `count` items from a list, starting with a different one each week. */
function takingTurns<T>(list: T[], count: number, site: Site) {
  const first = weekOf(site) % list.length
  return [...list.slice(first), ...list.slice(0, first)].slice(0, count)
}

/** A row of products, if there are enough for one. */
export const productRow = (name: Words, products: Product[], visit: Visit) =>
  products.length > 2 &&
  productrecommendations(
    visit.say(name),
    products.map((product) => tileOf(product, visit)),
  )

/** Returns the best-selling products that match, one per product line. */
export const shelf = ({ site }: Visit, fits: (product: Product) => boolean) =>
  oneOfEach(
    productsOf(site).filter((product) => canBeBought(product) && product.images.length && fits(product)),
    ({ product }) => product.id,
  ).slice(0, 12)

export const linkTo = (category: string) => `shop/${pathOf(trailTo(category) ?? [])}`

/** A card of a carousel. */
export const slideOf = (story: Story, { say, at }: Visit): Slide & { id: string } => ({
  id: story.theme ?? story.category,
  title: say(story.title),
  text: say(story.text),
  // The image is wide and low to suit the widest window. A phone shows its middle.
  image: { url: at(picturePath.banner(story.theme ?? story.category, 1170, 220)) },
  button: { text: say(story.button ?? ['Shop now', 'Bekijk nu']) },
  link: story.link ?? linkTo(story.category),
  accessibility: { label: say(story.title), hint: say(['Opens this page', 'Opent deze pagina']) },
})

/** Maps the main categories to icons that the app has. */
const icons: Record<string, string> = {
  'vitamins-supplements': 'Vitamins',
  'food-drink': 'Food',
  'natural-beauty': 'Beauty',
  'sports-nutrition': 'Sport',
  'health-wellness': 'Heart',
  'vegan-free-from': 'Vegan',
  'baby-child': 'Bath',
  'eco-home': 'HouseHold',
}

export const quickCategories = ({ say }: Visit) =>
  horizontalscrollcards({
    type: 'CategoryIconCards',
    items: mainCategories.map(({ slug, name }) => ({
      id: slug,
      icon: { type: icons[slug] },
      text: say(name),
      link: `shop/${slug}`,
    })),
  })

const nameOf = (category: string, { say }: Visit) => say(trailTo(category)?.at(-1)?.name ?? ['', ''])

export const categoryCards = (name: Words | undefined, categories: string[], visit: Visit) =>
  horizontalscrollcards({
    type: 'ImageCards',
    title: name && visit.say(name),
    items: categories.map((category) => ({
      id: category,
      image: { url: visit.at(picturePath.category(category)) },
      title: nameOf(category, visit),
      link: linkTo(category),
    })),
  })

export const brandCards = (name: Words, { site, say, at }: Visit) =>
  horizontalscrollcards({
    type: 'BrandCards',
    title: say(name),
    items: takingTurns(Object.entries(brands), 12, site).map(([slug, brand]) => ({
      id: slug,
      image: { url: at(picturePath.brand(slug)), accessibility: { label: brand.name } },
      link: `shop/brands/${slug}`,
    })),
  })

/** Lists the categories that are not promoted in the current season. */
const outOfSeason = (site: Site) =>
  [9, 10, 11, 0, 1, 2].includes(clockOf(site).getUTCMonth())
    ? ['sun-care', 'hydration']
    : ['vitamin-d', 'moisturisers']

export const advice = (visit: Visit) =>
  articlerecommendations(
    visit.say(['Good to know', 'Goed om te weten']),
    takingTurns(
      articlesOf(visit.site).filter(({ category }) => !outOfSeason(visit.site).includes(category)),
      4,
      visit.site,
    ).map(({ id, title, preview, link, category }) => ({
      id,
      title,
      description: preview,
      link,
      image: visit.at(picturePath.banner(category, 960, 540)),
    })),
  )

export const backIcon = ({ say }: Visit): HeadIcon => ({
  type: 'ChevronLeft',
  action: 'goBack',
  accessibility: {
    label: say(['Back', 'Terug']),
    hint: say(['Goes back to the page before', 'Gaat terug naar de vorige pagina']),
  },
})

/** Adds a top margin, because a header starts right below the status bar, or at the window's edge without one. */
const withRoomAbove = (head: Node) => container({ margin: { top: 8, right: 0, left: 0 } }, head)

/** A header with a back button, for a page that other pages lead to. */
export const backHead = (name: string, visit: Visit) =>
  withRoomAbove(navheader({ text: name, left: backIcon(visit) }))

/** A header with the logo, for a top-level page. */
export const logoHead = () =>
  withRoomAbove(header({ withSafeAreaInsets: true }, logo({ type: 'full', display: 'dynamic' })))

/** A header with a close button, for a page that covers others. */
export const closeHead = (name: string) =>
  withRoomAbove(headerclose({ title: name, withSafeAreaInsets: true }))

export const storesIcon = ({ say }: Visit): HeadIcon => ({
  type: 'MapPin',
  link: 'stores',
  accessibility: {
    label: say(['Find a store', 'Winkel zoeken']),
    hint: say(['Opens the map of our stores', 'Opent de kaart met onze winkels']),
  },
})

export const searchText = ({ say }: Visit) => say(['Search Fernhall...', 'Zoek bij Fernhall...'])

/** The brand's leaf icon takes the place of the back button. */
export const homeIcon = ({ say }: Visit): HeadIcon => ({
  type: 'Vegan',
  color: { light: '#93c90e', dark: '#93c90e' },
  link: 'home',
  accessibility: {
    label: 'Fernhall',
    hint: say(['Opens the first page', 'Opent de beginpagina']),
  },
})

export const searchHead = (visit: Visit, left = homeIcon(visit)) =>
  headersearch(searchText(visit), { left, right: storesIcon(visit) })

export const signInButtons = ({ say }: Visit) =>
  row(
    buttonauth({ text: say(['Sign in', 'Inloggen']), action: 'login' }),
    buttonauth({
      text: say(['Register', 'Registreren']),
      type: 'secondary',
      variant: 'outlined',
      action: 'register',
    }),
  )

/** A banner spans the full width of the page. */
const banner = (node: Node) => container({ margin: { right: 0, bottom: 32, left: 0 } }, node)

export const campaign = (story: Story, { say, at }: Visit) =>
  banner(
    campaignbanner({
      backgroundColor: groundOf(story.category),
      title: { text: say(story.title), size: 'h3' },
      subtitle: { text: say(story.text) },
      image: {
        // The image is upright, so that it is just as large on a tablet.
        url: at(picturePath.banner(story.category, 594, 600, 'clear')),
        dimensions: { aspect: 594 / 600 },
        height: 360,
      },
      button: { text: say(['Discover', 'Ontdek']), link: story.link ?? linkTo(story.category) },
    }),
  )

/** These brands have enough products to choose from. */
const largerBrands: BrandSlug[] = [
  'larkmere',
  'mossgate',
  'hazelmarch',
  'isolde-fen',
  'saltmarsh-apothecary',
  'nimbleleaf',
  'clearbeck',
  'hushwood',
  'pipwood',
]

export function brandOfTheWeek({ site, say, at }: Visit) {
  const [slug = 'larkmere'] = takingTurns(largerBrands, 1, site)
  const { name, about, look } = brands[slug]
  const [product] = productsOf(site).filter(({ brand }) => brand?.slug === slug)
  return banner(
    productbanner({
      image: {
        url: at(picturePath.product(product?.id ?? '')),
        position: 'right',
        accessibility: { label: name },
      },
      title: say([`Brand of the week: ${name}`, `Merk van de week: ${name}`]),
      subtitle: say(about),
      cta: { text: say(['Have a look', 'Bekijk het merk']), link: `shop/brands/${slug}` },
      backgroundColor: look.main,
    }),
  )
}

/** Builds a category's menu with all its subcategories, led by a link to the whole category. */
export function menuOf(category: Category, visit: Visit, above: Category[] = []): MenuCategory {
  const { say, at } = visit
  const trail = [...above, category]
  const whole = {
    name: say(category.name),
    link: `shop/${pathOf(trail)}`,
    image: { url: at(picturePath.symbol(category.slug)) },
  }
  if (!category.categories.length) return whole
  const everything = say([`Everything in ${category.name[0]}`, `Alles in ${category.name[1]}`])
  return {
    ...whole,
    categories: [
      { ...whole, name: everything },
      ...category.categories.map((part) => menuOf(part, visit, trail)),
    ],
  }
}
