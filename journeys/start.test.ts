import { expect, test } from '@playwright/test'

type Call = { service: string; call: string; arguments: unknown[] }

test('opens on the brand, tells who must know, and is the same installation the next time', async ({
  page,
}) => {
  const told: Call[] = []
  const conversions: string[] = []
  page.on('request', (request) => {
    const path = new URL(request.url()).pathname
    if (path === '/reports/events') told.push(...(request.postDataJSON() as Call[]))
    if (path === '/reports/experiments') conversions.push(request.postData() ?? '')
  })
  const started = () =>
    told.find(({ arguments: [message] }) => message === '[AppStart]: App started and mounted')
  const context = () => started()?.arguments[1] as { userId: string; deviceId: string } | undefined

  await page.goto('/')
  await expect(page.getByRole('heading', { name: 'Fernhall' })).toBeVisible()
  await expect.poll(started).toBeTruthy()
  expect(context()).toMatchObject({ userId: 'guest', userEmail: 'guest' })
  const screenView = { service: 'firebase', call: 'logScreenView', arguments: [{ screen_name: 'Home' }] }
  await expect.poll(() => told).toContainEqual(screenView)
  await expect.poll(() => conversions.join()).toContain('View Screen - Home')

  const before = context()?.deviceId
  told.length = 0
  await page.reload()
  await expect.poll(started).toBeTruthy()
  expect(context()?.deviceId).toBe(before)
})

test('reports a crash without what the log says of the shopper', async ({ page }) => {
  const reports: string[] = []
  page.on('request', (request) => {
    if (request.url().includes('/envelope/')) reports.push(request.postData() ?? '')
  })
  await page.goto('/')
  await expect(page.getByRole('heading', { name: 'Fernhall' })).toBeVisible()
  await page.evaluate(() => {
    console.warn('Mail to ann@example.com')
    setTimeout(() => {
      throw new Error('Lost the basket')
    })
  })
  await expect.poll(() => reports.join()).toContain('Lost the basket')
  expect(reports.join()).toContain('"environment":"production"')
  expect(reports.join()).not.toContain('ann@example.com')
})
