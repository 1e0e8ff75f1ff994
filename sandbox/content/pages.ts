/*
 * Builds the content of the start page, the basket, the listings and the offer page, in the
 * language of one site. Categories travel as trails, lists that run from a main category down to
 * the one meant. categoryCard turns a trail into a card, and the section builders wrap cards or
 * products with an id and a type. pageAt picks a page by its path and returns null for a path it
 * does not know, while promotionalPageOf is called on its own and recolours the same cards.
 */
import { brands } from '../assortment/brands'
import type { Product } from '../assortment/products'
import { mainCategories, pathOf, trailTo, type Category } from '../assortment/range'
import { canBeBought, goingWith, productsOf, topSellers } from '../assortment/selections'
import { inLanguageOf } from '../core/words'
import { mediaAddress, picturePath } from '../pictures/pictures'
import type { Shopper } from '../users/shoppers'
import type { Site } from '../regions/sites'
import { appExclusivesOf, heroBannersOf, promotionalBannerOf } from './campaigns'
import { articlesOf } from './leafline'

/** Each main category has one tint, which its subcategories share. */
const tints = ['#fddca6', '#d6ecb3', '#ffdbd6', '#bfd7ec', '#d1e3dd', '#e3f2cc', '#cfeaec', '#d4e4f2']

/**
 * The last category of the trail gives the name and the picture, the first one the tint. The tint
 * goes by position in mainCategories, and the objects themselves are compared, so a copy of a main
 * category would get no colour. In a trail of one category both ends are the same.
 */
function categoryCard(trail: Category[], site: Site) {
  const [main, category] = [trail[0], trail.at(-1)]
  const title = category ? inLanguageOf(site)(category.name) : ''
  const path = pathOf(trail)
  return {
    id: `card-${path}`,
    title,
    image: mediaAddress(picturePath.category(category?.slug ?? '')),
    backgroundColor: tints[mainCategories.findIndex((one) => one === main)],
    borderColor: null,
    textColor: '#00594c',
    link: `shop/${path}`,
    categorySlug: path,
    accessibilityDescription: title,
  }
}

const categoryCards = (page: string, trails: Category[][], site: Site) => ({
  __typename: 'CategoryCardsSection',
  id: `${page}-categories`,
  type: 'CATEGORYCARDS',
  items: trails.map((trail) => categoryCard(trail, site)),
})

/**
 * The id joins page and type, as in "home-TOPPRODUCTS", so two sections of one type on the same
 * page would share an id.
 */
const productsSection = (page: string, type: string, title: string, items: Product[]) => ({
  __typename: 'ProductsSection',
  id: `${page}-${type}`,
  type,
  title,
  items,
})

/**
 * Takes the first twelve brands in the order in which the brands object lists them.
 */
const brandCarouselOf = (site: Site) => ({
  title: inLanguageOf(site)(['Brands you will like', 'Merken waar je blij van wordt']),
  items: Object.entries(brands)
    .slice(0, 12)
    .map(([slug, { name }]) => ({
      id: `brand-${slug}`,
      image: mediaAddress(picturePath.brand(slug)),
      link: `shop/brands/${slug}`,
      accessibilityDescription: name,
    })),
})

/** Returns the products that are shown before the shopper has searched for anything. */
function favouritesOf(site: Site, shopper?: Shopper) {
  const say = inLanguageOf(site)
  return shopper
    ? {
        title: say([`Picked for you, ${shopper.firstName}`, `Voor jou uitgezocht, ${shopper.firstName}`]),
        products: goingWith(site, [], 'department', shopper.ochId),
      }
    : { title: say(['Everybody’s favourites', 'Ieders favorieten']), products: topSellers(site) }
}

/**
 * A main category has nothing above it, so its trail is the category alone.
 */
const mainTrails = mainCategories.map((category) => [category])

