/*
 * Books a video call inside an embedded calendar while counting the tracking events that the page
 * sends, then goes on to the help centre and one step back.
 */
import { expect } from '@playwright/test'
import { returning, test } from './shopper'

test('a shopper books a video call, and leaves the expert advice for the help centre', async ({ page }) => {
  const scheduled: string[] = []
  // The listener is attached before the first navigation, so events sent while the page loads
  // count too. One request may carry several events: a body that names the event twice adds two
  // entries, and a request without a body adds none.
  page.on('request', (request) => {
    if (!request.url().endsWith('/reports/events')) return
    scheduled.push(...(request.postData()?.match(/cqa_appointment_scheduled/g) ?? []))
  })
  await returning(page)
  await page.goto('/cqa')
  await page.getByRole('button', { name: 'Book an appointment', exact: true }).click()

  const calendar = page.frameLocator('[data-testid=cqa-book-a-call-webview]')
  await calendar.locator('[name=day] + span').last().click()
  // The click goes to the span beside the input, and `:enabled` passes over times that cannot be
  // chosen.
  await calendar.locator('[name=time]:enabled + span').first().click()
  await calendar.getByText('Continue').click()
  await calendar.getByLabel('Name').fill('Emma Clarke')
  await calendar.getByLabel('Email').fill('emma@example.com')
  expect(scheduled).toEqual([])
  await calendar.getByText('Book the call').click()
  await expect(calendar.getByText('See you then!')).toBeVisible()
  await expect(calendar.getByText('Print')).toBeHidden()
  // The request may leave after the confirmation shows, hence the polling.
  await expect.poll(() => scheduled).toHaveLength(1)

  await page.getByTestId('back-button').click()
  await page.getByText('I have a question about my orders').click()
  await page.getByRole('link', { name: 'Help Centre' }).click()
  await expect(page.getByTestId('help-center-header-title')).toBeVisible()
  await page.goBack()
  await expect(page.getByTestId('cqa-header')).toBeHidden()
  await expect(page.getByTestId('help-center-header-title')).toBeHidden()
})
