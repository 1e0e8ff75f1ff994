/*
 * Lays out samples of the widgets on one long page, so that they can be looked at together. Each
 * helper returns a titled group as an array, which the page spreads into a single scroll view.
 * Samples use fixed English texts where a widget takes a plain string, and pairs of English and
 * Dutch where a block translates them itself. Blocks that need a site, a shopper or picture
 * addresses receive the visit. Modal windows stand apart from the scroll view and are opened by
 * buttons through their ids.
 */
import { mainCategories } from '../../assortment/range'
import { topSellers } from '../../assortment/selections'
import { picturePath } from '../../pictures/pictures'
import { siteLocations } from '../../regions/sites'
import * as blocks from '../blocks'
import * as campaigns from '../campaignWidgets'
import type { Content } from '../nodes'
import type { Page } from '../types'
import { seasonOf } from '../seasons'
import type { Visit } from '../visit'
import * as widgets from '../widgets'
import { codeForStores, codeOfTheWeek } from './promotions'
import { flags } from './regionChoice'

/**
 * These four are used throughout, so they get short names; the others keep their `widgets.`
 * prefix, which shows where they come from.
 */
const { container, spacing, text, title } = widgets

/** `group` keeps widgets within the page's margins, and `wide` is for those that span its full width. */
const group = (name: string, ...content: Content[]) => [
  container({ margin: { top: 32 } }, title({ text: name, size: 'h2' })),
  ...content,
]
/**
 * Gives samples a container, as `group` wraps only its title and passes the rest on as it is. A
 * space follows each item, the last included, so three samples become six children.
 */
const inset = (...content: Content[]) =>
  container({}, ...content.flatMap((one) => [one, spacing({ size: 'M' })]))

/**
 * The last container sets its side margins to zero because it already sits inside the inset; its
 * two links share one slot, so no spacer comes between them.
 */
const texts = () =>
  group(
    'Texts',
    inset(
      title({ text: 'A title', size: 'h1' }),
      text({ text: 'A text in the colour of the brand', size: 'lg', color: 'Green' }),
      text({
        text: 'A text that is balanced over its two lines, in the middle',
        align: 'center',
        numberOfLines: 2,
      }),
      widgets.localizedtext({ text: 'Recently viewed' }),
      widgets.html({ content: '<p>A paragraph with <b>weight</b></p><ul><li>one</li><li>two</li></ul>' }),
      container(
        { margin: { left: 0, right: 0 } },
        widgets.textlink({ text: 'A link', link: 'shop/brands' }),
        widgets.textlink({ text: 'A link close below it', link: 'shop' }),
      ),
    ),
  )

/**
 * The banner is requested at 1200 by 600, which matches the aspect of 2 given beside it; change
 * both together, or the picture and its frame no longer agree. The two logos show the full and the
 * short type.
 */
const pictures = ({ at }: Visit) =>
  group(
    'Pictures & icons',
    inset(
      widgets.image({
        image: {
          url: at(picturePath.banner('garden', 1200, 600)),
          dimensions: { aspect: 2 },
          accessibility: { label: 'Flowers and herbs' },
        },
        fit: { fitType: { value: 'fillWidth' } },
        link: 'shop/health-wellness',
      }),
      widgets.row(
        widgets.iconwidget({
          icon: { type: 'Gift', color: { light: '#ffffff', dark: '#1c1d23' } },
          size: 32,
          background: { type: 'Circular' },
        }),
        widgets.icontext({ icon: { type: 'Vegan' }, text: 'Vegan' }),
        widgets.buttonicon({
          icon: { type: 'Share' },
          action: { type: 'goBack' },
          accessibility: { label: 'Back', hint: 'Goes back' },
        }),
      ),
      widgets.logo({ type: 'full', display: 'dynamic' }),
      widgets.logo({ type: 'short' }),
    ),
  )

/**
 * The second button opens the modal with the id `window`, which the page declares in `above`. That
 * id must be the same in both places, or the button has nothing to open.
 */
const buttons = () =>
  group(
    'Buttons & rows',
    inset(
      widgets.buttonlink({ text: 'To the shop', link: 'shop' }),
      widgets.buttonlink({
        text: 'Open the window',
        type: 'secondary',
        action: { type: 'toggleModal', params: { id: 'window' } },
      }),
      widgets.buttonauth({ text: 'Sign in', action: 'login', type: 'secondary', variant: 'outlined' }),
      widgets.list(
        widgets.listrow({
          text: 'A row',
          left: 'Cog',
          link: 'my-account/settings',
          borders: { bottom: true },
        }),
        widgets.listrowmessages({ text: 'Messages', link: 'my-account/messages' }),
      ),
    ),
  )

