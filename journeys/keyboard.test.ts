/*
 * Drives the shop by keyboard and checks where the focus is after something opens, closes, scrolls
 * or disappears. The tests press keys on an element, which focuses it first, and then look at
 * which element holds the focus.
 */
import { expect } from '@playwright/test'
import { returning, test } from './shopper'

test('closes a dialog or page on Escape and on back, and returns the focus to where it was', async ({
  page,
}) => {
  // These are functions, so that nothing is pressed until the loop calls them.
  const closing = { escape: () => page.keyboard.press('Escape'), back: () => page.goBack() }
  await returning(page)
  await page.goto('/my-account/region')
  await page.getByText('Ireland (English)').click()
  const change = page.getByTestId('region-select-button')
  // The same button is used twice, so the second round also shows that the dialog opens again
  // after Escape.
  for (const close of [closing.escape, closing.back]) {
    await change.press('Enter')
    await expect(page.getByRole('dialog')).toBeVisible()
    await close()
    await expect(page.getByRole('dialog')).toBeHidden()
    await expect(change).toBeFocused()
  }

  await page.getByTestId('home-tab-button').click()
  for (const [link, close] of [
    [page.getByTestId('global-promo-t-and-c-link').first(), closing.escape],
    [page.getByTestId('category-icon-card-0'), closing.back],
  ] as const) {
    await link.press('Enter')
    // The link must be hidden before closing. Otherwise the focus check below could pass without
    // anything having opened.
    await expect(link).toBeHidden()
    await close()
    await expect(link).toBeFocused()
  }
})

test('scrolls a product fully into view when Tab moves the focus to it', async ({ page }) => {
  await returning(page)
  await page.goto('/')
  await page
    .getByRole('button', { name: /^Tap to add product/ })
    .first()
    .press('Tab')
  const second = page.getByRole('link', { name: /^Tap to view product/ }).nth(1)
  await expect(second).toBeFocused()
  // A ratio of 1 asks for the whole element. By default a single visible pixel would be enough.
  await expect(second).toBeInViewport({ ratio: 1 })
})

test('keeps the focus in the basket after a product is removed', async ({ page }) => {
  await returning(page)
  await page.goto('/')
  await page.getByTestId('basket-tab-button').click()
  const lines = page.getByTestId('basket-list-item-quantity')
  for (const count of [1, 2]) {
    await page
      .getByRole('button', { name: /^(Quick add|Add to basket),/ })
      .first()
      .click()
    // Waiting for each new line keeps the second click from running before the first product is in
    // the basket.
    await expect(lines).toHaveCount(count)
  }
  await lines.last().press('Enter')
  await page.getByTestId('remove-from-basket-button').press('Enter')
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.keyboard.press('Tab')
  // This also proves that one line is left: the locator matched two before the removal, and the
  // expectation fails if it matches more than one element.
  await expect(lines).toBeFocused()
})

test('counts a held key as one press, and keeps the focus inside the quantity drawer', async ({ page }) => {
  await returning(page)
  await page.goto('/')
  await page.getByTestId('basket-tab-button').click()
  await page
    .getByRole('button', { name: /^Quick add/ })
    .first()
    .click()
  await page.getByTestId('basket-list-item-quantity').press('Enter')
  const more = page.getByLabel('Increase quantity')
  await more.focus()
  // Pressing a key that is already down sends a repeat, so this is one press and four repeats. The
  // quantity goes from 1 to 2, where counting each event would give 6.
  for (let repeats = 0; repeats < 5; repeats++) await page.keyboard.down('Enter')
  await page.keyboard.up('Enter')
  await expect(page.getByRole('dialog').getByLabel('2 products')).toBeVisible()

  const update = page.getByTestId('update-basket-button')
  // Tab on the update button wraps round to the first control of the drawer, and Shift+Tab wraps
  // back.
  await update.press('Tab')
  await expect(page.getByLabel('Decrease quantity')).toBeFocused()
  await page.keyboard.press('Shift+Tab')
  await expect(update).toBeFocused()
})

test('gives the focus back when the filters close', async ({ page }) => {
  await returning(page)
  await page.goto('/shop/vitamins-supplements/vitamins/vitamin-c')
  const filter = page.getByTestId('listing-controls-filter-button')
  await filter.press(' ')
  await page.getByTestId('listing-controls-apply-filters-touchable').press('Enter')
  await expect(filter).toBeFocused()
})
