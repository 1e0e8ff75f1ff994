/*
 * Checks the help centre by walking from questions to answers and delivery terms, and checks jumps
 * to anchors with made-up content. The anchor tests replace the server's answer before the page is
 * opened, so that they control the length of the text and the ids in it.
 */
import { expect } from '@playwright/test'
import { returning, test } from './shopper'

test('a shopper finds an answer in the help centre, and the delivery terms from there', async ({ page }) => {
  await returning(page)
  await page.goto('/help-center')
  await page.getByText('Delivery', { exact: true }).click()
  await page.getByText('Can I collect my order from a store?').click()
  await expect(page.getByText('Bring your order number and some form of ID.')).toBeVisible()
  // One step back for each of the two presses above, the topic and the question.
  await page.goBack()
  await page.goBack()

  await page.getByTestId('help-centre-delivery-&-returns').click()
  await page.getByText('terms of Click & Collect').click()
  await expect(page.getByTestId('resource-header-title')).toHaveText('Click & Collect')
  await expect(page.getByText('What to bring')).toBeVisible()
  await page.goBack()
  await page.goBack()
  await expect(page.getByTestId('help-center-header-title')).toBeVisible()
})

test('an anchor in a help article scrolls to its target', async ({ page }) => {
  // Sixty paragraphs push the heading well below the first screenful, so it comes into view only
  // if the link scrolls.
  const body = `<p><a href="#returns">Jump</a></p>${'<p>Text</p>'.repeat(60)}<h2 id="returns">Target</h2>`
  const widgets = [{ name: 'article', resolveParamRefs: { article_1_0_0: 'article' } }]
  const layout = { widgets, resolveParamValues: { article: { data: { title: 'Help', body } } } }
  await page.route('**/composer/help-center/article/*', (route) => route.fulfill({ json: { layout } }))
  await returning(page)
  await page.goto('/help-center/article/1')
  await page.getByRole('link', { name: 'Jump' }).click()
  await expect(page.getByText('Target')).toBeInViewport()
})

test('an anchor scrolls to its target in the same text, although the next text has one of the same name', async ({
  page,
}) => {
  // Both texts use the id `returns`, so a lookup across the whole page could not tell the two
  // headings apart.
  const text = (target: string) =>
    `<p><a href="#returns">Jump</a></p>${'<p>Text</p>'.repeat(30)}<h2 id="returns">${target}</h2>`
  const texts = ['Target', 'Another target'].map((target) => ({
    name: 'html',
    properties: { content: text(target) },
  }))
  const widgets = [{ name: 'screen', children: [{ name: 'scrollview', children: texts }] }]
  await page.route('**/api/composer', (route) =>
    route.fulfill({ json: { layout: { name: 'Home', widgets } } }),
  )
  await returning(page)
  await page.goto('/')
  await page.getByRole('link', { name: 'Jump' }).first().click()
  // Without `exact`, "Target" would also match "Another target", since text is otherwise matched
  // as a substring without regard to case.
  await expect(page.getByText('Target', { exact: true })).toBeInViewport()
})
