/*
 * Registers new shoppers, once on the way to the checkout and once for an address that has ordered
 * as a guest. Both tests fill in the same form and then sign in through a popup, where the new
 * account is chosen by its name.
 */
import { expect, type Page } from '@playwright/test'
import { openCheckout, returning, test } from './shopper'

/**
 * Fills in and sends the form, but does not wait for the outcome, which differs between the tests.
 * The last name is fixed, so "Noor" appears in the popup as "Noor Jansen".
 */
async function fillIn(page: Page, firstName: string, email: string) {
  const type = (field: string, text: string) => page.getByTestId(`registration-form-${field}`).fill(text)
  await type('first-name', firstName)
  await type('last-name', 'Jansen')
  await type('email', email)
  await type('password', 'Sunflower7')
  await type('confirm-password', 'Sunflower7')
  await page.getByTestId('registration-form-terms-container').click()
  await page.getByText('Sign up', { exact: true }).click()
}

test('a shopper registers on the way to the checkout, signs in and continues there', async ({ page }) => {
  await returning(page)
  await page.goto('/')
  await openCheckout(page)
  await page.getByText('Create account', { exact: true }).click()
  await fillIn(page, 'Noor', 'noor.jansen@example.com')
  await expect(page.getByText('Account Created')).toBeVisible()

  const popup = page.waitForEvent('popup')
  await page.getByText('Log in', { exact: true }).click()
  await (await popup).getByText('Noor Jansen').click()
  // Signing in has to lead on to the payment, not back to the account page.
  await expect(page.getByText('Pay now')).toBeVisible()
  await expect(page.getByText('noor.jansen@example.com')).toBeVisible()

  await page.goBack()
  await expect(page.getByText(/^Checkout \(/)).toBeVisible()
})

test('a shopper who has ordered as a guest confirms the email address first', async ({ page }) => {
  await returning(page)
  // The flag that requires email confirmation arrives only after the registration has been sent.
  const registered = page.waitForResponse(/\/customer\/register/)
  // Requests for flags are held until the registration has been answered. The wait for that answer
  // is created before the form is sent, so the response cannot slip past it.
  await page.route(/\/flags\//, async (route) => {
    await registered
    await route.continue()
  })
  await page.goto('/my-account')
  await page.getByText('Register', { exact: true }).click()
  await fillIn(page, 'Rosa', 'rosa.guest@example.com')
  await expect(page.getByText('Welcome back')).toBeVisible()

  const popup = page.waitForEvent('popup')
  await page.getByText('Sign in', { exact: true }).last().click()
  const provider = await popup
  // The popup stays open for both steps: the e-mail is opened first, and only then is the account
  // chosen.
  await provider.getByText('Open the e-mail to rosa.guest@example.com').click()
  await provider.getByText('Rosa Jansen').click()
  await expect(page.getByText('Sign out')).toBeVisible()
})
