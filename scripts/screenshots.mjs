// Takes the README's screenshots of the real app: node scripts/screenshots.mjs
import { Buffer } from 'node:buffer'
import { mkdirSync, writeFileSync } from 'node:fs'
import { chromium as findChromium, launchArguments } from './chromium.mjs'
import { installBrowser, installPackages } from './setUp.mjs'

await installPackages()
await installBrowser()
const { chromium } = await import('@playwright/test')
const { buildWeb } = await import('./bundles.mjs')
const { load } = await import('./load.mjs')
const { DecisionKeys } = load('../src/analytics/decisionKeys.ts')
const { returning, signInAs } = load('../journeys/shopper.ts')

await buildWeb()
process.env.PORT ??= '8192'
load('../sandbox/serve.ts')

const browser = await chromium.launch({ executablePath: findChromium(), args: launchArguments })
const page = await browser.newPage({
  baseURL: `http://localhost:${process.env.PORT}`,
  viewport: { width: 390, height: 844 },
  locale: 'en-GB',
})
const devTools = await page.context().newCDPSession(page)

async function save(name) {
  await page.mouse.move(0, 0)
  await page.waitForTimeout(3000) // pictures fade in, and notices go away
  // Playwright itself writes only PNG and JPEG, which are several times as large.
  const { data } = await devTools.send('Page.captureScreenshot', { format: 'webp', quality: 80 })
  writeFileSync(`docs/screenshots/${name}.webp`, Buffer.from(data, 'base64'))
}

const product = 'Valerian & Hops Night Tablets, 30 tablets'
mkdirSync('docs/screenshots', { recursive: true })
await returning(page)
// The bubbles of this flag would cover the product's picture.
await page.request.put('/sandbox/flags', { data: { [DecisionKeys.PDP_SOCIAL_PROOF_2]: null } })

await page.goto('/')
await page.getByTestId('category-icon-card-0').waitFor()
await save('home')

await page.goto('/shop/health-wellness/herbal-remedies/sleep')
await page.getByRole('link', { name: product }).waitFor()
await save('listing')

await page.getByRole('link', { name: product }).click()
await save('product')

await page.getByRole('button', { name: `Add, ${product}`, exact: true }).click()
await page.getByTestId('basket-tab-button').getByText('1').waitFor()
await page.goto('/my-account')
await signInAs(page, 'Emma Clarke')
await page.getByText('Sign out').waitFor()
await page.getByTestId('basket-tab-button').click()
await save('basket')

await page.emulateMedia({ colorScheme: 'dark' })
await page.getByTestId('account-tab-button').click()
await save('account-dark')

await browser.close()
process.exit() // the sandbox would go on serving
