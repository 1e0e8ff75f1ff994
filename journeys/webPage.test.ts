import { expect, test } from '@playwright/test'
import { returning } from './shopper'

test("shows another site's page in the app, without what is the shopper's", async ({ page }) => {
  // The frame tells of it as "https://guides.example/th%C3%A9%20&%20sleep", which is no reason to open a window.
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
  await expect(page.frameLocator('iframe').getByText('Sleep well')).toBeVisible()
  expect(asked).toHaveLength(1)
  expect(asked.join()).not.toMatch(/cookie|authorization/i)
})
