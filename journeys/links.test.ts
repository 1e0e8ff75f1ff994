/*
 * Checks the history behind screens: what back and forward do after a link from outside, and after
 * a double press.
 */
import { expect } from '@playwright/test'
import { returning, test } from './shopper'

test('opens a link to the website on its screen, and back leads to Browse and Home', async ({ page }) => {
  await returning(page)
  await page.goto('/shop/brands?x=1')
  await expect(page.getByText('All Brands')).toBeVisible()
  // The screen for brands is open, yet the address is that of the root.
  expect(new URL(page.url()).pathname).toBe('/')
  // The browser's history entries may come a moment after the page.
  await expect.poll(() => page.evaluate(() => (history.state as { at?: number } | null)?.at)).toBe(2)

  // Two steps back match the position 2 above: first Browse, then Home.
  await page.goBack()
  await expect(page.getByTestId('browse-tab-button')).toHaveAttribute('aria-selected', 'true')
  await page.goBack()
  await expect(page.getByTestId('home-tab-button')).toHaveAttribute('aria-selected', 'true')
  // Going forward must not reopen a screen that was left, and neither must a reload.
  await page.goForward()
  await expect(page.getByTestId('home-tab-button')).toHaveAttribute('aria-selected', 'true')

  await page.reload()
  await expect(page.getByTestId('home-tab-button')).toHaveAttribute('aria-selected', 'true')
})

test('opens one page for two quick presses', async ({ page }) => {
  await returning(page)
  await page.goto('/')
  const category = page.getByTestId('category-icon-card-0')
  await category.dblclick()
  await expect(category).toBeHidden()
  // A single step back has to uncover the category. A second page on top would keep it hidden.
  await page.goBack()
  await expect(category).toBeVisible()
})
