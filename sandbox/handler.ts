/*
 * Takes in HTTP requests, finds the function that answers each one and sends back what it returns.
 * `sandbox` passes on a path that is not its own; any other request is read into a
 * `SandboxRequest`, recorded if it is of interest, and given to the route with the longest
 * matching prefix. The routes only return an `Answer`, while status, shared headers, delay and
 * errors are dealt with here. A request is recorded before its route runs and gets its status just
 * before the answer is sent, so the order of steps in `sandbox` matters.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import { buffer } from 'node:stream/consumers'
import { gunzipSync } from 'node:zlib'
import { lookedUpAddresses, retrievedAddress } from './addresses/addresses'
import { baskets } from './baskets/baskets'
import { brandsDirectory } from './brandsDirectory/brandsDirectory'
import { catalogue } from './catalogue/catalogue'
import { checkoutSteps } from './checkouts/checkouts'
import { content } from './content/content'
import { json, type Answer, type Route, type SandboxRequest } from './core/answers'
import { graphqlApi } from './core/graphql'
import { holdBack, switchLateness } from './inspector/lateness'
import { events, recordRequest, requests } from './inspector/traffic'
import { startAfresh } from './core/seeded'
import { dataFile, switchFlags } from './flags/flags'
import { guidedSelling } from './guidedSelling/guidedSelling'
import { authorizePage, signOut, tokens } from './signIn/identityProvider'
import { orders, vatReceipt } from './orders/orders'
import { endlessPage, messages } from './messages/messages'
import { standingPayments } from './payments/ledger'
import { payments } from './payments/payments'
import { joinClub, loyalty, walletPass } from './loyalty/loyalty'
import { pictures } from './pictures/pictures'
import { layouts } from './layouts/layouts'
import { loyaltySignUp, register } from './users/registration'
import { reportedCrash, reportedEvents, reportedExperiments } from './inspector/reports'
import { reviews } from './reviews/reviews'
import { sandboxPage } from './inspector/sandboxPage'
import { authorize, cookieHeader, sessionHeaders, sessionOf, shopperOf } from './signIn/session'
import { paymentEnd } from './website/paymentPage'
import { site } from './website/website'
import { locations, regionConfig, siteOf } from './regions/sites'
import { localities, stores } from './stores/stores'
import { subscriptions } from './subscriptions/subscriptions'
import { suggestions } from './suggestions/suggestions'
import { users } from './users/users'

/** A key is a method and a path prefix. When several match, the longest wins. */
const routes: Record<string, Route> = {
  'POST /api/graphql': graphqlApi({
    ...catalogue,
    ...reviews,
    ...suggestions,
    ...brandsDirectory,
    ...content,
    ...guidedSelling,
    ...baskets,
    ...checkoutSteps,
    ...payments,
    ...orders,
    ...users,
    ...loyalty,
    ...subscriptions,
    ...stores,
  }),
  'POST /api/rest/authorization': authorize,
  'POST /api/rest/customer/register': register,
  'POST /api/rest/orders/vat-receipt': vatReceipt,
  'PUT /api/rest/ocl/signup': joinClub,
  'GET /api/rest/wallet/ocl': walletPass,
  'GET /api/rest/translations': () => json({}),
  'GET /api/rest/localities/autocomplete': localities,
  'GET /api/rest/address/lookup': lookedUpAddresses,
  'GET /api/rest/address/retrieve': retrievedAddress,

  'GET /api/composer': layouts,

  'GET /v1/apigw/mobile/config': regionConfig,
  'GET /v1/apigw/locations': locations,
  'POST /v1/apigw/customer/loyalty-signup': loyaltySignUp,

  'GET /idp/authorize': authorizePage,
  'POST /idp/authorize': authorizePage,
  'POST /idp/oauth/token': tokens,
  'GET /idp/v2/logout': signOut,

  'GET /media': pictures,
  'GET /site': site,
  'GET /site/media': pictures,
  'GET /site/prize-draw': endlessPage,
  'POST /site/checkout/payment': paymentEnd,

  'GET /flags': dataFile,
  'POST /reports/events': reportedEvents,
  'POST /reports/messages': messages,
  'POST /reports/experiments': reportedExperiments,
  'POST /reports/api/1/envelope': reportedCrash,

  'GET /sandbox': sandboxPage,
  'GET /sandbox/requests': () => json(requests.current),
  'GET /sandbox/events': () => json(events.current),
  'GET /sandbox/payments': () => json(standingPayments()),
  'PUT /sandbox/flags': switchFlags,
  'PUT /sandbox/lateness': switchLateness,
  'POST /sandbox/reset': () => {
    // Resets the seeded state, such as switched flags, lateness and the recorded events. The reset
    // request itself is not recorded.
    startAfresh()
    return json({})
  },
}

