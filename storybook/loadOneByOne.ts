import { logError } from '@/utils/log'

/** In their order. One that fails is told and left out: the others are still worth seeing. */
export function loadOneByOne(modules: Readonly<Record<string, () => unknown>>): void {
  for (const [path, load] of Object.entries(modules)) {
    try {
      load()
    } catch (error) {
      logError({ scope: 'Storybook', message: `${path} could not be loaded`, error: String(error) })
    }
  }
}