/** This page has every kind of section, and repeats its content in the fields of the older format. */
function home(site: Site, shopper?: Shopper) {
  // Pieces that occur both in the older fields and in the sections are built once here, so the two
  // cannot differ.
  const favourites = favouritesOf(site, shopper)
  const articleBanners = heroBannersOf(site)
  const topArticles = articlesOf(site)
  const appExclusives = appExclusivesOf(site)
  const imageCarousel = brandCarouselOf(site)
  const promotionalBanner = promotionalBannerOf(site)
  const cards = categoryCards('home', mainTrails, site)
  const topProducts = inLanguageOf(site)(['Flying off the shelves', 'Niet aan te slepen'])
  return {
    title: 'Fernhall',
    categoryCards: cards.items,
    articleBanners,
    promotionalBanner,
    topArticles,
    productTitle: favourites.title,
    products: favourites.products,
    appExclusives,
    imageCarousel,
    sections: [
      { __typename: 'HeroCarouselSection', id: 'home-hero', type: 'HEROCAROUSEL', items: articleBanners },
      { __typename: 'UspsSection', id: 'home-usps', type: 'USPS' },
      cards,
      { __typename: 'PromotionalBannerSection', type: 'PROMOTIONALBANNER', ...promotionalBanner },
      productsSection('home', 'PRODUCTRECOMMENDATIONS', favourites.title, favourites.products),
      { __typename: 'BrandsCarouselSection', id: 'home-brands', type: 'BRANDSCAROUSEL', ...imageCarousel },
      { __typename: 'AppExclusivesSection', id: 'home-exclusives', type: 'APPEXCLUSIVES', ...appExclusives },
      productsSection('home', 'TOPPRODUCTS', topProducts, topSellers(site, 'food-drink')),
      { __typename: 'LeaflineBannerSection', id: 'home-leafline', type: 'LEAFLINEBANNER' },
      { __typename: 'TopArticlesSection', id: 'home-articles', type: 'TOPARTICLES', items: topArticles },
      { __typename: 'RecentlyViewedSection', id: 'home-viewed', type: 'RECENTLYVIEWED' },
      { __typename: 'CQASection', id: 'home-advice', type: 'CQA' },
    ],
  }
}

/** Returns a category's children (or else its siblings), or the categories in which a brand or an offer is found. */
function trailsFor(slug: string, site: Site): Category[][] {
  const trail = trailTo(slug)
  if (trail) {
    // A category without children falls back to its parent: for a trail A, B in which B has none,
    // the result is the trails of A's children, B among them. A main category without children
    // leaves nothing above it, and the list is empty.
    const above = trail.at(-1)?.categories.length ? trail : trail.slice(0, -1)
    return (above.at(-1)?.categories ?? []).map((category) => [...above, category])
  }
  // No category has this slug, so it is looked up as the slug of a brand or a promotion among the
  // site's products.
  const found = productsOf(site).filter(
    ({ brand, promotions }) =>
      brand?.slug === slug || promotions.some((promotion) => promotion.slug === slug),
  )
  // Products may share a category, and the set keeps each path once, in the order found. The limit
  // of eight is applied before unknown paths are dropped, so fewer trails may come out.
  const paths = new Set(found.map(({ primaryCategory }) => primaryCategory.path))
  return [...paths]
    .slice(0, 8)
    .map(trailTo)
    .filter((one) => one !== undefined)
}

/**
 * "Home" and "Basket" must match the whole path, but a listing carries its slug behind the first
 * slash: "Browse:Listing/a/b" asks for "a/b". Without a slug it shows the main categories.
 */
export function pageAt(path: string, site: Site, shopper?: Shopper) {
  const [page, ...slug] = path.split('/')
  const favourites = favouritesOf(site, shopper)
  if (path === 'Home') return home(site, shopper)
  if (path === 'Basket') return { productTitle: favourites.title, products: favourites.products }
  if (page !== 'Browse:Listing') return null
  return {
    sections: [
      categoryCards(path, slug.length ? trailsFor(slug.join('/'), site) : mainTrails, site),
      productsSection(path, 'PRODUCTRECOMMENDATIONS', favourites.title, favourites.products),
    ],
  }
}

/** Builds the page for the offer of the week. */
export function promotionalPageOf(site: Site) {
  const say = inLanguageOf(site)
  const reducedBy = (offer: string) =>
    productsOf(site)
      .filter(canBeBought)
      .filter(({ promotions }) => promotions.some(({ slug }) => slug === offer))
  // The first product found is featured and the others become the deals, so it is not listed
  // twice. If no product qualifies, featured is undefined and deals is empty.
  const [featured, ...deals] = reducedBy('better-than-half-price')
  return {
    header: {
      title: say(['Better than half price', 'Meer dan de helft korting']),
      subtitle: say(['This week, while stocks last', 'Deze week, zolang de voorraad strekt']),
      backgroundColor: '#00594c',
      image: mediaAddress(picturePath.banner('garden', 800, 1000, '#00594c')),
      logo: null,
      headerBackgroundColor: '#00594c',
    },
    categoryCards: mainTrails.slice(0, 5).map((trail) => {
      // The id gets a prefix to differ from that of the plain card, and the fields after the
      // spread replace the card's own colours.
      const card = categoryCard(trail, site)
      return { ...card, id: `promotion-${card.id}`, backgroundColor: '#ffffff', borderColor: '#c8e59a' }
    }),
    featuredProduct: { title: say(['Deal of the week', 'Deal van de week']), product: featured },
    topDeals: { title: say(['More than half off', 'Meer dan de helft eraf']), products: deals.slice(0, 10) },
    products: {
      title: say(['New lower prices', 'Nieuwe lagere prijzen']),
      products: reducedBy('new-lower-prices').slice(0, 24),
    },
    finalCTA: {
      label: say(['See all lower prices', 'Alle lagere prijzen']),
      link: 'shop/offers/new-lower-prices',
      isEnabled: true,
    },
  }
}
