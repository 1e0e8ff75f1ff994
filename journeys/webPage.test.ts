import { expect, test } from '@playwright/test'
import { returning } from './shopper'

test("shows another site's page in the app, without what is the shopper's", async ({ page }) => {
  const guide = 'https://guides.example/sleep'
  const asked: string[] = []
  await page.route(guide, async (route) => {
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
