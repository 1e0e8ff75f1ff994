import { expect } from '@playwright/test'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { openCheckout, returning, signInAs, test } from './shopper'

test("shows another site's page in the app without sending it cookies or tokens", async ({ page }) => {
  // The frame reports this as "https://guides.example/th%C3%A9%20&%20sleep", which must not open a new window.
  const guide = 'https://Guides.example/thé & sleep'
  const asked: string[] = []
  await page.route('https://guides.example/**', async (route) => {
    asked.push(JSON.stringify(await route.request().allHeaders()))
    await route.fulfill({ contentType: 'text/html', body: 'Sleep well' })
  })
  const children = [{ name: 'webview', properties: { uri: guide } }]
  await page.route('**/api/composer', (route) =>
    route.fulfill({ json: { layout: { name: 'Home', widgets: [{ name: 'screen', children }] } } }),
  )
  await returning(page)
  await page.goto('/')
  // The app loads the magazine's page in a frame of its own.
  const frame = page.getByTestId('home-screen').locator('iframe')
  await expect(frame.contentFrame().getByText('Sleep well')).toBeVisible()
  expect(asked).toHaveLength(1)
  expect(asked.join()).not.toMatch(/cookie|authorization/i)
})

test('the id token does not follow the payment page to another site', async ({ page }) => {
  // This needs a real server, since Playwright does not route redirected requests. It allows any header and origin.
  const asked: string[] = []
  const elsewhere = createServer((request, response) => {
    asked.push(`${request.method}`)
    response.writeHead(200, { 'access-control-allow-origin': '*', 'access-control-allow-headers': '*' }).end()
  })
  await new Promise<void>((listening) => elsewhere.listen(0, '127.0.0.1', listening))
  try {
    const location = `http://127.0.0.1:${(elsewhere.address() as AddressInfo).port}/`
    await page.route('**/site/checkout/payment*', (route) =>
      route.fulfill({ status: 302, headers: { location } }),
    )
    await returning(page)
    await page.goto('/my-account')
    await signInAs(page, 'Emma Clarke')
    await expect(page.getByText('Sign out')).toBeVisible()
    await openCheckout(page)
    await expect(page.getByText(/^14 Meadowsweet Lane/)).toHaveCount(2)
    await page.getByText('Pay now').click()
    await expect(page.getByText(/^Your order failed to complete/)).toBeVisible()
    expect(asked).toEqual([])
  } finally {
    elsewhere.close()
  }
})

test("says that something went wrong when an editor's link leads nowhere", async ({ page }) => {
  await page.route('**/site/book-a-call', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<a href="http://">Our guide</a>' }),
  )
  await returning(page)
  await page.goto('/cqa')
  await page.getByRole('button', { name: 'Book an appointment', exact: true }).click()
  await page.getByTestId('cqa-book-a-call-webview').contentFrame().getByText('Our guide').click()
  await expect(page.getByText('Oops, something went wrong')).toBeVisible()
})
