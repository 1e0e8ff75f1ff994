import { expect, test } from '@playwright/test'
import { returning } from './shopper'

test('a shopper finds an answer in the help centre, and the delivery terms from there', async ({ page }) => {
  await returning(page)
  await page.goto('/help-center')
  await page.getByText('Delivery', { exact: true }).click()
  await page.getByText('Can I collect my order from a store?').click()
  await expect(page.getByText('Bring your order number and some form of ID.')).toBeVisible()
  await page.goBack()
  await page.goBack()

  await page.getByTestId('help-centre-delivery-&-returns').click()
  await page.getByText('terms of Click & Collect').click()
  await expect(page.getByTestId('resource-header-title')).toHaveText('Click & Collect')
  await expect(page.getByText('What to bring')).toBeVisible()
  await page.goBack()
  await page.goBack()
  await expect(page.getByTestId('help-center-header-title')).toBeVisible()
})
