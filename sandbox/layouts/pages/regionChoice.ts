/*
 * Lets the shopper choose a country and language, on a page for the first visit and on one for a
 * later change. Both give `regionlanguages` the same flags and the same `siteLocations`, and
 * differ in what the button does. On the first page it links straight to 'onboarding', whereas a
 * change first asks for confirmation in a modal.
 */
import { picturePath } from '../../pictures/pictures'
import { siteLocations, sites } from '../../regions/sites'
import { backHead, logoHead } from '../blocks'
import { regionlanguages } from '../campaignWidgets'
import type { Page } from '../types'
import type { Visit } from '../visit'
import { cardimagecaption, container, scrollview, text } from '../widgets'

/**
 * Gives one icon for each entry of `sites`, in the same order. The country code serves both as the
 * icon's `type` and to find its picture, which `at` turns into a full address.
 */
export const flags = ({ at }: Visit) =>
  sites.map(({ countryCode }) => ({ image: { type: countryCode, url: at(picturePath.flag(countryCode)) } }))

/** This page comes before all others, when the shopper's language is not known yet. */
export const firstChoice: Page = {
  name: 'Region',
  // `say` follows the language of the visit's site, even though the shopper has not chosen one
  // yet. The picture has a container of its own without margins, so the margins of the second
  // container affect only the choice below it.
  content: (visit) => [
    logoHead(),
    scrollview(
      // The picture takes at most a third of the window, so that the button below it stays visible.
      container(
        {},
        cardimagecaption({
          image: { url: visit.at(picturePath.banner('garden', 1170, 220)) },
          shadowLevel: 0,
        }),
      ),
      container(
        { margin: { top: 16, bottom: 32 } },
        regionlanguages(
          {
            title: { text: visit.say(['Where are you shopping?', 'Waar wil je winkelen?']), size: 'h2' },
            icons: flags(visit),
            button: {
              text: visit.say(['Continue', 'Verder']),
              type: 'primary',
              link: 'onboarding',
              accessibility: {
                label: visit.say(['Continue', 'Verder']),
                hint: visit.say(['Shows the shop of this country', 'Toont de winkel van dit land']),
              },
            },
          },
          siteLocations,
        ),
      ),
    ),
  ],
}

/**
 * Ties the button to its modal: the button's `toggleModal` action sends this id, and the modal
 * carries it as `modalId`. If the two differed, a press would not open the question.
 */
const question = 'change-region'

/**
 * A change empties the basket, so the button has an action that opens the modal instead of a link.
 */
export const change: Page = {
  name: 'My Region',
  // The warning depends on the visit: only with a shopper does it also mention signing out, since
  // a guest has nothing to be signed out of.
  content: (visit) => {
    const { say } = visit
    return [
      backHead(say(['Region & language', 'Land & taal']), visit),
      scrollview(
        container(
          { margin: { top: 8, bottom: 32 } },
          text({
            text: say([
              'Prices, offers and delivery differ between countries.',
              'Prijzen, acties en bezorging verschillen per land.',
            ]),
          }),
          regionlanguages(
            {
              title: { text: say(['Where are you shopping?', 'Waar wil je winkelen?']), size: 'h3' },
              icons: flags(visit),
              button: {
                text: say(['Change', 'Wijzigen']),
                disabledText: say(['This is your region', 'Dit is je land']),
                type: 'primary',
                action: { type: 'toggleModal', params: { id: question } },
                accessibility: {
                  label: say(['Change region', 'Land wijzigen']),
                  hint: say(['Asks you to confirm', 'Vraagt je om bevestiging']),
                },
              },
              modal: {
                modalId: question,
                modalTitle: say(['Change region?', 'Land wijzigen?']),
                modalContent: visit.shopper
                  ? say([
                      'Your basket will be emptied, and you will be signed out.',
                      'Je mandje wordt leeggemaakt en je wordt uitgelogd.',
                    ])
                  : say(['Your basket will be emptied.', 'Je mandje wordt leeggemaakt.']),
                modalCTAText: say(['Yes, change', 'Ja, wijzigen']),
                textLink: say(['Keep my region', 'Mijn land houden']),
              },
            },
            siteLocations,
          ),
        ),
      ),
    ]
  },
}