/**
 * Uses the current season's opening story, so these samples change along with the home page's
 * first slide.
 */
const cards = (visit: Visit) => {
  // The id is taken off because the caption card gets the slide without it, while the carousel
  // further down gets it back. The side-by-side cards leave out a link and a button, which a story
  // may do.
  const { id, ...slide } = blocks.slideOf(seasonOf(visit.site).opening, visit)
  return group(
    'Cards & carousels',
    inset(
      widgets.card(
        { shadowLevel: 2, paddings: { top: 'M', right: 'M', bottom: 'M', left: 'M' } },
        text({ text: 'A card' }),
      ),
      widgets.cardlist({ shadowLevel: 1 }, widgets.listrow({ text: 'A card with rows', link: 'home' })),
      widgets.cardimagecaption(slide),
    ),
    widgets.carouselhero({ cards: [{ id, ...slide }] }),
    widgets.carouselcards({
      title: 'Cards side by side',
      cards: ['tea', 'honey', 'chocolate'].map((category) =>
        blocks.slideOf(
          { category, title: ['A card', 'Een kaart'], text: ['With a text', 'Met tekst'] },
          visit,
        ),
      ),
    }),
    blocks.quickCategories(visit),
    blocks.brandCards(['Brands', 'Merken'], visit),
  )
}

/**
 * Shows the heads one below the other, although a page normally has one at its top. The menu takes
 * just the first three main categories, which keeps the sample short and follows the range when it
 * changes.
 */
const heads = (visit: Visit) =>
  group(
    'Heads & menus',
    widgets.header({ right: blocks.storesIcon(visit) }, text({ text: 'A head' })),
    widgets.headerclose({ title: 'To be closed' }),
    blocks.searchHead(visit),
    widgets.headersearchcategories(blocks.searchText(visit), {
      headerSearch: { withScanner: false },
      categories: [
        { id: 'offers', text: 'Offers', link: 'shop/promotion-page', isPromotion: true },
        { id: 'brands', text: 'Brands', link: 'shop/brands' },
      ],
    }),
    widgets.categorymenu({
      categories: mainCategories.slice(0, 3).map((category) => blocks.menuOf(category, visit)),
    }),
  )

/**
 * Mixes campaigns with fixed texts and blocks that the real pages use, such as the code of the
 * week, which depend on the visit.
 */
const banners = (visit: Visit) => {
  // Asks for a banner 600 wide with a height of its own, since the animated banner below takes a
  // top picture of 300 and a bottom one of 360. The colour passed here is the same as that
  // banner's background.
  const picture = (theme: string, height: number) => ({
    url: visit.at(picturePath.banner(theme, 600, height, '#d4e4f2')),
  })
  // `as const` keeps the four alert types as literals; without it they would widen to plain
  // strings and no longer fit a narrower type. Each alert also names its type in its text.
  return group(
    'Campaigns',
    campaigns.globalbanner({
      title: 'Free delivery',
      subtitle: 'this week',
      link: 'info/delivery-and-returns',
    }),
    inset(
      ...(['info', 'success', 'warning', 'error'] as const).map((type) =>
        campaigns.globalalert({ type, text: `An alert of the type "${type}"` }),
      ),
    ),
    codeOfTheWeek(visit),
    blocks.campaign(seasonOf(visit.site).campaign, visit),
    blocks.brandOfTheWeek(visit),
    campaigns.animatedbanner({
      title: 'Look closer',
      subtitle: 'There is more behind it',
      background: { light: '#d4e4f2' },
      imageTop: picture('garden', 300),
      imageBottom: picture('herbal-tea', 360),
    }),
    inset(
      codeForStores(visit),
      campaigns.onlinepromotion({
        discountText: 'Use code:',
        discountCode: 'LEAF15',
        subtitle: 'A small print',
      }),
    ),
  )
}

/**
 * The row of top sellers and the advice come from live blocks, while the article and the list hold
 * samples. The id in the list has the form that the help pages use, a category followed by a
 * number from one.
 */
