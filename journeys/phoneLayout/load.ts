import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { ModuleKind, ScriptTarget, transpileModule } from 'typescript'

const library = '/yoga-layout/dist/src/index.js'

/**
 * Phones lay out with Yoga and browsers with CSS, which sometimes differ. This adds the function `comparePhoneLayout` to
 * the page, which finds out where they do.
 */
export async function loadPhoneLayout(page: Page) {
  const { outputText } = transpileModule(readFileSync(join(__dirname, 'inPage.ts'), 'utf8'), {
    compilerOptions: { module: ModuleKind.ESNext, target: ScriptTarget.ESNext },
  })
  await page.route('**/yoga-layout/**', (route) =>
    route.fulfill({ path: join('node_modules', new URL(route.request().url()).pathname) }),
  )
  await page.addScriptTag({ type: 'module', content: outputText.replace('yoga-layout', library) })
  await page.waitForFunction(() => 'comparePhoneLayout' in window)
}
