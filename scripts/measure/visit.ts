import type { Browser, Page } from '@playwright/test'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { productsOf } from '../../sandbox/assortment/selections'
import { exportedApp } from '../../sandbox/core/exportedApp'
import { sandbox } from '../../sandbox/handler'
import { siteOf } from '../../sandbox/regions/sites'

declare global {
  // Filled in by the scripts that run before the page's own.
  var contentAt: number
  var shift: number
  var slowestPress: number
}

/** Matches the bare app's text, or our first product on Home. */
const firstContent = '[data-testid="first-content"], [data-testid^="product-card-"]'

/** Records when the first content appears, how much the layout has shifted, and how long a press took. */
const watch = (selector: string) => {
  // This imitates a later start: the onboarding has been seen and the country is known.
  localStorage.setItem('ONBOARDING_STORAGE_ID\\ONBOARDING_COMPLETED_FLAG', 'true')
  const locales = {
    languageCode: 'en',
    languageName: 'English',
    countryCode: 'GB',
    countryName: 'GB',
    siteId: 10,
  }
  localStorage.setItem('x-fhx-locales-storage\\x-fhx-locales', JSON.stringify(locales))
  globalThis.shift = 0
  globalThis.slowestPress = 0
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) {
      globalThis.slowestPress = Math.max(globalThis.slowestPress, duration)
    }
  }).observe({ type: 'event', durationThreshold: 16, buffered: true } as PerformanceObserverInit)
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries()) globalThis.shift += (entry as unknown as { value: number }).value
  }).observe({ type: 'layout-shift', buffered: true })
  const look = () => {
    if (document.querySelector(selector)) globalThis.contentAt ??= performance.now()
    else requestAnimationFrame(look)
  }
  look()
}

export async function serve(folder: string) {
  const app = exportedApp(join(process.cwd(), folder))
  const server = createServer((req, res) => void sandbox(req, res, () => app(req, res))).listen(0)
  await new Promise((ready) => server.once('listening', ready))
  return { url: `http://localhost:${(server.address() as AddressInfo).port}`, close: () => server.close() }
}

type Visit = {
  url: string
  /** The selector to wait for. */
  content?: string
  slower?: number
  delay?: number
  /** Runs in the page before its own scripts. */
  prepare?: () => void
  /** Prepares the page before it loads, for example to answer requests itself. */
  before?: (page: Page) => Promise<unknown>
}

/** Opens the app as a new visitor does, waits for its first content and takes one measurement. */
export async function visit<T>(
  browser: Browser,
  { url, content = firstContent, slower = 1, delay = 0, prepare, before }: Visit,
  ask: (page: Page) => Promise<T>,
) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 })
  const page = await context.newPage()
  // The functions below were compiled with a helper that the page does not have.
  await page.addInitScript('globalThis.__name = (named) => named')
  await page.addInitScript(watch, content)
  if (prepare) await page.addInitScript(prepare)
  if (slower > 1)
    await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slower })
  if (delay) {
    await page.route(/\/(api|v1|flags|idp)\//, async (route) => {
      await new Promise((later) => setTimeout(later, delay))
      await route.continue()
    })
  }
  await before?.(page)
  const sizes = await received(page)
  await page.goto(url)
  await page.waitForFunction(() => globalThis.contentAt !== undefined)
  const bytes = { ...sizes }
  const answer = await ask(page)
  await context.close()
  return { answer, bytes }
}

/** Counts the bytes received over the network, in total and for scripts alone. */
async function received(page: Page) {
  const bytes = { script: 0, all: 0 }
  const session = await page.context().newCDPSession(page)
  const scripts = new Set<string>()
  session.on('Network.responseReceived', ({ requestId, type }) => type === 'Script' && scripts.add(requestId))
  session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    bytes.all += encodedDataLength
    if (scripts.has(requestId)) bytes.script += encodedDataLength
  })
  await session.send('Network.enable')
  return bytes
}

/** Opens a listing of thirty products. */
export const listing = (app: string) => ({
  url: `${app}/shop/product-group/thirty-favourites`,
  content: '[data-testid="listing-item"]',
})

/** Opens the page of one product. */
export function product(app: string) {
  const [first] = productsOf(siteOf({}))
  return {
    url: `${app}/shop/product/${first?.slug}-${first?.product.id}?skuid=${first?.id}`,
    content: '[data-testid="detail-product-name"]',
  }
}

export const contentAt = (page: Page) => page.evaluate(() => globalThis.contentAt)

export const median = (numbers: number[]) =>
  [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0

/** Builds a row of the results table. */
export const row = (measured: string, app: unknown, wanted: string, bare: unknown = '', ratio = '') => ({
  measured,
  app,
  'bare app': bare,
  ratio,
  wanted,
})
