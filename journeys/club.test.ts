/*
 * Joins the club as a signed-in shopper, signs out, then signs in again through a popup and
 * expects 300 points and a card number on the same account.
 */
import { expect } from '@playwright/test'
import { returning, signInAs, test } from './shopper'

const name = "Niamh O'Sullivan"

test('a shopper who joins the club still has the card after signing in again', async ({ page }) => {
  await returning(page)
  await page.goto('/my-account')
  await signInAs(page, name)
  await expect(page.getByText('Sign out')).toBeVisible()
  await page.getByText('Find out more').click()
  await page.getByRole('checkbox').click()
  await page.getByText('Join Orchard Club').click()
  await expect(page.getByText("We've set up your card")).toBeVisible()

  // The wait begins before the click, because a popup that opened before anyone listened would be
  // missed.
  const popup = page.waitForEvent('popup')
  await page.getByTestId('sign-out-button').last().click()
  await (await popup).getByText(name).click()
  await page.getByTestId('account-tab-button').click()
  await page.getByTestId('my-account-rewardssummary-button').click()
  await expect(page.getByTestId('ocl-card-points')).toHaveText('300')
  await expect(page.getByText(/^Card number: \d+$/)).toBeVisible()
})
