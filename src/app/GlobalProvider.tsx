import type { PropsWithChildren } from 'react'
import { CmsGlobalDocument } from '@/backend/documents/CMSGlobal.generated'
import { useAnswer } from '@/backend/useAnswer'
import { GlobalDataContext, matchPaths, type GlobalData } from '@/utils/globalData'
import { present } from '@/utils/present'

/**
 * Fetches the banners and alerts that the content service shows across screens, once. If that fails, none are shown.
 */
export function GlobalProvider({ children }: PropsWithChildren) {
  const { data, error, isLoading, fetchNow } = useAnswer(CmsGlobalDocument, 'everybody', {
    isFetchedOnce: true,
  })
  const content = data?.cmsGlobal ?? undefined
  const value: GlobalData = {
    getActiveGlobalBanner: (keys) =>
      present(content?.globalBanners).find((banner) => matchPaths(keys, banner)),
    getActiveGlobalStaticAlert: (keys) =>
      present(content?.staticAlerts).find((alert) => matchPaths(keys, alert)),
    fetchNow,
    globalDataLoading: isLoading,
    globalData: content,
    globalDataError: error,
  }
  return <GlobalDataContext value={value}>{children}</GlobalDataContext>
}
