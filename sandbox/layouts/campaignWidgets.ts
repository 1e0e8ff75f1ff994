/*
 * Builds the nodes for banners, promotions, recommendations, loyalty, web pages and the choice of
 * region. A plain widget takes its content as properties, checked by the type argument alone, as
 * nothing is checked at run time. Where a widget looks its content up by name, showing puts that
 * content in the node's data instead. layoutOf later moves such data into the page's shared list
 * and leaves a reference on the widget, so a data key must match the name that the widget looks
 * for.
 */
import type { ProductTile } from './products'
import { holder, widget, type Colours, type Node } from './nodes'
import type { Accessibility, Linked, Picture, Size } from './widgets'

/** Attaches data to a widget, under the name that the widget looks for. */
const showing = (node: Node, name: string, data: unknown): Node => ({ ...node, data: { [name]: data } })

// Banners

export const animatedbanner = widget<{
  title?: string
  subtitle?: string
  background: Colours
  /** This image is hidden behind the other until the banner comes into view. */
  imageTop: { url: string }
  imageBottom: { url: string }
}>('animatedbanner')

export const campaignbanner = widget<{
  backgroundColor?: string
  title?: { text: string; color?: string; size?: Size; numberOfLines?: number }
  subtitle?: { text: string; color?: string }
  /**
   * The aspect is the width divided by the height: a picture of 594 by 600 gives 0.99. The height
   * is set apart from it, so the two have to be chosen together.
   */
  image: Picture & { dimensions?: { aspect: number }; height?: number }
  button?: { text: string; link: string }
}>('campaignbanner')

export const productbanner = widget<{
  image: Picture & { position?: 'left' | 'right'; isLottie?: boolean }
  title?: string
  subtitle?: string
  cta?: { text: string; link: string }
  color?: string
  backgroundColor?: string
}>('productbanner')

export const globalalert = widget<{ type: 'error' | 'warning' | 'success' | 'info'; text: string }>(
  'globalalert',
)
export const globalbanner = widget<{ title: string; subtitle?: string } & Linked & Accessibility>(
  'globalbanner',
)

// Codes

export const globalbannerhero = widget<{
  title?: string
  title2?: string
  title3?: string
  subtitle?: string
  countDownEndDate?: { endDateTime: string }
  promotionalCode: { label?: string; code: string }
  terms: { label: string; link: string }
  inStoreLink?: { label: string; link: string }
}>('globalbannerhero')

export const instorepromotion = widget<{
  title: string
  discountCode: string
  share: { message: string }
  /** HTML */
  content: string
  button: { text: string }
}>('instorepromotion')

export const onlinepromotion = widget<{ discountText: string; discountCode: string; subtitle?: string }>(
  'onlinepromotion',
)

// Products and articles

export const productrecommendations = (title: string, tiles: ProductTile[]) =>
  showing(widget('productrecommendations')({ title }), 'products_tiles_2_0_0', { tiles })
/**
 * Takes neither properties nor data, so a page decides no more than where it stands.
 */
export const recentlyviewedproducts = holder('recentlyviewedproducts')

/**
 * The image is a bare address here, unlike the banners, which wrap theirs in an object with a url.
 */
type ArticleCard = { id: string; title: string; link: string; description: string; image: string }
/**
 * The articles are wrapped in a list with a single group, because the data has room for several
 * groups. The title stays a property, outside the data.
 */
export const articlerecommendations = (title: string, articles: ArticleCard[]) =>
  showing(widget('articlerecommendations')({ title }), 'user_journey_affinity_articles_1_0_1', {
    affinity_articles: [{ articles }],
  })

/** An article of the help centre. */
export const article = (content: { title: string; body: string }) =>
  showing(holder('article')(), 'article_1_0_0', content)
/**
 * This node is written out by hand because it needs two data entries. showing replaces the whole
 * data object, so calling it twice would keep the second entry and lose the first. layoutOf gives
 * both entries a reference of their own.
 */
export const articles = (name: string, content: { id: string; title: string }[]): Node => ({
  name: 'articles',
  data: { category_1_0_0: { name }, articles_1_0_0: content },
})

// The loyalty programme

type LoyaltySummary = {
  primaryCard?: string
  points: number
  availableVoucherCount: number
  availableVoucherAmount: number
  nextVoucherIncrementAmount: number
}
/**
 * The title and button stay on the widget as properties, while the shopper's figures travel as
 * data. A shopper without a primary card can leave that field out, but the counts and amounts must
 * be given, if need be as zero.
 */
export const rewardssummary = (
  properties: { title: string; button: { text: string; link: string } },
  summary: LoyaltySummary,
) => showing(widget('rewardssummary')(properties), 'customer_loyalty_summary_1_0_0', summary)
/** Signs the signed-in shopper up for the club. The label is HTML. */
export const rewardsregistration = (
  properties: { button: { text: string }; checkbox: { label: string } },
  ochId?: string,
) => showing(widget('rewardsregistration')(properties), 'customer_session_1_0_0', { ochId })

// Web pages, by their full addresses

export const webview = widget<{ uri: string }>('webview')
/**
 * Unlike webview, this one must also be given a screen name. The account pages pass their English
 * name, whatever the shopper's language.
 */
export const webviewauth = widget<{ uri: string; screenName: string }>('webviewauth')
export const webpayment = widget<{ uri: string }>('webpayment')

// The choice of country and language

type RegionProperties = {
  title: { text: string; size?: Size; align?: 'left' | 'center' | 'right' }
  icons: { image: { type: string; url: string } }[]
  button: Linked & {
    text: string
    /** The button's text until another region is chosen, where a modal asks for confirmation. */
    disabledText?: string
    type?: 'primary' | 'secondary'
    action?: { type: 'toggleModal'; params: { id: string } }
    accessibility: { label: string; hint: string }
  }
  modal?: {
    modalId: string
    modalTitle: string
    modalContent: string
    modalCTAText: string
    textLink: string
  }
}
/**
 * The type argument is repeated because showing takes any node and would not check the properties.
 * The locations are of unknown type, so a wrong shape in them passes the compiler unnoticed.
 */
export const regionlanguages = (properties: RegionProperties, locations: unknown[]) =>
  showing(widget<RegionProperties>('regionlanguages')(properties), 'locations_2_0_0', locations)
