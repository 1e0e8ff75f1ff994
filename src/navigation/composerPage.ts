import { ComposerScreen, type ComposerPageOptions } from '@/composer/ComposerScreen'

/**
 * Builds the props of a route whose page the content service lays out. Without a path, the route's parameters supply
 * it.
 */
export const composerPage = (path?: string, options?: ComposerPageOptions) => ({
  component: ComposerScreen,
  initialParams: path === undefined ? undefined : { path, ...options },
})
