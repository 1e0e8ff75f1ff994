/*
 * Builds widgets that advertise discount codes, and two pages that show them. The percentages and
 * the minimum spend come from `vouchers`, so the texts follow the voucher's data, while the code
 * of the week gets its content from the site's campaign banner. `codesForBasket` and
 * `codesForTill` each return a plain list of widgets, and both pages spread the two lists into one
 * container. `codes` puts the online codes first, `overlay` the code for the till.
 */
import { roundAmount } from '../../assortment/prices'
import type { Words } from '../../core/words'
import { vouchers } from '../../baskets/vouchers'
import { promotionalBannerOf } from '../../content/campaigns'
import { picturePath } from '../../pictures/pictures'
import { backHead, closeHead } from '../blocks'
import { globalbannerhero, instorepromotion, onlinepromotion } from '../campaignWidgets'
import type { Page } from '../types'
import type { Visit } from '../visit'
import { container, scrollview, spacing, text, title } from '../widgets'

const terms = 'info/terms-and-conditions/discounts'

/** Shows the code of the week and how long it is still valid. */
export function codeOfTheWeek({ site, say }: Visit) {
  const banner = promotionalBannerOf(site)
  return globalbannerhero({
    title: banner.title,
    title2: banner.title2,
    subtitle: banner.subtitle,
    countDownEndDate: { endDateTime: banner.endAt },
    promotionalCode: { label: say(['Use code', 'Gebruik code']), code: banner.promotionalCode },
    terms: { label: say(['Terms apply', 'Voorwaarden']), link: terms },
    inStoreLink: { label: say(['Use in store', 'Gebruik in de winkel']), link: 'promotions/overlay' },
  })
}

/**
 * The label goes into the `alt` attribute as it is, so it must not contain a double quote.
 */
const offersPicture = (label: string) =>
  `<p><a href="shop/promotion-page"><img src="${picturePath.banner('gifts', 1200, 500)}" alt="${label}"></a></p>`

/** Shows the code of the week for use at a store's till. */
export function codeForStores({ site, say }: Visit) {
  // The literal 'LEAF15' in the texts and in `discountCode` has to match this key. Otherwise the
  // widget would show one voucher's code with another voucher's percentage.
  const { percent, minimum } = vouchers.LEAF15
  const spend = roundAmount(minimum, site)
  return instorepromotion({
    // Above the barcode the app adds "in store".
    title: say([`${percent}% off`, `${percent}% korting`]),
    discountCode: 'LEAF15',
    share: {
      message: say([
        `${percent}% off at Fernhall when you spend ${spend}, with the code LEAF15`,
        `${percent}% korting bij Fernhall vanaf ${spend}, met de code LEAF15`,
      ]),
    },
    content: say([
      `<p>Spend ${spend} in one of our stores and show the code at the till.</p>${offersPicture('Our offers')}`,
      `<p>Besteed ${spend} in een van onze winkels en laat de code zien aan de kassa.</p>${offersPicture('Onze aanbiedingen')}`,
    ]),
    button: { text: say(['Show code', 'Toon code']) },
  })
}

/** Shows a code that the shopper can tap to copy, for use in the basket. */
function codeForBasket(code: 'LEAF15' | 'WELCOME10', condition: Words, { say }: Visit) {
  // The type of `code` admits just two keys of `vouchers`, so this lookup finds an entry.
  // `condition` follows directly after "off" or "korting", so each half must complete that
  // sentence, as in "off your first order".
  const { percent } = vouchers[code]
  return onlinepromotion({
    discountText: say(['Use code:', 'Gebruik code:']),
    discountCode: code,
    subtitle: say([`${percent}% off ${condition[0]}`, `${percent}% korting ${condition[1]}`]),
  })
}

/**
 * Returns a list and not a container, so that a page can spread it before or after the other
 * section. The spacing at the end separates the sections in either order.
 */
function codesForBasket(visit: Visit) {
  // Only LEAF15 needs an amount here, because the condition of WELCOME10 is a first order.
  const spend = roundAmount(vouchers.LEAF15.minimum, visit.site)
  return [
    title({ text: visit.say(['Online', 'Online']), size: 'h3' }),
    text({
      text: visit.say([
        'Tap a code to copy it, and add it in your basket.',
        'Tik op een code om die te kopiëren, en vul hem in bij je mandje.',
      ]),
    }),
    spacing({ size: 'M' }),
    codeForBasket('LEAF15', [`when you spend ${spend}`, `vanaf ${spend}`], visit),
    spacing({ size: 'M' }),
    codeForBasket('WELCOME10', ['your first order', 'op je eerste bestelling'], visit),
    spacing({ size: 'L' }),
  ]
}

const codesForTill = (visit: Visit) => [
  title({ text: visit.say(['In our stores', 'In onze winkels']), size: 'h3' }),
  codeForStores(visit),
  spacing({ size: 'L' }),
]

export const codes: Page = {
  name: 'Promotional Codes',
  content: (visit) => [
    backHead(visit.say(['Your codes', 'Je codes']), visit),
    scrollview(container({ margin: { top: 8 } }, ...codesForBasket(visit), ...codesForTill(visit))),
  ],
}

/** This overlay shows the code to a shopper at the till. */
export const overlay: Page = {
  name: 'Promotional Overlay',
  // The till's code comes first, so that a shopper at the till need not scroll past the online
  // codes.
  content: (visit) => [
    closeHead(visit.say(['Your codes', 'Je codes'])),
    scrollview(container({ margin: { top: 8 } }, ...codesForTill(visit), ...codesForBasket(visit))),
  ],
}
