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

/** What the content service says across screens. A screen names itself by keys to learn what is for it. */
export type GlobalData = {
  getActiveGlobalBanner(keys?: readonly string[]): GlobalBannerEntry | undefined
  getActiveGlobalStaticAlert(keys?: readonly string[]): StaticAlertEntry | undefined
  /** Later it would push down what the shopper reads already. */
  askAtOnce(): void
  globalDataLoading: boolean
  globalData?: Content
  globalDataError?: Error
}

export const defaultContext: GlobalData = {
  getActiveGlobalBanner: syncNoop(),
  getActiveGlobalStaticAlert: syncNoop(),
  askAtOnce: syncNoop(),
  globalDataLoading: true,
}
export const GlobalDataContext = createContext(defaultContext)
export function useGlobalData(): GlobalData {
  const data = use(GlobalDataContext)
  useOnMount(data.askAtOnce)
  return data
}

type Texts = readonly (string | null | undefined)[] | null | undefined

const filled = (texts: Texts) => present(texts).filter((text) => typeof text === 'string' && text !== '')

const expressions = new Map<string, RegExp | undefined>()

/** A pattern of the content service, or nothing for one that is no regular expression: it is found nowhere. */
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

/** Whether what has these rules applies to what a screen is known by. Without keys everything does. */
export function matchPaths(keys: Texts, rules: Rules = {}): boolean {
  if (!keys?.length) return true
  const isIncluded = !filled(rules.inclusions).length || matches(rules.inclusions, keys)
  return isIncluded && !matches(rules.exclusions, keys)
}
