import { expect, type Locator, type Page } from '@playwright/test'
import { returning, test } from './shopper'

const NAME = 'Valerian & Hops Night Tablets, 30 tablets'

async function openProductFromListing(page: Page) {
  await page.goto('/shop/health-wellness/herbal-remedies/sleep')
  await page.getByRole('link', { name: NAME }).click()
  // The reviews open only once the product has loaded.
  await page.getByTestId('product-details-accordion-description').waitFor()
}

test.beforeEach(({ page }) => returning(page))

test('a shopper goes through a listing and a product page into the basket', async ({ page }) => {
  await openProductFromListing(page)
  await page.getByRole('button', { name: `Add, ${NAME}`, exact: true }).click()
  await expect(page.getByTestId('basket-tab-button')).toContainText('1')

  await page.getByTestId('basket-tab-button').click()
  await expect(page.getByText('Total (1 item)')).toBeVisible()
  await expect(page.getByRole('button', { name: NAME, exact: true }).first()).toBeVisible()
  // The product costs £7.49 and the delivery £3.49.
  await expect(page.getByText('Checkout (£10.98)')).toBeVisible()
})

test('the product page shows the store in which a shopper has looked for the product', async ({ page }) => {
  await openProductFromListing(page)
  await page.getByTestId('find-in-store-widget-button').click()
  const search = page.getByTestId('find-in-store-screen')
  await search.getByPlaceholder('Search for a town or postcode').fill('Brighton &')
  await search.getByText('Brighton & Hove', { exact: true }).click()
  await search
    .getByRole('radio', { name: /Brighton/ })
    .first()
    .click()

  await expect(search).toBeHidden()
  await expect(page.getByTestId('find-in-store-change')).toBeVisible()
  await expect(page.getByText(/Brighton & Hove, BN1/)).toBeVisible()
})

test('a shopper goes from a product to its reviews and writes another', async ({ page }) => {
  await openProductFromListing(page)
  await page.getByText('Customer reviews', { exact: true }).click()
  await page.getByText('Write a review').click()
  const form = page.getByTestId('submit-review-screen')
  await form.getByRole('button', { name: 'Overall Rating 4' }).click()
  await form.getByPlaceholder('Example: Great features!').fill('Good nights')
  await form.getByPlaceholder(/^Example: I bought this/).fill('They help me fall asleep.')
  await form.getByPlaceholder('Example: bob27').fill('Fern')
  await form.getByPlaceholder('Example: bob@example.com').fill('fern@example.com')
  await form.getByRole('checkbox').click()
  await form.getByText('Submit', { exact: true }).click()
  await page.getByText('Your review was submitted!').waitFor()
  await page.getByTestId('submit-review-alert-close').click()
  await expect(form).toBeHidden()
  await expect(page.getByTestId('review-screen')).toBeVisible()
})

test("a press on the reviews' search field brings the controls to the top", async ({ page }) => {
  await openProductFromListing(page)
  await page.getByText('Customer reviews', { exact: true }).click()
  const field = page.getByPlaceholder('Search by keyword or phrase')
  await field.click()
  // Its list starts below the header, and the controls begin with what reviewers mention.
  const list = page.getByTestId('reviews-list')
  const topOf = async (part: Locator) => (await part.boundingBox())?.y ?? 0
  await expect.poll(async () => (await topOf(field)) - (await topOf(list))).toBeLessThan(250)
  await expect(field).toBeFocused()
})

test('a double click on a heart adds the product, and the next click removes it', async ({ page }) => {
  await openProductFromListing(page)
  const add = page.getByRole('button', { name: `Add ${NAME} to wishlist` }).first()
  await add.dblclick({ delay: 50 })
  // If the second click took the product out again, that would be done by now.
  await page.waitForTimeout(300)
  await page
    .getByRole('button', { name: `Remove ${NAME} from wishlist` })
    .first()
    .click()
  await expect(add).toBeVisible()
})

test('a shopper takes the quiz from a listing, opens a product and comes back to the results', async ({
  page,
}) => {
  await page.goto('/shop/health-wellness/herbal-remedies/sleep')
  await page.getByRole('link', { name: 'Sleep well: find your own routine' }).click()
  await page.getByRole('button', { name: 'Start the quiz' }).click()
  for (const name of ['I lie awake', 'Exercise', 'In the evening', 'With a cup of tea']) {
    await page.getByRole('checkbox', { name }).click()
    await page.getByTestId('navigation-next').filter({ visible: true }).click()
  }
  const results = page.getByRole('heading', { name: 'A calmer evening starts here' })
  await expect(results).toBeVisible()

  await page.getByRole('button', { name: `Tap to view product ${NAME}` }).click()
  await expect(page.getByTestId('find-in-store-widget-button')).toBeVisible()
  await expect(results).toBeHidden()
  await page.goBack()
  await expect(results).toBeVisible()
})

/** Presses a control, and for a moment also whatever else comes to lie in its place. */
async function pressFast(control: Locator) {
  await control.click({ trial: true })
  await control.evaluate(async (element) => {
    const { left, top } = element.getBoundingClientRect()
    const onTop = () => document.elementFromPoint(left + 5, top + 5)
    const press = () => onTop()?.dispatchEvent(new MouseEvent('click', { bubbles: true }))
    const start = performance.now()
    press()
    do {
      await new Promise(requestAnimationFrame)
      if (!element.contains(onTop())) press()
    } while (element.contains(onTop()) || performance.now() - start < 150)
  })
}

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test(`quick presses do not close a drawer, and press nothing beneath it: ${reducedMotion}`, async ({
    page,
  }) => {
    await page.emulateMedia({ reducedMotion })
    await page.goto('/shop/health-wellness/herbal-remedies/sleep')
    const filter = page.getByTestId('listing-controls-filter-button')
    const drawer = page.getByTestId('sort-drawer')
    await pressFast(page.getByTestId('listing-controls-sort-button'))
    // This button lies over the tabs.
    await pressFast(page.getByTestId('sort-drawer-form-touchable'))
    await expect(drawer).toBeHidden()
    await expect(filter).toBeVisible()

    await pressFast(filter)
    const seeResults = page.getByTestId('listing-controls-apply-filters-touchable')
    await pressFast(seeResults)
    await expect(seeResults).toBeHidden()
    await expect(filter).toBeVisible()
  })
}

test('quick presses in a window open the next one, and press nothing beneath it', async ({ page }) => {
  await page.goto('/preview/playground')
  await page.getByText('Open the window', { exact: true }).click()
  await pressFast(page.getByText('Open another window'))
  await page.getByText('Another window', { exact: true }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).first().click()
  await expect(page.getByText('Open the window', { exact: true })).toBeVisible()
})
