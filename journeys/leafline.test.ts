/*
 * Follows links from inside an embedded article to a product, to help and to another site, and
 * checks that each step back returns to the article.
 */
import { expect } from '@playwright/test'
import { returning, test } from './shopper'

test('a reader goes from an article to a product and to help, comes back, and shares the article elsewhere', async ({
  page,
  context,
}) => {
  // The route is set on the context, because one set on the page would not cover the popup that
  // opens later.
  await context.route('https://www.example.com/**', (route) => route.fulfill({ body: 'Shared' }))
  await returning(page)
  await page.goto('/the-leafline')
  // The frame is looked up anew for each action, so `shown` can still be used after leaving the
  // article and coming back.
  const shown = page.getByTestId('leafline-webview').last().contentFrame()
  await shown.getByText('An evening rhythm that suits you').click()
  await shown.getByRole('link', { name: /^Valerian & Hops/ }).click()
  await expect(page.getByTestId('detail-screen')).toBeVisible()
  await page.goBack()
  await expect(page.getByTestId('detail-screen')).toBeHidden()

  await shown.getByRole('link', { name: 'We are here for you' }).click()
  await expect(page.getByText('Questions about a product')).toBeVisible()
  await page.goBack()
  await expect(page.getByText('Questions about a product')).toBeHidden()

  const outside = page.waitForEvent('popup')
  await shown.getByRole('link', { name: 'Share this article' }).click()
  await expect((await outside).getByText('Shared')).toBeVisible()
  // Jumps within the article are no steps back.
  await shown.getByRole('link', { name: 'When you lie awake' }).click()
  await page.goBack()
  await expect(shown.getByRole('heading', { name: 'The Leafline' })).toBeVisible()
})
