/*
 * Counts how many components React renders again for a few common actions. The hook is handed to
 * the visit as its preparation, because React looks for it while loading and would not notice a
 * later one. From then on each commit walks the fiber tree and updates a global tally, which
 * rendersOf resets before a step and reads after it. The steps build on one another, as the
 * product added to the basket is the one whose quantity is changed later, so their order matters.
 */
import type { Browser, Page } from '@playwright/test'
import { listing, row, visit } from './visit'

/**
 * The few fields of React's internal tree that are read here. Children form a linked list, from
 * child along each sibling, and alternate is the node's other version, from before the commit, or
 * null if it has just been mounted.
 */
type Fiber = {
  tag: number
  flags: number
  child: Fiber | null
  sibling: Fiber | null
  alternate: Fiber | null
  memoizedProps: { testID?: string } | null
}
type Renders = { mounted: number; drawn: number; tiles: number }

declare global {
  var renders: Renders
}

/** Counts the components that React renders again, through the hook for its developer tools. */
const watchRenders = () => {
  // These tags are function and class components, including those wrapped in forwardRef or memo.
  const isComponent = ({ tag }: Fiber) => [0, 1, 11, 15].includes(tag)
  const childrenOf = ({ child }: Fiber) => {
    const children: Fiber[] = []
    for (let next = child; next; next = next.sibling) children.push(next)
    return children
  }
  // Elements that are not components add nothing themselves, but are still walked through to reach
  // the components below them.
  const count = (fiber: Fiber): number =>
    childrenOf(fiber).reduce((sum, child) => sum + count(child), Number(isComponent(fiber)))
  const note = (fiber: Fiber) => {
    const before = fiber.alternate
    if (!before) return // has just been mounted
    if (isComponent(fiber) && fiber.flags & 1) {
      globalThis.renders.drawn++
      // The test id sits on the element that a tile renders, so a tile is recognised by its first
      // child.
      if (fiber.child?.memoizedProps?.testID === 'listing-item') globalThis.renders.tiles++
    }
    // Unchanged children still carry the flags of an earlier render, so they are skipped.
    if (fiber.child !== before.child) childrenOf(fiber).forEach(note)
  }
  globalThis.renders = { mounted: 0, drawn: 0, tiles: 0 }
  const hook = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount: () => undefined,
    onCommitFiberRoot: (_: number, { current }: { current: Fiber }) => {
      note(current)
      // Replaced at each commit, whereas the other two add up over all commits of a step.
      globalThis.renders.mounted = count(current)
    },
  }
  Object.assign(globalThis, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook })
}

/** Counts the renders from a step until a while after it. */
async function rendersOf(page: Page, step: () => Promise<unknown>) {
  await page.waitForTimeout(1500)
  // The mounted count is kept, since a step without any commit would otherwise leave 0 to divide
  // by.
  await page.evaluate(() => Object.assign(globalThis.renders, { drawn: 0, tiles: 0 }))
  await step()
  await page.waitForTimeout(1500)
  return page.evaluate(() => globalThis.renders)
}

export async function renderRows(browser: Browser, app: string) {
  const { answer } = await visit(browser, { ...listing(app), prepare: watchRenders }, async (page) => {
    const press = (name: string) => page.getByTestId(name).filter({ visible: true }).first().click()
    const favourite = await rendersOf(page, () => press('listing-item-wish-list-button'))
    const add = await rendersOf(page, () => press('add-to-basket-button'))
    // Opening the search happens outside rendersOf, so only the typed letter is counted.
    await press('search-input-faux-touchable')
    const letter = await rendersOf(page, () => page.keyboard.type('h'))
    await press('basket-tab-button')
    await page.getByText('Edit', { exact: true }).click()
    const quantity = await rendersOf(page, async () => {
      await page.getByLabel('Increase quantity').click()
      await press('update-basket-button')
    })
    return {
      'favourite, with its notification': favourite,
      'add to basket': add,
      'letter in search': letter,
      'quantity in the basket': quantity,
    }
  })
  const steps = Object.entries(answer)
  const tiles = steps.reduce((sum, [, renders]) => sum + renders.tiles, 0)
  // With 12 drawn of 480 mounted the share is 2.5 %. A component drawn in several commits counts
  // each time.
  return [
    ...steps.map(([step, { drawn, mounted }]) =>
      row(
        `Drawn anew: ${step}`,
        `${drawn} of ${mounted}`,
        '≤ 10 %',
        '',
        `${((100 * drawn) / mounted).toFixed(1)} %`,
      ),
    ),
    row('… products that had not changed', tiles, '0'),
  ]
}