/** Paths below these never get the app's page, so that an unknown address fails. */
const ours = /^\/(api|v1|idp|site|media|flags|reports|sandbox)(\/|$)/

/**
 * These requests are not recorded: the sandbox's own traffic and the pictures would drown out the rest. Nor are their
 * answers held back.
 */
const unrecorded = /^\/(flags|reports|sandbox|media|site\/media)(\/|$)/

function routeOf({ method, path }: SandboxRequest) {
  // Drops one path segment at a time: `/media/cards/visa.svg` is tried whole, then as
  // `/media/cards`, then as `/media`, which matches. `/site/media/a.svg` thus reaches
  // `/site/media` before `/site`, and a trailing slash does no harm. The path must start with a
  // slash, which `ours` ensures; after the first segment nothing is left and the loop ends.
  for (let start = path; start; start = start.slice(0, start.lastIndexOf('/'))) {
    const route = routes[`${method} ${start}`]
    if (route) return route
  }
  return undefined
}

async function read(req: IncomingMessage, path: string, search: string): Promise<SandboxRequest> {
  const { method = 'GET', headers } = req
  // A request's stream can be read only once, so the whole body is gathered here for whichever
  // route needs it.
  const sent = await buffer(req)
  const session = sessionOf(headers)
  // The origin comes from the Host header, so addresses built from it lead back to the host that
  // the caller used. The session goes into `shopperOf` because an app token counts only together
  // with its session.
  return {
    method,
    path,
    query: new URLSearchParams(search),
    headers,
    // Phones compress their crash reports.
    body: `${headers['content-encoding'] === 'gzip' ? gunzipSync(sent) : sent}`,
    origin: `http://${headers.host}`,
    site: siteOf(headers),
    session,
    shopper: shopperOf(headers, session),
  }
}

async function answerTo(request: SandboxRequest): Promise<Answer> {
  const { method, path, headers, shopper } = request
  const route = routeOf(request)
  // An unknown path gets 404 before the token is looked at.
  if (!route) return json({ error: `Nothing answers to ${method} ${path}` }, 404)
  // A request without an app token passes as a guest's. Only a token that yields no shopper is
  // refused, whichever route it was meant for.
  if (headers['x-fhx-app-auth'] && !shopper) {
    return json({ error: 'The app token has expired, or does not belong to this session.' }, 401)
  }
  try {
    // The `await` is needed: without it, a rejected promise from an async route would bypass this
    // `catch`.
    return await route(request)
  } catch (error) {
    // `JSON.parse` throws a SyntaxError, so routes such as `switchLateness` can parse the body
    // without a check of their own. Other errors go on to `sandbox`, which answers 500.
    if (error instanceof SyntaxError) return json({ error: `The body cannot be read: ${error.message}` }, 400)
    throw error
  }
}

function identityHeaders(request: SandboxRequest) {
  // The GraphQL and REST paths get the session's headers, the layouts and `/v1/apigw` only the
  // cookie, and all other paths nothing.
  if (/^\/api\/(graphql|rest)/.test(request.path)) return sessionHeaders(request)
  return /^\/(api\/composer|v1\/apigw)/.test(request.path) ? cookieHeader(request) : {}
}

/** Answers requests to the retailer and to the sandbox itself, and passes all others to `next`. */
export async function sandbox(req: IncomingMessage, res: ServerResponse, next: () => void) {
  // Only the first question mark divides the address. In `/a?b=1?c` the path is `/a`, and joining
  // the rest again gives `b=1?c`.
  const [path = '', ...search] = (req.url ?? '').split('?')
  if (!ours.test(path)) return next()
  try {
    const request = await read(req, path, search.join('?'))
    // Recorded before the route runs, so a request whose route throws is listed too, though the
    // status is then never filled in.
    const record = unrecorded.test(path) ? undefined : recordRequest(request)
    const { status, headers, body } = await answerTo(request)
    // Later entries win: a route's own header replaces an identity header of the same name, and
    // either can replace `cache-control`.
    const allHeaders = { 'cache-control': 'no-store', ...identityHeaders(request), ...headers }
    if (record) {
      await holdBack() // the answer is made before the wait, so it may be out of date when it arrives
      record.status = status
    }
    res.writeHead(status, allHeaders).end(body)
  } catch (error) {
    // A caller who hangs up while sending makes reading the body fail. Nobody is left to answer,
    // and it is no error worth logging.
    if (req.socket.destroyed) return // the caller has gone
    console.error(error)
    res.writeHead(500, { 'content-type': 'application/json' }).end(JSON.stringify({ error: `${error}` }))
  }
}
