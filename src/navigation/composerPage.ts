import { ComposerScreen, type ComposerPageOptions } from '@/composer/ComposerScreen'

/** Spread on a route whose page the content service lays out; without a path the route's parameters name it. */
export const composerPage = (path?: string, options?: ComposerPageOptions) => ({
  component: ComposerScreen,
  initialParams: path === undefined ? undefined : { path, ...options },
})
