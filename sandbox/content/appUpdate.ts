/*
 * Builds the prompt that asks for an app update, with a title, an HTML body and a link. Each text
 * is a pair of English and Dutch, in that order, from which the site's language is picked, so a
 * change to one has to be made in the other as well.
 */
import { inLanguageOf } from '../core/words'
import type { Site } from '../regions/sites'

/** The app shows these texts when it needs an update. */
export function appUpdateOf(site: Site, origin: string) {
  const say = inLanguageOf(site)
  // The body is a template literal, so its line breaks and indentation are part of the text that
  // is sent; HTML collapses them when it is shown. The link is a full address, built on the origin
  // that is passed in.
  return {
    title: say(['A better app is waiting for you', 'Er staat een betere app voor je klaar']),
    content: say([
      `<p>Your version is a while old. The new one is free, and takes a minute to install:</p>
      <ul>
        <li>find what you need sooner, with better search results</li>
        <li>see which store near you has it today</li>
        <li>pay safely, with the latest protection</li>
      </ul>
      <p>Your basket, wish list and points stay where they are.</p>`,
      `<p>Je gebruikt al een tijdje dezelfde versie. De nieuwe is gratis en staat binnen een minuut op je toestel:</p>
      <ul>
        <li>vind sneller wat je zoekt, met betere zoekresultaten</li>
        <li>zie welke winkel bij jou in de buurt het vandaag heeft</li>
        <li>betaal veilig, met de nieuwste beveiliging</li>
      </ul>
      <p>Je mandje, favorieten en punten blijven gewoon bewaard.</p>`,
    ]),
    link: `${origin}/site/get-the-app`,
  }
}
