import { inLanguageOf, type Words } from '../core/words'
import { savedAddressesOf, textOfAddress } from '../checkouts/savedAddresses'
import type { SandboxRequest } from '../core/answers'
import { html } from '../core/html'
import { shopperOfIdToken } from '../signIn/idTokens'
import { customerOf } from '../users/customers'
import type { Shopper } from '../users/shoppers'
import { subscriptions } from '../subscriptions/subscriptions'
import { countryOf, sitePage } from './frame'

/** Reads a cookie. The app sets several in the page, and not all of them come with the request. */
const cookieValue = (cookies: string, name: string) =>
  new RegExp(`(?:^|; )${name}=([^;]*)`).exec(cookies)?.[1] ?? ''

/** Shortens long tokens for display. */
const shortened = (text: string) => (text.length > 60 ? `${text.slice(0, 24)}…${text.slice(-8)}` : text)

const facts = (list: (readonly [name: string, value: unknown])[]) =>
  html`<dl>
    ${list.map(
      ([name, value]) =>
        html`<dt>${name}</dt>
          <dd>${shortened(String(value))}</dd>`,
    )}
  </dl>`

/** Says what the retailer's page has forms for, as the sandbox has none. */
const missingForms = ([english, dutch]: Words, request: SandboxRequest) =>
  html`<p>
    ${inLanguageOf(countryOf(request))([
      `The forms to ${english} would be here.`,
      `Hier zouden de formulieren staan om ${dutch}.`,
    ])}
  </p>`

/** Lists the shopper's subscriptions and their next deliveries. */
function subscriptionsOf(shopper: Shopper, request: SandboxRequest) {
  const site = countryOf(request)
  const say = inLanguageOf(site)
  const asked = { ...request, shopper, site }
  const { active, inactive } = subscriptions.subscriptionsOrdersGrouped({ ochId: shopper.ochId }, asked)
  if (!active.length && !inactive.length)
    return html`<p class="lead">
      ${say([
        'You have no subscriptions yet. Choose “Subscribe & Save” for a product, and it comes by itself.',
        'Je hebt nog geen abonnementen. Kies bij een product voor “Abonneer en bespaar”, dan komt het vanzelf.',
      ])}
    </p>`
  return html`${facts(
    [...active, ...inactive].map(({ quantity, product, frequencyDescription, nextDueDate }) => [
      `${quantity} × ${product.name}`,
      nextDueDate
        ? `${frequencyDescription}, ${say(['next on', 'volgende op'])} ${nextDueDate}`
        : say(['Cancelled', 'Opgezegd']),
    ]),
  )}
  ${missingForms(['change or stop your subscriptions', 'je abonnementen te wijzigen of op te zeggen'], request)}`
}

/** Lists the shopper's delivery addresses. */
function addressesOf(shopper: Shopper, request: SandboxRequest) {
  const saved = savedAddressesOf(shopper)
  const say = inLanguageOf(countryOf(request))
  const list = saved.length
    ? html`<ul>
        ${saved.map(({ address }) => html`<li>${textOfAddress(address)}</li>`)}
      </ul>`
    : html`<p class="lead">${say(['You have no addresses yet.', 'Je hebt nog geen adressen.'])}</p>`
  return html`${list}
  ${missingForms(['add or change addresses', 'adressen toe te voegen of te wijzigen'], request)}`
}

const ownDetails = (shopper: Shopper, request: SandboxRequest) => {
  const say = inLanguageOf(countryOf(request))
  return html`${facts([
    [say(['Name', 'Naam']), `${shopper.firstName} ${shopper.lastName}`],
    [say(['E-mail', 'E-mail']), shopper.email],
    [say(['Mobile', 'Mobiel']), shopper.mobileNumber || '–'],
    [say(['Address', 'Adres']), customerOf(shopper)?.address ?? '–'],
  ])}
  ${missingForms(['change your details and preferences', 'je gegevens en voorkeuren te wijzigen'], request)}`
}

/** The keys are parts of the path. All other paths show the shopper's details. */
const pages = { '/subscriptions': subscriptionsOf, '/addresses': addressesOf }

/**
 * This page is for signed-in shoppers. It also shows what the app sent with the request, so that this can be checked.
 */
export function accountPage(request: SandboxRequest) {
  const say = inLanguageOf(countryOf(request))
  const { cookie = '', ...headers } = request.headers
  const shopper = shopperOfIdToken(cookieValue(cookie, 'mobileToken'))
  const [, content = ownDetails] = Object.entries(pages).find(([part]) => request.path.includes(part)) ?? []
  const own = shopper && content(shopper, request)
  const cookies = cookie.split('; ').filter(Boolean)
  return sitePage(
    request,
    say(['My account', 'Mijn account']),
    html`<h1 class="mod-title">${say(['My account', 'Mijn account'])}</h1>
      ${
        own ??
        html`<p class="lead">
          ${say([
            'Open this page from the app to be signed in.',
            'Open deze pagina vanuit de app om ingelogd te zijn.',
          ])}
        </p>`
      }
      <details>
        <summary>${say(['What this page was told', 'Wat deze pagina te horen kreeg'])}</summary>
        <h3>Cookies</h3>
        ${facts(cookies.map((one) => [one.split('=')[0] ?? '', one.slice(one.indexOf('=') + 1)] as const))}
        <h3>Headers</h3>
        ${facts(Object.entries(headers))}
      </details>`,
  )
}
