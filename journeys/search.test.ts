import { expect } from '@playwright/test'
import { returning, test } from './shopper'

test('suggestions fit what is typed when answers arrive out of order, and the search is remembered', async ({
  page,
}) => {
  // Shorter terms are answered later, so the answers arrive out of order.
  await page.route('**/api/graphql', async (route) => {
    const { variables } = route.request().postDataJSON() as { variables?: { term?: string } }
    const { length } = variables?.term ?? ''
    if (length) await new Promise((resolve) => setTimeout(resolve, 2000 / length))
    await route.continue().catch(() => undefined)
  })
  await returning(page)
  await page.goto('/suggestions')
  await expect(page.getByText('Recent', { exact: true })).toBeVisible()
  // The field is found by role, because the tabs that are rendered in advance have a search field too.
  const field = page.getByRole('searchbox')
  await expect(field).toBeFocused()
  // Nothing may cover the end of the field, where "Cancel" slides in on phones.
  const scanner = page.getByRole('button', { name: 'Tap to open the barcode scanner' })
  await scanner.filter({ visible: true }).first().click({ trial: true })
  await page.keyboard.type('honey', { delay: 50 })
  const honey = page.getByText('Manuka Honey', { exact: true })
  await expect(honey).toBeVisible()
  await page.keyboard.type('zzz', { delay: 50 })
  await expect(page.getByText('No results', { exact: true })).toBeVisible()
  await expect(honey).toHaveCount(0)

  for (let i = 0; i < 3; i++) await page.keyboard.press('Backspace')
  await expect(honey).toBeVisible()
  await page.keyboard.press('Enter')
  await expect(page.getByText('You searched for "honey"')).toBeVisible()
  await page.goBack()
  await expect(field).toHaveValue('honey')
  await field.fill('')
  await page.getByRole('button', { name: 'Remove honey' }).click()
  await expect(page.getByRole('button', { name: 'honey', exact: true })).toHaveCount(0)
})
