import { use, useId, useRef } from 'react'
import { View } from 'react-native'
import { openLink } from '@/navigation/service/openLink'
import { device } from '@/platform/device'
import { useRegionConfig } from '@/regional/regionConfig'
import { Colours } from '@/theme/colours'
import { useColour, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { useScreenReaderContext } from '@/utils/screenReader'
import { ScrollViewContext, type Waypoint } from '../ScrollView/waypoints'
import { Blocks } from './Blocks'
import type { HtmlProps } from './Html'
import { htmlSheet } from './htmlStyles'
import { readHtml } from './readHtml'
import { siteAddress } from './siteAddress'

type HtmlContentProps = Required<Pick<HtmlProps, 'ignoreTags'>> &
  Pick<HtmlProps, 'fontStyles'> & { html: string }

/**
 * Several texts of a page may have an anchor of the same name. So each text also registers its anchors under an id of
 * its own, which its links try first. The end of a long text may not be drawn yet: then the page scrolls once it is.
 */
function useOwnAnchors() {
  const { registerWaypoint, scrollToWaypoint, ...page } = use(ScrollViewContext)
  const textId = useId()
  const drawn = useRef(new Set<string>())
  const awaited = useRef<string>(undefined)
  return {
    ...page,
    registerWaypoint: (anchor: string, waypoint: Waypoint) => {
      registerWaypoint(anchor, waypoint)
      registerWaypoint(textId + anchor, waypoint)
      drawn.current.add(anchor)
      if (awaited.current !== anchor) return
      awaited.current = undefined
      scrollToWaypoint(textId + anchor)
    },
    scrollToWaypoint: (anchor: string) => {
      awaited.current = drawn.current.has(anchor) ? undefined : anchor
      scrollToWaypoint(textId + anchor, anchor)
    },
  }
}

export function HtmlContent({ html, ignoreTags, fontStyles }: HtmlContentProps) {
  const { body } = useStyles(htmlSheet)
  const linkColour = useColour(Colours.INTERACTIVE)
  const { sitePrefix } = useRegionConfig().regionConfig
  const { isScreenReaderEnabled } = useScreenReaderContext()
  // TalkBack takes each look within a link for a link of its own, and a press on such a part opens nothing.
  const hasPlainLinks = isScreenReaderEnabled && device.os === 'android'
  const anchors = useOwnAnchors()
  const baseStyle = { ...body, ...fontStyles }
  const { blocks, below } = readHtml(html, {
    ignoreTags,
    fontSize: baseStyle.fontSize,
    colour: String(baseStyle.color),
    linkColour,
  })
  const open = (link: string) =>
    link.startsWith('#') ? anchors.scrollToWaypoint(link) : void openLink(siteAddress(link, sitePrefix))
  return (
    <ScrollViewContext value={anchors}>
      <View style={{ paddingBottom: below * Spacing.S }}>
        <Blocks blocks={blocks} page={{ baseStyle, sitePrefix, hasPlainLinks, open }} />
      </View>
    </ScrollViewContext>
  )
}
