import { chromium as playwright, type Page } from '@playwright/test'
import { chromium, launchArguments } from '../chromium.mjs'
import { row, visit } from './visit'

/** Opens the first five products on Home and goes back from each. */
async function round(page: Page) {
  for (let number = 0; number < 5; number++) {
    // Everything inside a card has a test id with this prefix too, so the role picks the card itself.
    await page.locator('[data-testid^="product-card-"][role="link"]').nth(number).dispatchEvent('click')
    const name = page.getByTestId('detail-product-name')
    await name.waitFor()
    await page.waitForTimeout(500)
    await page.goBack()
    await name.waitFor({ state: 'detached' })
  }
}

/** Browsers optimise code that runs often and count the result as memory, which would look like a leak. */
const NO_COMPILED_CODE = '--js-flags=--no-opt --no-maglev --no-sparkplug'

/** Measures the memory that the app retains after opening the same products again and again. */
export async function memoryRows(app: string) {
  const browser = await playwright.launch({
    executablePath: chromium(),
    args: [...launchArguments, NO_COMPILED_CODE],
  })
  const { answer } = await visit(browser, { url: app }, async (page) => {
    const session = await page.context().newCDPSession(page)
    await session.send('Performance.enable')
    const afterFiveRounds = async () => {
      for (let i = 0; i < 5; i++) {
        await round(page)
        await page.waitForTimeout(500)
        // A single collection at the end would not free everything that is linked together.
        await session.send('HeapProfiler.collectGarbage')
      }
      const { metrics } = await session.send('Performance.getMetrics')
      return new Map(metrics.map(({ name, value }) => [name, value]))
    }
    const early = await afterFiveRounds()
    const late = await afterFiveRounds()
    return (name: string) => ((late.get(name) ?? 0) / (early.get(name) ?? 0)).toFixed(2)
  })
  await browser.close()
  return [
    row('Memory: round 10 of five products, by round 5', answer('JSHeapUsedSize'), '≤ 1.02'),
    row('… nodes of the page', answer('Nodes'), '≤ 1.02'),
    row('… listeners', answer('JSEventListeners'), '≤ 1.02'),
  ]
}
