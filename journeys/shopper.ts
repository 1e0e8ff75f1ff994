import { test as base, type Page, type Response } from '@playwright/test'

/** The logo that covers the page while the app starts: first that of index.html, then the app's own. */
const splash = '#boot, [data-testid=splash-screen]'

/**
 * Makes opening and reloading a page end when the splash screen has gone. While something covers what Playwright wants to
 * press, it scrolls the page to one place after the other, and the page would still move during the next steps.
 */
function waitForSplash(page: Page) {
  const uncovered = async (opening: Promise<Response | null>) => {
    const response = await opening
    await page.locator(splash).first().waitFor({ state: 'detached' })
    return response
  }
  const [goto, reload] = [page.goto.bind(page), page.reload.bind(page)]
  page.goto = (...args) => uncovered(goto(...args))
  page.reload = (...args) => uncovered(reload(...args))
}

export const test = base.extend({
  context: async ({ context }, run) => {
    context.on('page', waitForSplash)
    await run(context)
  },
})

/** Marks the onboarding as seen, so that the app starts on Home. */
export const returning = (page: Page) =>
  page.addInitScript(() => localStorage.setItem('ONBOARDING_STORAGE_ID\\ONBOARDING_COMPLETED_FLAG', 'true'))

/** Signs in on the identity provider's page, which opens in a pop-up. */
export async function signInAs(page: Page, name: string) {
  const popup = page.waitForEvent('popup')
  // Home, beneath this page, may have such a button too. By its role it is not found there, where no press reaches it.
  await page.getByRole('button', { name: 'Sign in', exact: true }).click()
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
