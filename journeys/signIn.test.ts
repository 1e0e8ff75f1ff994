import { expect, test } from '@playwright/test'
import { returning, signInAs } from './shopper'

test('a shopper signs in beside the page, stays signed in, and leaves nothing behind', async ({ page }) => {
  await returning(page)
  await page.goto('/my-account')
  await signInAs(page, 'Emma Clarke')
  const signOut = page.getByText('Sign out')
  await expect(signOut).toBeVisible()

  await page.reload()
  await page.getByTestId('account-tab-button').click()
  await signOut.click()
  await expect(page.getByText('Sign in', { exact: true })).toBeVisible()
  const kept = await page.evaluate(() => JSON.stringify(localStorage))
  expect(kept).not.toMatch(/emma|clarke|refreshToken/i)
})
