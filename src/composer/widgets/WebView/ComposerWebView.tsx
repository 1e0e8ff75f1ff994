import { overrideCSS } from '@/components/WebView/overrideCSS'
import type { Cookies } from '@/components/WebView/pageAccess'
import { WebView } from '@/components/WebView/WebView'
import { textOf } from '@/composer/pressOf'
import { stripTrailingSlash } from '@/navigation/service/appLinks'
import { openLink } from '@/navigation/service/openLink'
import { device } from '@/platform/device'
import { useRegionConfig } from '@/regional/regionConfig'
import { loadsInPlace, pageAddress } from './pageAddress'

type ComposerWebViewProps = { properties?: { uri?: string }; cookies?: Cookies }

/** A page of the site. Links that lead off the site leave the app. */
export function ComposerWebView({ properties, cookies }: ComposerWebViewProps) {
  const { sitePrefix } = useRegionConfig().regionConfig
  const { uri = 'shop/food-drink/drinks/' } = properties ?? {}
  const page = textOf(uri) && pageAddress(uri, sitePrefix)
  if (!page) return null
  return (
    <WebView
      source={{ uri: page }}
      overrideCSS={overrideCSS}
      cookies={{ ...cookies, 'fhx-cookie-consent': 'ALL' }}
      incognito
      onShouldStartLoadWithRequest={(request) => {
        if (loadsInPlace(request, { page, sitePrefix, os: device.os })) return true
        void openLink(stripTrailingSlash(request.url), { mayAct: false })
        return false
      }}
    />
  )
}
