import type { Browser, Page } from '@playwright/test'
import { listing, product, row, visit } from './visit'

/** Finds the largest ratio of a picture's natural width to its displayed width. */
const largestPicture = () =>
  Math.max(
    0,
    ...Array.from(document.images, (picture) => {
      const { width, right, left, top, bottom } = picture.getBoundingClientRect()
      const isVisible = width > 0 && right > 0 && bottom > 0 && left < innerWidth && top < innerHeight
      return isVisible ? picture.naturalWidth / (width * devicePixelRatio) : 0
    }),
  )

async function pressTabs(page: Page) {
  for (const tab of ['browse', 'account', 'basket', 'leafline', 'home'].flatMap((name) => [name, name])) {
    await page.getByTestId(`${tab}-tab-button`).click()
  }
}

const pressHeart = (name: string) => async (page: Page) => {
  const heart = page.getByTestId(name).filter({ visible: true }).first()
  for (let press = 0; press < 10; press++) await heart.click()
}

/** Measures layout shift, oversized pictures and slow presses on one page. */
const look = (browser: Browser, place: Parameters<typeof visit>[1], press?: (page: Page) => Promise<void>) =>
  visit(browser, place, async (page) => {
    await page.waitForTimeout(1000)
    const shift = await page.evaluate(() => globalThis.shift)
    const picture = await page.evaluate(largestPicture)
    await press?.(page)
    return { shift, picture, press: await page.evaluate(() => globalThis.slowestPress) }
  })

export async function steadinessRows(browser: Browser, app: string, bare: string) {
  const places = [
    ['Home', await look(browser, { url: app }, pressTabs)],
    ['a listing', await look(browser, listing(app), pressHeart('listing-item-wish-list-button'))],
    ['a product', await look(browser, product(app), pressHeart('detail'))],
  ] as const
  const { answer } = await look(browser, { url: bare })
  return places.flatMap(
    ([
      name,
      {
        answer: { shift, picture, press },
      },
    ]) => [
      row(`Layout shift on ${name}`, shift.toFixed(3), '≤ 0.02', answer.shift.toFixed(3)),
      row('… largest picture, by the size shown', picture.toFixed(2), '≤ 1.5'),
      row('… slowest of ten presses', `${press} ms`, '≤ 200 ms'),
    ],
  )
}
