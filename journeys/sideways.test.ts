import { expect, type Page } from '@playwright/test'
import { openCheckout, returning, signInAs, test } from './shopper'

/** Finds the text, images and controls at the left and right edges of the window. */
const atTheSides = (page: Page) =>
  page.evaluate(() => {
    const places = [20, innerWidth - 20].flatMap((x) =>
      Array.from({ length: innerHeight / 10 }, (_, i) => document.elementFromPoint(x, i * 10)),
    )
    const has = (part: Element | null) =>
      part?.matches('img, input, svg *') ||
      part?.closest('[role=button], [role=link]') ||
      [...(part?.childNodes ?? [])].some((child) => child.nodeType === Node.TEXT_NODE)
    return places.filter(has).map((part) => part?.outerHTML.slice(0, 200))
  })

test('keeps content clear of the notch on a phone that is held sideways', async ({ page, context }) => {
  await returning(page)
  await page.setViewportSize({ width: 844, height: 390 })
  const phone = await context.newCDPSession(page)
  const insets = { top: 0, bottom: 21, left: 47, right: 47 }
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets })

  for (const [path, content] of [
    ['/', 'Top sellers'],
    ['/shop', 'Popular now'],
    ['/shop/vitamins-supplements', 'Filter'],
    ['/my-account', 'Sign in'],
  ] as const) {
    await page.goto(path)
    await page.getByText(content, { exact: true }).first().scrollIntoViewIfNeeded()
    expect(await atTheSides(page), path).toEqual([])
  }
})

test('keeps entries when the phone is turned, and leaves the basket enough height sideways', async ({
  page,
}) => {
  const sideways = { width: 667, height: 375 }
  const upright = { width: 375, height: 667 }
  await returning(page)
  await page.setViewportSize(sideways)
  await page.goto('/shop/health-wellness/herbal-remedies/sleep')
  await page.getByRole('link', { name: 'Tablets, 30 tablets' }).click()
  await page.getByTestId('number-chooser-increase-touchable').click()
  await page.setViewportSize(upright)
  await page
    .getByRole('button', { name: 'Add, Valerian & Hops Night Tablets, 30 tablets', exact: true })
    .click()
  await page.getByTestId('basket-tab-button').getByText('2').waitFor()

  await page.getByTestId('basket-tab-button').click()
  await page.getByPlaceholder('Enter code').fill('SAVE')
  await page.setViewportSize(sideways)
  const list = await page.getByTestId('basket-scroll-view').boundingBox()
  expect(list?.height).toBeGreaterThan(300)
  await expect(page.getByPlaceholder('Enter code')).toHaveValue('SAVE')
  await page.getByText(/^Checkout \(/).click()
  await expect(page.getByText('Sign in', { exact: true }).last()).toBeVisible()
})

test('lets a finger scroll the checkout down to the payment', async ({ page, context }) => {
  await returning(page)
  await page.goto('/my-account')
  await signInAs(page, 'Emma Clarke')
  await page.getByText('Sign out').waitFor()
  await openCheckout(page)
  await page.setViewportSize({ width: 844, height: 390 })
  const pay = page.getByTestId('checkout-screen-pay-button')
  await pay.waitFor()
  await expect(pay).not.toBeInViewport()

  const finger = await context.newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints })
  await expect(async () => {
    await touch('touchStart', { x: 400, y: 350 })
    for (let y = 330; y > 90; y -= 20) await touch('touchMove', { x: 400, y })
    await touch('touchEnd')
    await expect(pay).toBeInViewport({ timeout: 100 })
  }).toPass({ timeout: 10_000 })
})
