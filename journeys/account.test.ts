import { expect } from '@playwright/test'
import { returning, signInAs, test } from './shopper'

test('a shopper opens an old order, then deletes the account and is a guest again', async ({ page }) => {
  await returning(page)
  await page.goto('/my-account')
  await signInAs(page, 'Daan de Vries')
  await page.getByText('My orders').click()
  const numbers = page.getByTestId('order-order-number-label')
  await expect(numbers).toHaveCount(10)
  // The list has two pages.
  await numbers.last().scrollIntoViewIfNeeded()
  await expect(numbers).toHaveCount(12)
  const number = (await numbers.last().textContent()) ?? ''
  await page.getByText('View Order').last().click()
  await expect(page.getByText(`Order ${number}`)).toBeVisible()
  await expect(page.getByText('Order details')).toBeVisible()

  await page.goto('/my-account/delete')
  await page.getByText('Delete my account').click()
  await page.getByText('Yes, delete it').click()
  await expect(page.getByText('Your account is deleted')).toBeVisible()
  await page.getByTestId('sign-out-button').click()
  await expect(page.getByText('Welcome to Fernhall')).toBeVisible()

  // A guest has no account to delete.
  await page.goto('/my-account/delete')
  await expect(page.getByText('Top sellers')).toBeVisible()
})
