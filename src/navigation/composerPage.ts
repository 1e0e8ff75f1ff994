import { ComposerScreen } from '@/composer/ComposerScreen'

/** Spread on a route whose page the content service lays out; without a path the route's parameters name it. */
export const composerPage = (path?: string, options?: { keepsLayout: boolean }) => ({
  component: ComposerScreen,
  initialParams: path === undefined ? undefined : { path, ...options },
})
