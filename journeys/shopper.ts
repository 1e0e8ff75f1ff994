import type { Page } from '@playwright/test'

/** Marks the onboarding as seen, so that the app starts on Home. */
export const returning = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('ONBOARDING_STORAGE_ID\\ONBOARDING_COMPLETED_FLAG', 'true'))

/** Signs in on the identity provider's page, which opens in a pop-up. */
export async function signInAs(page: Page, name: string) {
  const popup = page.waitForEvent('popup')
  await page.getByText('Sign in', { exact: true }).last().click()
  await (await popup).getByText(name).click()
}

/** Opens the checkout with the first product that the empty basket suggests. */
export async function openCheckout(page: Page) {
  await page.getByTestId('basket-tab-button').click()
  await page
    .getByRole('button', { name: /^Quick add/ })
    .first()
    .click()
  await page.getByText(/^Checkout \(/).click()
}
