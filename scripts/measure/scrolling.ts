import type { Browser, Page, Route } from '@playwright/test'
import { listing, row, visit } from './visit'

const PRODUCTS = 500
/** The speed is in points per second. */
const SPEED = 3000

const SWIPES = 3
/** How far a strong swipe scrolls, in points. */
const SWIPE = 2000

declare global {
  var scrolling: { late: number; tiles: number; inView: number; probes: number; blank: number }
}

type Results = { totalProducts: number; products: { id: string }[] }

/** Answers every page of a listing with the products of the first, under new names. */
async function answerManyProducts(page: Page, onLoaded: (products: number) => void) {
  let first: Promise<Results> | undefined
  const load = async (route: Route) =>
    ((await (await route.fetch()).json()) as { data: { searchResults: Results } }).data.searchResults
  await page.route('**/api/graphql', async (route) => {
    const { operationName, variables } = route.request().postDataJSON() as {
      operationName: string
      variables: { pageNumber: number; pageSize: number }
    }
    if (operationName !== 'Search') return route.continue()
    const { products, ...result } = await (first ??= load(route))
    const { pageNumber, pageSize } = variables
    const searchResults = {
      ...result,
      totalProducts: PRODUCTS,
      products: products
        .slice(0, PRODUCTS - (pageNumber - 1) * pageSize)
        .map((product) => ({ ...product, id: `${product.id}${pageNumber}` })),
    }
    await route.fulfill({ json: { data: { searchResults } } })
    onLoaded(pageNumber * pageSize)
  })
}

/** Records long tasks and, for each frame, how many tiles the list holds and shows. */
const watchScrolling = () => {
  const tile = '[data-testid="listing-item"]'
  const list = document.querySelector('[data-testid="listing-list"]')
  if (!list) return
  const seen = (globalThis.scrolling = { late: 0, tiles: 0, inView: 0, probes: 0, blank: 0 })
  new PerformanceObserver((tasks) => {
    for (const { duration } of tasks.getEntries()) seen.late += duration - 50
  }).observe({ type: 'longtask' })

  const { left, top, bottom, width, height } = list.getBoundingClientRect()
  const isBlank = (x: number, y: number) => {
    const there = document.elementFromPoint(x, y)
    // A point between two tiles hits their cell or row. An element with more tiles, or none, is blank space.
    const inside = there?.querySelectorAll(tile).length ?? 0
    return !there?.closest(tile) && (inside === 0 || inside > 2)
  }
  const look = () => {
    const tiles = Array.from(list.querySelectorAll(tile), (one) => one.getBoundingClientRect())
    const inView = tiles.filter((one) => one.bottom > top && one.top < bottom)
    seen.tiles = Math.max(seen.tiles, tiles.length)
    seen.inView = Math.max(seen.inView, inView.length)
    for (const across of [0.25, 0.5, 0.75]) {
      for (const down of [0.1, 0.5, 0.9]) {
        seen.probes++
        seen.blank += Number(isBlank(left + width * across, top + height * down))
      }
    }
    requestAnimationFrame(look)
  }
  look()
}

/** Jumps to the end or back to the top, and returns the list's current length. */
const jump = (toEnd: boolean) => {
  const list = document.querySelector('[data-testid="listing-list"]')
  const length = list?.scrollHeight ?? 0
  if (list) list.scrollTop = toEnd ? length : 0 // React Native replaces "scrollTo" on this element
  return length
}

/**
 * Swipes down a page that has just opened, on a slow device, and returns how much of the way it has scrolled, in percent.
 * Such a page ends after the content that it has rendered, so a strong swipe may stop there.
 */
async function swipe(browser: Browser, place: Parameters<typeof visit>[1]) {
  const { answer } = await visit(browser, place, async (page) => {
    await page.waitForTimeout(5000)
    const session = await page.context().newCDPSession(page)
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
    for (let swipes = 0; swipes < SWIPES; swipes++) {
      await session.send('Input.synthesizeScrollGesture', {
        x: 195,
        y: 500,
        yDistance: -SWIPE,
        speed: 2 * SPEED,
        gestureSourceType: 'mouse',
      })
      await page.waitForTimeout(300)
    }
    return page.evaluate(() =>
      Math.max(...Array.from(document.querySelectorAll('*'), ({ scrollTop }) => scrollTop)),
    )
  })
  return Math.round((100 * answer) / (SWIPES * SWIPE))
}

export async function scrollingRows(browser: Browser, app: string) {
  let loaded = 0
  const before = (page: Page) => answerManyProducts(page, (products) => (loaded = products))
  const { answer } = await visit(browser, { ...listing(app), before }, async (page) => {
    for (let tries = 0; loaded < PRODUCTS; tries++) {
      if (tries === 1000) throw new Error(`The listing stops at ${loaded} products.`)
      await page.evaluate(jump, true)
      await page.waitForTimeout(100)
    }
    await page.waitForTimeout(1000)
    const length = await page.evaluate(jump, false)
    await page.waitForTimeout(1000)
    await page.evaluate(watchScrolling)
    const session = await page.context().newCDPSession(page)
    await session.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 500,
      yDistance: -length,
      speed: SPEED,
      gestureSourceType: 'mouse',
    })
    return { ...(await page.evaluate(() => globalThis.scrolling)), seconds: length / SPEED }
  })
  const { late, seconds, tiles, inView, blank, probes } = answer
  const swiped = [await swipe(browser, { ...listing(app), before }), await swipe(browser, { url: app })]
  return [
    row('Long tasks in a second of scrolling', `${Math.round(late / seconds)} ms`, '≤ 10 ms'),
    row('… tiles mounted, by those in view', `${tiles} of ${inView}`, '≤ 3', '', (tiles / inView).toFixed(2)),
    row('… blank places', `${((100 * blank) / probes).toFixed(1)} %`, '≤ 1 %'),
    row('Way of strong swipes in a listing and on Home', `${swiped.join(' and ')} %`, '≥ 60 and 50 %'),
  ]
}
