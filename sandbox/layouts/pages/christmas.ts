/*
 * Builds a gift page whose title follows the calendar while its products stay the same in every
 * season. The site's clock gives the number of nights left, which picks between a countdown and a
 * general title. Below that come product rows, each filled by a filter on category slugs, the last
 * one also by price.
 */
import { DAY } from '../../../src/regional/clocks'
import { clockOf } from '../../core/days'
import { picturePath } from '../../pictures/pictures'
import type { Site } from '../../regions/sites'
import { backIcon, productRow, searchHead, shelf } from '../blocks'
import type { Page } from '../types'
import { container, image, scrollview, spacing, text, title } from '../widgets'

/** Counts the nights until this year's Christmas Eve. The result is negative afterwards. */
function nightsLeft(site: Site) {
  // The clock is read through its UTC fields, so the target is built with `Date.UTC` as well;
  // mixing in local time would shift the count.
  const today = clockOf(site)
  // Month 11 is December, as months count from zero. Rounding up makes a part of a day count as a
  // night: at 15:00 on 20 December 3.375 days are left, which gives 4.
  return Math.ceil((Date.UTC(today.getUTCFullYear(), 11, 24) - today.getTime()) / DAY)
}

/** This gift page works all year round. */
export const christmas: Page = {
  name: 'Christmas',
  content: (visit) => {
    const { say, at } = visit
    const nights = nightsLeft(visit.site)
    // The countdown runs from 49 nights down to 1, thus from 5 to 23 December's end; from the 24th
    // on the general title returns.
    const isNear = nights > 0 && nights < 50
    // One matching slug is enough, so a product in either category joins the row.
    const within = (...slugs: string[]) =>
      shelf(visit, ({ categorySlugs }) => slugs.some((slug) => categorySlugs.includes(slug)))
    return [
      searchHead(visit, backIcon(visit)),
      scrollview(
        image({
          image: { url: at(picturePath.banner('gifts', 1200, 675)), dimensions: { aspect: 16 / 9 } },
          fit: { fitType: { value: 'fillWidth' } },
        }),
        container(
          { margin: { top: 16 } },
          title({
            text: isNear
              ? say([
                  nights === 1 ? 'One more night' : `${nights} nights until Christmas`,
                  nights === 1 ? 'Nog één nachtje' : `Nog ${nights} nachtjes tot kerst`,
                ])
              : say(['Gifts for every day', 'Cadeaus voor elke dag']),
            size: 'h2',
          }),
          text({
            text: say([
              'Something for the bath, the kitchen or a quiet evening. We have gone and looked already.',
              'Iets voor in bad, in de keuken of voor een rustige avond. Wij hebben alvast gezocht.',
            ]),
          }),
          spacing({ size: 'L' }),
        ),
        productRow(
          ['For a quiet evening', 'Voor een rustige avond'],
          within('aromatherapy', 'herbal-tea'),
          visit,
        ),
        productRow(['For the sweet tooth', 'Voor zoetekauwen'], within('chocolate', 'honey'), visit),
        productRow(['For the bath', 'Voor in bad'], within('shower-soap', 'body-lotion'), visit),
        productRow(
          ['Little things', 'Kleinigheden'],
          shelf(
            visit,
            ({ finalPrice, categorySlugs }) =>
              finalPrice < 6 && ['natural-beauty', 'food-drink'].some((slug) => categorySlugs.includes(slug)),
          ),
          visit,
        ),
      ),
    ]
  },
}
