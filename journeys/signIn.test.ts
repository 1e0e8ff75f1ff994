import { expect } from '@playwright/test'
import { returning, signInAs, test } from './shopper'

test('a reload keeps a shopper signed in, and signing out removes the personal data', async ({ page }) => {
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

test('two tabs that find the sign-in expired renew it once, and both stay signed in', async ({
  page,
  context,
}) => {
  await returning(page)
  await page.goto('/my-account')
  await signInAs(page, 'Emma Clarke')
  await expect(page.getByText('Sign out')).toBeVisible()
  await page.goto('/sandbox')
  await page.evaluate(() => {
    const credentials = JSON.parse(localStorage.getItem('identity-credentials') ?? '') as object
    const idToken = `e30.${btoa('{"exp":1}')}.unsigned`
    localStorage.setItem('identity-credentials', JSON.stringify({ ...credentials, idToken }))
  })
  const tabs = [page, await context.newPage()]
  let renewals = 0
  await context.route('**/oauth/token', async (route) => {
    renewals++
    const response = await route.fetch()
    // The answer is slow, so that the other tab starts meanwhile.
    await new Promise((later) => setTimeout(later, 2000))
    await route.fulfill({ response })
  })
  await Promise.all(tabs.map((tab) => tab.goto('/my-account')))
  for (const tab of tabs) await expect(tab.getByText('Sign out')).toBeVisible()
  expect(renewals).toBe(1)
})
