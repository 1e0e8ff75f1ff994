import { expect, type Page } from '@playwright/test'
import { returning, test } from './shopper'

/** Finds the controls on screen that lose presses near an edge, because a neighbour's touch area covers it. */
const robbed = (page: Page) =>
  page.evaluate(() => {
    const controls = '[role=button], [role=link], [role=checkbox], [role=radio], input'
    const isTaken = (control: Element, x: number, y: number) => {
      const pressed = document.elementFromPoint(x, y)?.closest(controls)
      if (!pressed || pressed.contains(control) || control.contains(pressed)) return false
      const { top, right, bottom, left } = pressed.getBoundingClientRect()
      // What lies on top of a control may take its presses.
      return x < left - 1 || x > right + 1 || y < top - 1 || y > bottom + 1
    }
    return [...document.querySelectorAll(controls)]
      .filter((control) => {
        if (control.closest('[inert]')) return false
        const { top, right, bottom, left } = control.getBoundingClientRect()
        const middle = (left + right) / 2
        return (
          isTaken(control, middle, top + 2) ||
          isTaken(control, middle, bottom - 2) ||
          isTaken(control, right - 2, (top + bottom) / 2)
        )
      })
      .map((control) => control.outerHTML.slice(0, 200))
  })

test('lets no touch area reach over the control before it', async ({ page }) => {
  await returning(page)
  for (const [path, content] of [
    ['/', 'Top sellers'],
    ['/preview/playground', 'A link close below it'],
    ['/shop/health-wellness/herbal-remedies/sleep', 'Filter'],
  ] as const) {
    await page.goto(path)
    await page.getByText(content, { exact: true }).first().waitFor()
    expect(await robbed(page), path).toEqual([])
  }

  await page.getByRole('link', { name: 'Valerian & Hops Night Tablets, 30 tablets' }).click()
  await page.getByTestId('product-bundle-checkbox').first().scrollIntoViewIfNeeded()
  expect(await robbed(page), 'a product').toEqual([])
})
