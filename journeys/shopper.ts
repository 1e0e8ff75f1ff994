import type { Page } from '@playwright/test'

/** One who has seen the welcome and so starts on Home. */
export const returning = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('ONBOARDING_STORAGE_ID\\ONBOARDING_COMPLETED_FLAG', 'true'))

/** On the provider's page, which opens beside the app's. */
export async function signInAs(page: Page, name: string) {
  const popup = page.waitForEvent('popup')
  await page.getByText('Sign in', { exact: true }).last().click()
  await (await popup).getByText(name).click()
}

/** With the first product that an empty basket offers. */
export async function openCheckout(page: Page) {
  await page.getByTestId('basket-tab-button').click()
  await page
    .getByRole('button', { name: /^Quick add/ })
    .first()
    .click()
  await page.getByText(/^Checkout \(/).click()
}
