import { expect } from '@playwright/test'
import { returning, test } from './shopper'

test('a shopper finds a store on the map, gets the way there and calls it', async ({ page, context }) => {
  // The maps site is faked, so that the test needs no internet.
  await context.route('https://maps.apple.com/**', (route) => route.fulfill({ body: 'The way' }))
  await returning(page)
  await page.goto('/stores')
  const field = page.getByPlaceholder('Search for a town or postcode')
  await field.fill('Brighton &')
  await page.getByText('Brighton & Hove', { exact: true }).last().click()
  await expect(field).toHaveValue('')
  const pin = page.getByRole('button', { name: 'Brighton & Hove', exact: true })
  await expect(pin).toBeInViewport()

  await pin.click()
  const hours = page.getByTestId('map-store-callout-open-summary')
  await expect(hours).toHaveText(/^Open /)
  await page.keyboard.press('Escape')
  await expect(hours).toBeHidden()
  await expect(pin).toBeFocused()
  await page.keyboard.press('Enter')
  const more = page.getByRole('button', { name: 'Show more information about this store' })
  await more.click()

  await expect(page.getByTestId('store-information-address-label')).toContainText('Brighton & Hove, BN1')
  await expect(page.getByTestId('store-information-open-status-label')).toHaveText(/^Open /)
  const maps = page.waitForEvent('popup')
  await page.getByRole('button', { name: 'Get directions to this store' }).click()
  const destination = new URL((await maps).url()).searchParams.get('daddr')
  expect(destination).toMatch(/^Fernhall, .+, Brighton & Hove, BN1/)

  await page.goBack()
  await expect(pin).toBeVisible()
  await more.click()
  // This step comes last: the browser asks before it places a call, and the page gets no input meanwhile.
  const called = page.waitForRequest((request) => Boolean(request.postData()?.includes('tap_call')))
  await page.getByRole('button', { name: 'Call this store' }).click()
  await called
})
