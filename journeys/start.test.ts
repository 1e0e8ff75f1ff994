import { expect } from '@playwright/test'
import { watchModules } from '../scripts/measure/watchModules'
import { returning, test } from './shopper'

/** Some 900 modules run before the first page. Without our patch in metro.config.js there would be 980. */
const MOST_MODULES = 940

type Call = { service: string; call: string; arguments: unknown[] }

test('welcomes a new shopper, reports the start, and keeps the device id after a reload', async ({
  page,
}) => {
  const told: Call[] = []
  const conversions: string[] = []
  page.on('request', (request) => {
    const path = new URL(request.url()).pathname
    if (path === '/reports/events') told.push(...(request.postDataJSON() as Call[]))
    if (path === '/reports/experiments') conversions.push(request.postData() ?? '')
  })
  const started = () =>
    told.find(({ arguments: [message] }) => message === '[AppStart]: App started and mounted')
  const context = () => started()?.arguments[1] as { userId: string; deviceId: string } | undefined

  await page.goto('/')
  // The second press of a double click must not answer the next question.
  await page.getByText('Get started').dblclick()
  await page.getByText('Set app tracking preferences').click()
  await page.getByText('Continue', { exact: true }).click()
  await page.getByText('Continue as guest').click()
  await expect(page.getByTestId('home-tab-button')).toBeVisible()
  await expect.poll(started).toBeTruthy()
  expect(context()).toMatchObject({ userId: 'guest', userEmail: 'guest' })
  const screenView = { service: 'firebase', call: 'logScreenView', arguments: [{ screen_name: 'Home' }] }
  await expect.poll(() => told).toContainEqual(screenView)
  const question = { service: 'firebase', call: 'logEvent', arguments: ['enable_att', { accepted: true }] }
  expect(told).toContainEqual(question)
  await expect.poll(() => conversions.join()).toContain('View Screen - Home')

  const before = context()?.deviceId
  told.length = 0
  await page.reload()
  await expect(page.getByTestId('home-tab-button')).toBeVisible()
  await expect.poll(started).toBeTruthy()
  expect(context()?.deviceId).toBe(before)
})

test('starts in Dutch with one request for the texts', async ({ page }) => {
  await returning(page)
  await page.addInitScript(() => {
    const locales = { languageCode: 'nl', countryCode: 'NL', siteId: 40 }
    localStorage.setItem('x-fhx-locales-storage\\x-fhx-locales', JSON.stringify(locales))
  })
  let requests = 0
  page.on('request', (request) => {
    if (request.url().endsWith('/translations')) requests++
  })
  await page.goto('/')
  await expect(page.getByText('Mandje')).toBeVisible()
  expect(requests).toBe(1)
})

test('runs no module at the start that only later pages need', async ({ page }) => {
  await returning(page)
  await page.addInitScript(watchModules)
  const [shown] = await Promise.all([
    // The modules of later pages run soon after the first product shows.
    page.waitForFunction(
      () => document.querySelector('[data-testid^=product-card-]') && globalThis.ran.length,
    ),
    page.goto('/'),
  ])
  const ran = await shown.jsonValue()
  // Fewer would mean that they are no longer counted.
  expect(ran).toBeGreaterThan(500)
  // An upgrade of the bundler can disable that patch without a word. Raise the limit only when the start has grown.
  expect(ran).toBeLessThan(MOST_MODULES)
})

test('offers another try when the backend does not answer, and opens once it does', async ({ page }) => {
  await returning(page)
  await page.route('**/v1/apigw/mobile/config', (route) => route.abort())
  await page.goto('/')
  const tryAgain = page.getByTestId('app-error-no-results-button')
  await expect(tryAgain).toBeVisible({ timeout: 15_000 })
  await page.unroute('**/v1/apigw/mobile/config')
  await tryAgain.click()
  await expect(page.getByTestId('home-tab-button')).toBeVisible()
})

test('reports a crash without the personal data in the log', async ({ page }) => {
  const reports: string[] = []
  page.on('request', (request) => {
    if (request.url().includes('/envelope/')) reports.push(request.postData() ?? '')
  })
  await returning(page)
  await page.goto('/')
  await expect(page.getByTestId('home-tab-button')).toBeVisible()
  await page.evaluate(async () => {
    console.warn('Mail to ann@example.com')
    await fetch('/sandbox?mail=ann@example.com')
    setTimeout(() => {
      throw new Error('Lost the basket')
    })
  })
  await expect.poll(() => reports.join()).toContain('Lost the basket')
  expect(reports.join()).toContain('"environment":"production"')
  expect(reports.join()).toMatch(/"release":"[\w.]+@\d+\.\d+\.\d+\+/)
  expect(reports.join()).not.toContain('ann@example.com')
})
