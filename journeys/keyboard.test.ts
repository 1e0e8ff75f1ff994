import { expect, test } from '@playwright/test'
import { returning } from './shopper'

test('closes what lies on top by Escape and by a step back, and puts the focus where it was', async ({
  page,
}) => {
  const closing = { escape: () => page.keyboard.press('Escape'), back: () => page.goBack() }
  await returning(page)
  await page.goto('/my-account/region')
  await page.getByText('Ireland (English)').click()
  const change = page.getByTestId('region-select-button')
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
    await expect(link).toBeHidden()
    await close()
    await expect(link).toBeFocused()
  }
})
