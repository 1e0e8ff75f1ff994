import { expect } from '@playwright/test'
import { returning, signInAs, test } from './shopper'

test('a basket is filled, stays after signing in, and is empty after signing out', async ({ page }) => {
  await returning(page)
  await page.goto('/')
  const openTab = (name: string) => page.getByTestId(`${name}-tab-button`).click()
  const total = page.getByTestId('basket-order-summary-subtotal-label')
  const amountsAgree = async (items: number) => {
    await expect(page.getByText(`Total (${items === 1 ? '1 item' : `${items} items`})`)).toBeVisible()
    await expect(page.getByText(`Checkout (${await total.innerText()})`)).toBeVisible()
    await expect(page.getByTestId('basket-tab-button')).toContainText(`${items}`)
  }

  await openTab('basket')
  await expect(page.getByText('Your basket is empty')).toBeVisible()
  await page
    .getByRole('button', { name: /^Quick add/ })
    .first()
    .click()
  await amountsAgree(1)
  await page.getByText('Edit', { exact: true }).click()
  await page.getByLabel('Increase quantity').click()
  await page.getByTestId('update-basket-button').click()
  await amountsAgree(2)

  await openTab('account')
  await signInAs(page, 'Emma Clarke')
  await expect(page.getByText('Sign out')).toBeVisible()
  await openTab('basket')
  await expect(page.getByText('Orchard Club card applied')).toBeVisible()
  await amountsAgree(2)

  await openTab('account')
  await page.getByText('Sign out').click()
  await openTab('basket')
  await expect(page.getByText('Your basket is empty')).toBeVisible()
})
