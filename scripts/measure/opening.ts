import type { Browser, Page } from '@playwright/test'
import { listing, median, row, visit } from './visit'

/** Presses, and waits until name, price and picture of a product show, or the bare app's second text. */
const open = async ({ selector, number }: { selector: string; number: number }) => {
  const shows = (id: string) => Boolean(document.querySelector(`[data-testid="${id}"]`)?.textContent)
  const hasPicture = () =>
    Array.from(document.querySelectorAll<HTMLImageElement>('[data-testid="detail-screen"] img')).some(
      ({ naturalWidth }) => naturalWidth > 0,
    )
  const isThere = () =>
    shows('second-screen') ||
    (shows('detail-product-name') && shows('product-information-price') && hasPicture())
  const started = performance.now()
  const links = document.querySelectorAll<HTMLElement>(selector)
  links[number % links.length]?.click()
  while (!isThere()) {
    if (performance.now() - started > 60_000) throw new Error('The next screen does not open.')
    await new Promise(requestAnimationFrame)
  }
  return performance.now() - started
}

/** The bare app's second text leads back. */
async function goBack(page: Page) {
  const bare = page.getByTestId('second-screen')
  await ((await bare.count()) ? bare.click() : page.goBack())
  await page.waitForTimeout(1000)
}

/** Matches a product in a listing, or the bare app's text. */
const selector = '[data-testid="listing-item-touchable"], [data-testid="first-content"]'

/** Measures how long it takes to open a screen whose script is already loaded. */
const timeToOpen = (browser: Browser, url: string) =>
  visit(browser, { url, content: selector, slower: 4 }, async (page) => {
    const times: number[] = []
    for (let run = 0; run < 6; run++) {
      await page.waitForTimeout(1000)
      times.push(await page.evaluate(open, { selector, number: run % 4 }))
      await goBack(page)
    }
    return median(times.slice(1))
  })

/** Counts the answers needed to complete the top of a product's page, by holding all and releasing them one by one. */
const answersNeeded = (browser: Browser, url: string) =>
  visit(browser, { url, content: selector }, async (page) => {
    // Opening a product once loads its script, which phones always have.
    await page.evaluate(open, { selector, number: 0 })
    await goBack(page)
    // Playwright's "route" would switch off the browser's cache, so this uses the DevTools protocol.
    const session = await page.context().newCDPSession(page)
    const held: string[] = []
    session.on('Fetch.requestPaused', ({ requestId }) => held.push(requestId))
    await session.send('Fetch.enable', { patterns: [{ urlPattern: '*' }] })

    let isOpen = false
    const opened = page.evaluate(open, { selector, number: 1 }).then(() => (isOpen = true))
    for (let released = 0; ; released++) {
      await Promise.race([opened, page.waitForTimeout(2000)])
      if (isOpen) return released
      const requestId = held.shift()
      if (requestId) await session.send('Fetch.continueRequest', { requestId })
    }
  })

export async function openingRows(browser: Browser, app: string, bare: string) {
  const { url } = listing(app)
  const needed = await answersNeeded(browser, url)
  const ours = await timeToOpen(browser, url)
  const theirs = await timeToOpen(browser, bare)
  return [
    row('Answers needed to open a product', needed.answer, '0'),
    row(
      '… time to its head, at a quarter of the speed',
      `${Math.round(ours.answer)} ms`,
      '≤ 2',
      `${Math.round(theirs.answer)} ms`,
      (ours.answer / theirs.answer).toFixed(2),
    ),
  ]
}
