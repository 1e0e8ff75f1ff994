/*
 * Lays out the account page, two pages that frame the web shop's own, and the page of offers. The
 * account page chooses its rows by two questions: is there a shopper, and does the customer hold a
 * card. Its parts are arrays to spread, single nodes, or false and undefined, which layoutOf
 * drops. The links in the rows must match paths that the app can open, some of which are keys in
 * the map of pages.
 */
import { codeForStores, codeOfTheWeek } from './promotions'
import { benefits, clubCard } from './orchardClub'
import { backHead, logoHead, productRow, shelf, signInButtons } from '../blocks'
import { webviewauth } from '../campaignWidgets'
import type { Page } from '../types'
import type { Visit } from '../visit'
import {
  buttonauth,
  buttonlink,
  card,
  container,
  list,
  listrow,
  listrowmessages,
  scrollview,
  spacing,
  text,
  title,
} from '../widgets'

/**
 * The order matters, as rows unpacks these by position and three of them are followed by a string
 * of the same type, so a swap would still compile.
 */
type Row = [icon: string, english: string, dutch: string, link: string]

/** Guests have this row too, as favourites are kept on the device. */
const favourites: Row = ['Heart', 'My Favourites', 'Mijn favorieten', 'my-account/favourites']

/**
 * These rows are for signed-in shoppers. The club's row leads members to their points, and others to its description.
 */
const own = (isMember: boolean): Row[] => [
  ['Parcel', 'My Orders', 'Mijn bestellingen', 'my-account/orders'],
  ['Subscription', 'My Subscriptions', 'Mijn abonnementen', 'my-account/subscriptions'],
  favourites,
  ['Offers', 'My Offers', 'Mijn aanbiedingen', 'my-account/offers'],
  ['Star', 'Orchard Club', 'Orchard Club', isMember ? 'my-account/orchard-club' : 'info/orchard-club'],
  ['User', 'My Details', 'Mijn gegevens', 'my-account/my-details/view'],
  ['Home', 'My Addresses', 'Mijn adressen', 'my-account/addresses'],
  ['Card', 'My Saved Payments', 'Mijn betaalkaarten', 'my-account/saved-payments'],
]

/**
 * Guests and signed-in shoppers both get these rows, after the ones that are their own.
 */
const everybodys: Row[] = [
  ['Globe', 'Region & language', 'Land & taal', 'my-account/region'],
  ['Cog', 'App settings', 'App-instellingen', 'my-account/settings'],
  ['MapPin', 'Find a store', 'Winkel zoeken', 'stores'],
  ['QuestionMark', 'Help centre', 'Helpcentrum', 'help-center'],
]

/** This row comes last, so that nobody presses it by accident. */
const leaving: Row[] = [['Bin', 'Delete account', 'Account verwijderen', 'my-account/delete']]

/**
 * Returns an array, which the callers spread into a list. The English text must come before the
 * Dutch one, as say takes the pair in that order.
 */
const rows = (those: Row[], { say }: Visit) =>
  those.map(([left, english, dutch, link]) =>
    listrow({ left, text: say([english, dutch]), link, borders: { bottom: true } }),
  )

/**
 * This is a widget of its own kind, so it cannot be a Row. It heads the first list in both
 * versions: the shopper's own rows, or for guests the common ones.
 */
const messages = ({ say }: Visit) =>
  listrowmessages({
    text: say(['My Messages', 'Mijn berichten']),
    link: 'my-account/messages',
    borders: { bottom: true },
  })

/**
 * Starts with its own spacing, so that leaving the invitation out leaves no gap behind. Signed-in
 * shoppers without a card get it too, not just guests.
 */
const clubInvitation = (visit: Visit) => [
  spacing({ size: 'L' }),
  card(
    { shadowLevel: 1, paddings: { top: 'M', right: 'S', bottom: 'M', left: 'S' } },
    title({ text: 'Orchard Club', size: 'h4', align: 'center' }),
    spacing({ size: 'S' }),
    benefits(visit),
    buttonlink({
      text: visit.say(['Find out more', 'Lees meer']),
      type: 'secondary',
      variant: 'outlined',
      link: 'info/orchard-club',
    }),
  ),
]

export const account: Page = {
  name: 'My Account',
  content: (visit) => {
    const { shopper, customer, say } = visit
    // A missing customer and an empty list of cards both count as no member. This decides where
    // the club's row leads and whether the invitation is shown.
    const isMember = Boolean(customer?.cards.length)
    return [
      logoHead(),
      scrollview(
        container(
          { margin: { top: 8, bottom: 32 } },
          ...(shopper
            ? [
                title({
                  text: say([`Hello, ${shopper.firstName}`, `Hallo, ${shopper.firstName}`]),
                  size: 'h2',
                }),
                clubCard(visit),
                spacing({ size: 'M' }),
                list(messages(visit), ...rows(own(isMember), visit)),
              ]
            : [
                title({ text: say(['Welcome to Fernhall', 'Welkom bij Fernhall']), size: 'h2' }),
                text({
                  text: say([
                    'Sign in for your orders, your addresses and points for all that you buy.',
                    'Log in voor je bestellingen, je adressen en punten voor alles wat je koopt.',
                  ]),
                }),
                spacing({ size: 'M' }),
                signInButtons(visit),
                spacing({ size: 'M' }),
              ]),
          list(
            !shopper && messages(visit),
            ...rows(shopper ? [...everybodys, ...leaving] : [favourites, ...everybodys], visit),
          ),
          ...(isMember ? [] : clubInvitation(visit)),
          shopper && spacing({ size: 'M' }),
          shopper &&
            buttonauth({
              text: say(['Sign out', 'Uitloggen']),
              action: 'logout',
              type: 'secondary',
              variant: 'outlined',
            }),
        ),
      ),
    ]
  },
}

/** Builds a page that shows a signed-in page of the web shop. */
const webPage = (screenName: string, dutch: string, path: string): Page => ({
  name: screenName,
  countsItself: true,
  // The heading is translated, but the screen name handed to the web view stays English, as does
  // the page's name. With countsItself set, the screen around it gets no analytics name.
  content: (visit) => [
    backHead(visit.say([screenName, dutch]), visit),
    webviewauth({ uri: visit.at(`/site/${path}`), screenName }),
  ],
})
/**
 * The path within the web shop is the same as the page's key and the link in its row, but the
 * three are written separately and have to be changed together.
 */
export const details = webPage('My Details', 'Mijn gegevens', 'my-account/my-details/view')
export const addresses = webPage('My Addresses', 'Mijn adressen', 'my-account/addresses')

export const myOffers: Page = {
  name: 'My Offers',
  // A row of products needs at least three, otherwise productRow gives false and its heading
  // disappears too. Only a product's first promotion counts: one with "new-lower-prices" first and
  // "better-than-half-price" second is in the second row alone, so no product shows up in both.
  content: (visit) => [
    backHead(visit.say(['My Offers', 'Mijn aanbiedingen']), visit),
    scrollview(
      codeOfTheWeek(visit),
      productRow(
        ['Better than half price', 'Meer dan de helft korting'],
        shelf(visit, ({ promotions }) => promotions[0]?.slug === 'better-than-half-price'),
        visit,
      ),
      productRow(
        ['New lower prices', 'Nieuwe lagere prijzen'],
        shelf(visit, ({ promotions }) => promotions[0]?.slug === 'new-lower-prices'),
        visit,
      ),
      container({ margin: { bottom: 32 } }, codeForStores(visit)),
    ),
  ],
}
