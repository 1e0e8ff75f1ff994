import { createContext, use } from 'react'
import type { CmsGlobalQuery } from '@/backend/documents/CMSGlobal.generated'
import { syncNoop } from './noop'

type Content = NonNullable<CmsGlobalQuery['cmsGlobal']>
type Entry<List extends keyof Content> = NonNullable<NonNullable<Content[List]>[number]>
export type GlobalBannerEntry = Entry<'globalBanners'>
export type StaticAlertEntry = Entry<'staticAlerts'>

/** What the content service says across screens. A screen names itself by keys to learn what is for it. */
export type GlobalData = {
  getActiveGlobalBanner(keys?: readonly string[]): GlobalBannerEntry | undefined
  getActiveGlobalStaticAlert(keys?: readonly string[]): StaticAlertEntry | undefined
  globalDataLoading: boolean
  globalData?: Content
  globalDataError?: Error
}

export const defaultContext: GlobalData = {
  getActiveGlobalBanner: syncNoop(),
  getActiveGlobalStaticAlert: syncNoop(),
  globalDataLoading: true,
}
export const GlobalDataContext = createContext(defaultContext)
export const useGlobalData = (): GlobalData => use(GlobalDataContext)
