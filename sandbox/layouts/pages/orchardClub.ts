/*
 * Presents the loyalty club to whoever visits, in one of three states. A member sees the card with
 * points and vouchers, a shopper without a card gets the form to join, and a guest gets the
 * sign-in buttons. The card builder decides which applies by returning either a widget or
 * undefined, and the home page uses that same result.
 */
import { roundAmount } from '../../assortment/prices'
import type { Words } from '../../core/words'
import { isUsed, nextVoucherOf } from '../../loyalty/coupons'
import { closeHead, signInButtons } from '../blocks'
import { rewardsregistration, rewardssummary } from '../campaignWidgets'
import type { Page } from '../types'
import type { Visit } from '../visit'
import { container, icontext, row, scrollview, spacing, text, title } from '../widgets'

/** Shows a member's card and its points. */
export function clubCard({ customer, shopper, site, say }: Visit) {
  // Being signed in is not enough: the customer must exist and have at least one card, as the
  // first card is shown below. The optional chain covers a missing customer and an empty list in
  // one test.
  if (!shopper || !customer?.cards.length) return undefined
  // Used coupons are dropped first, so the count and the amount below speak of the same vouchers.
  // Unused ones of 2.5 and 3 give a count of 2 and an amount of 5.5.
  const coupons = customer.coupons.filter((coupon) => !isUsed(coupon))
  return rewardssummary(
    {
      title: 'Orchard Club',
      button: { text: say(['My Orchard Club', 'Mijn Orchard Club']), link: 'my-account/orchard-club' },
    },
    {
      primaryCard: customer.cards[0],
      points: customer.points,
      availableVoucherCount: coupons.length,
      availableVoucherAmount: coupons.reduce((sum, { value }) => sum + value, 0),
      nextVoucherIncrementAmount: nextVoucherOf(customer, site),
    },
  )
}

/** Shows the benefits of membership side by side. */
export function benefits({ site, say }: Visit) {
  const points = site.pointsPerCurrencyUnit
  // Formats an amount of one in the site's currency, to which the points per unit belong.
  const unit = roundAmount(1, site)
  const benefit = (type: string, words: Words) => icontext({ icon: { type }, size: 40, text: say(words) })
  return row(
    benefit('Star', [`${points} points for every ${unit}`, `${points} punten voor elke ${unit}`]),
    benefit('Gift', ['Money off every quarter', 'Elk kwartaal korting']),
    benefit('Offers', ['Offers for members only', 'Extra acties voor leden']),
  )
}

export const orchardClub: Page = {
  name: 'OCL Sign Up',
  content: (visit) => {
    const { say, shopper } = visit
    // Serves twice: as the widget to show and as the test for membership. When it is undefined,
    // the shopper decides between the form, which needs the `ochId`, and signing in.
    const member = clubCard(visit)
    return [
      closeHead('Orchard Club'),
      scrollview(
        container(
          { margin: { top: 16, bottom: 32 } },
          title({
            text: say(['Good things come back', 'Goede dingen komen terug']),
            size: 'h2',
            align: 'center',
          }),
          text({
            text: say([
              'Collect points with all that you buy, online and in our stores. We turn them into money off.',
              'Spaar punten met alles wat je koopt, online en in de winkel. Wij maken er korting van.',
            ]),
            align: 'center',
          }),
          spacing({ size: 'L' }),
          benefits(visit),
          spacing({ size: 'M' }),
          member,
          !member &&
            (shopper
              ? rewardsregistration(
                  {
                    button: { text: say(['Join Orchard Club', 'Word lid']) },
                    checkbox: {
                      label: say([
                        'I accept the <a href="info/terms-and-conditions/ocl">terms &amp; conditions</a> of Orchard Club',
                        'Ik ga akkoord met de <a href="info/terms-and-conditions/ocl">voorwaarden</a> van de Orchard Club',
                      ]),
                    },
                  },
                  shopper.ochId,
                )
              : signInButtons(visit)),
        ),
      ),
    ]
  },
}
