import { expect } from '@playwright/test'
import { loadPhoneLayout } from './phoneLayout/load'
import { returning, test } from './shopper'

/** Stories whose boxes may differ on a phone. */
const harmless = [
  'IconButton / default', // a text in a button for an icon
]

test('a tester opens the catalogue from the developer menu, and every story is drawn, as on a phone', async ({
  page,
}) => {
  test.setTimeout(360_000)
  // A story that fails inside an error boundary of its own shows only in the log, as does a module that does not load.
  const failures: string[] = []
  let open = 'the way to the catalogue'
  page.on('pageerror', ({ message }) => failures.push(`${open}: ${message}`))
  page.on('request', (request) => {
    const logged = request.postData()?.match(/\[(Storybook|Rendering)\]: .{0,200}/)
    if (logged) failures.push(`around ${open}: ${logged[0]}`)
  })

  await returning(page)
  await page.goto('/my-account')
  await page.getByText('App settings').click()
  for (let i = 0; i < 10; i++)
    await page.getByTestId('settings-secret-dev-menu-action').dispatchEvent('click')
  await page.getByText('Navigate to Storybook').click()
  await page
    .getByTestId(/^catalogue-group-/)
    .first()
    .click()
  await expect(page.getByRole('button', { name: 'Previous story' })).toBeDisabled()

  await loadPhoneLayout(page)
  for (let isLast = false; !isLast;) {
    // One call per story keeps the test short. It presses from inside the page, as a story's modal covers the button.
    const story = await page.evaluate(async () => {
      for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame)
      const find = (selector: string) => document.querySelector<HTMLElement>(selector)
      const next = find('[aria-label="Next story"]')
      const seen = {
        name: ['kind', 'story']
          .map((part) => find(`[data-testid=catalogue-open-${part}]`)?.textContent)
          .join(' / '),
        hasFailed: find('[data-testid=catalogue-story-failed]') !== null,
        isLast: next?.ariaDisabled === 'true',
        misplaced: await window.comparePhoneLayout(),
      }
      if (!next) throw new Error('The catalogue is gone')
      next.click()
      return seen
    })
    open = story.name
    isLast = story.isLast
    if (story.hasFailed) failures.push(`${open}: failed while it was drawn`)
    if (!harmless.includes(open)) failures.push(...story.misplaced.map((box) => `${open}: ${box}`))
  }
  await page.waitForTimeout(1000) // the log goes out twice a second
  expect(failures).toEqual([])
})