const products = (visit: Visit) =>
  group(
    'Products & articles',
    blocks.productRow(['Top sellers', 'Populair'], topSellers(visit.site), visit),
    campaigns.recentlyviewedproducts(),
    blocks.advice(visit),
    campaigns.article({ title: 'An article', body: '<p>With its text</p>' }),
    campaigns.articles('Articles', [{ id: 'refunds-and-returns-1', title: 'One of them' }]),
  )

/**
 * The summary gets made-up figures instead of the result of `clubCard`, which is undefined for a
 * guest; this way it shows for everyone. The registration form is given the shopper's id if there
 * is one, and undefined otherwise. The region sample leads back to the playground itself.
 */
const features = (visit: Visit) =>
  group(
    'Club & region',
    inset(
      campaigns.rewardssummary(
        { title: 'Orchard Club', button: { text: 'Manage rewards', link: 'my-account/orchard-club' } },
        {
          primaryCard: '6301440010128',
          points: 300,
          availableVoucherCount: 1,
          availableVoucherAmount: 2.5,
          nextVoucherIncrementAmount: 3,
        },
      ),
      campaigns.rewardsregistration(
        {
          button: { text: 'Register' },
          checkbox: { label: 'I accept the <a href="info/terms-and-conditions/ocl">terms</a>' },
        },
        visit.shopper?.ochId,
      ),
      campaigns.regionlanguages(
        {
          title: { text: 'Region', size: 'h3' },
          icons: flags(visit),
          button: {
            text: 'Continue',
            link: 'preview/playground',
            accessibility: { label: 'Continue', hint: 'Changes it' },
          },
        },
        siteLocations,
      ),
    ),
  )

/** These widgets show nothing by themselves, or fill whatever room the page has. */
const others = ({ at, shopper }: Visit) =>
  group(
    'Others',
    widgets.emptywidget(),
    // The background is as high as its container.
    inset(widgets.background(text({ text: 'A background' }))),
    widgets.events({ subscribe: 'userLoading', emit: 'refetchLayout' }),
    // The link is empty, as a real one would leave the page.
    widgets.redirect({
      redirectLink: { link: '' },
      delay: 1000,
      redirectOnce: true,
      campaignId: 'playground',
    }),
    // These fill the room that a page has left, which is none here. The rows below open each on its own page.
    campaigns.webview({ uri: at('/site/shop/food-drink') }),
    // This widget would send a guest away.
    shopper &&
      campaigns.webviewauth({ uri: at('/site/my-account/my-details/view'), screenName: 'Playground' }),
    campaigns.webpayment({ uri: at('/site/checkout/payment') }),
    inset(
      widgets.list(
        ...Object.entries({
          'A web page': 'preview/playground/web-page',
          'A web page that knows who is signed in': 'my-account/my-details/view',
          'A payment': 'preview/checkout/payment',
        }).map(([name, link]) => widgets.listrow({ text: name, link, borders: { bottom: true } })),
      ),
    ),
  )

/**
 * Gives the web view a page to itself, since it fills the room left over and would have none among
 * the other samples. The playground links here with its row named "A web page".
 */
export const webPage: Page = {
  name: 'Playground Web Page',
  content: (visit) => [
    blocks.backHead('A web page', visit),
    campaigns.webview({ uri: visit.at('/site/shop/food-drink') }),
  ],
}

/** This page shows one of every widget. */
export const playground: Page = {
  name: 'Playground',
  // Each group is an array, so it has to be spread for its widgets to become direct children of
  // the scroll view. The head and the footer stay outside it and do not scroll along. Only the
  // groups that need the site, the shopper or an address take the visit.
  content: (visit) => [
    blocks.backHead('Playground', visit),
    widgets.scrollview(
      ...texts(),
      ...pictures(visit),
      ...buttons(),
      ...cards(visit),
      ...heads(visit),
      ...banners(visit),
      ...products(visit),
      ...features(visit),
      ...others(visit),
    ),
    widgets.footer(text({ text: 'A footer', align: 'center' })),
  ],
  // Windows are declared here, outside the content, and are toggled by id. The first is opened
  // from the buttons group, and its own button opens the second, which shows one window leading to
  // another.
  above: () => [
    widgets.modal(
      { id: 'window' },
      title({ text: 'A window', size: 'h3' }),
      text({ text: 'With its text' }),
      widgets.buttonlink({
        text: 'Open another window',
        action: { type: 'toggleModal', params: { id: 'another-window' } },
      }),
    ),
    widgets.modal({ id: 'another-window' }, title({ text: 'Another window', size: 'h3' })),
  ],
}
