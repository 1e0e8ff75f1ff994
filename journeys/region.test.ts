/*
 * Changes the country of a signed-in shopper while the configuration cannot be loaded, then lets
 * it succeed. Both variants share the steps up to the failure and the checks after it, and differ
 * only in how they recover.
 */
import { expect } from '@playwright/test'
import { returning, signInAs, test } from './shopper'

for (const then of ['another try', 'another start']) {
  test(`a change of country that fails at first succeeds with ${then}, and signs the shopper out`, async ({
    page,
  }) => {
    // Triples the time limit of the test.
    test.slow()
    await returning(page)
    await page.goto('/my-account')
    await signInAs(page, 'Emma Clarke')
    await expect(page.getByText('Sign out')).toBeVisible()
    await page.getByText('Region & language').click()
    await page.getByText('Nederland (Nederlands)').click()
    await page.getByTestId('region-select-button').click()
    // Blocking starts only here, so the pages before it load normally and just the change itself
    // fails.
    await page.route('**/mobile/config', (route) => route.abort())
    await page.getByTestId('region-update-button').click()
    const tryAgain = page.getByText('Probeer opnieuw')
    await expect(tryAgain).toBeVisible({ timeout: 15_000 })
    // The block is lifted before the recovery, or that would fail as well.
    await page.unroute('**/mobile/config')
    await (then === 'another try' ? tryAgain.click() : page.reload())

    await expect(page.getByTestId('home-tab-button')).toHaveAttribute('aria-selected', 'true')
    await expect(page.locator('html')).toHaveAttribute('lang', 'nl-NL')
    await expect(page.getByText(/^€\d/).first()).toBeVisible()
    // Euro prices are awaited first, since a page that is still empty would also have no pounds.
    await expect(page.getByText('£')).toHaveCount(0)
    await page.getByTestId('account-tab-button').click()
    await expect(page.getByText('Welkom bij Fernhall')).toBeVisible()
    await page.getByText('Mijn berichten').click()
    await expect(page.getByTestId('messages-inbox').getByText('Een avondritme dat bij je past')).toBeVisible()
    await expect(page.getByText(/^Emma/)).toHaveCount(0)
  })
}
