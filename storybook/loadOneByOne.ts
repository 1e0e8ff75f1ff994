import { logError } from '@/utils/log'

/** Loads the modules in order. One that fails is logged and skipped, so that the others can still be seen. */
export function loadOneByOne(modules: Readonly<Record<string, () => unknown>>): void {
  for (const [path, load] of Object.entries(modules)) {
    try {
      load()
    } catch (error) {
      logError({ scope: 'Storybook', message: `${path} could not be loaded`, error: String(error) })
    }
  }
}
