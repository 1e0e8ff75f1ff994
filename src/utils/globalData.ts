import { createContext, use } from 'react'
import type { CmsGlobalQuery } from '@/backend/documents/CMSGlobal.generated'
import { logError } from './log'
import { syncNoop } from './noop'
import { present } from './present'
import { useOnMount } from './useOnMount'

type Content = NonNullable<CmsGlobalQuery['cmsGlobal']>
type Entry<List extends keyof Content> = NonNullable<NonNullable<Content[List]>[number]>
export type GlobalBannerEntry = Entry<'globalBanners'>
export type StaticAlertEntry = Entry<'staticAlerts'>

/** The banners and alerts that the content service shows across screens. A screen passes its keys to get its own. */
export type GlobalData = {
  getActiveGlobalBanner(keys?: readonly string[]): GlobalBannerEntry | undefined
  getActiveGlobalStaticAlert(keys?: readonly string[]): StaticAlertEntry | undefined
  /** Fetches the data right away. A banner that arrived later would push down what the shopper is already reading. */
  fetchNow(): void
  globalDataLoading: boolean
  globalData?: Content
  globalDataError?: Error
}

export const defaultContext: GlobalData = {
  getActiveGlobalBanner: syncNoop(),
  getActiveGlobalStaticAlert: syncNoop(),
  fetchNow: syncNoop(),
  globalDataLoading: true,
}
export const GlobalDataContext = createContext(defaultContext)
export function useGlobalData(): GlobalData {
  const data = use(GlobalDataContext)
  useOnMount(data.fetchNow)
  return data
}

type Texts = readonly (string | null | undefined)[] | null | undefined

const filled = (texts: Texts) => present(texts).filter((text) => typeof text === 'string' && text !== '')

const expressions = new Map<string, RegExp | undefined>()

/** Compiles a pattern from the content service. An invalid one gives undefined and so matches nothing. */
function expressionOf(pattern: string): RegExp | undefined {
  if (!expressions.has(pattern)) {
    try {
      expressions.set(pattern, new RegExp(pattern))
    } catch (failure) {
      expressions.set(pattern, undefined)
      const meta = { pattern }
      logError({ scope: 'Global content', message: 'Broken pattern', meta, error: failure })
    }
  }
  return expressions.get(pattern)
}

/** Whether one of the patterns is found somewhere in one of the keys. */
export const matches = (patterns: Texts, keys: Texts): boolean =>
  filled(patterns).some((pattern) => filled(keys).some((key) => expressionOf(pattern)?.test(key)))

type Rules = { inclusions?: Texts; exclusions?: Texts }

/** Returns whether content with these rules applies to a screen with these keys. Without keys, all content applies. */
export function matchPaths(keys: Texts, rules: Rules = {}): boolean {
  if (!keys?.length) return true
  const isIncluded = !filled(rules.inclusions).length || matches(rules.inclusions, keys)
  return isIncluded && !matches(rules.exclusions, keys)
}
