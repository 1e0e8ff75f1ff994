import { useState } from 'react'
import { View } from 'react-native'
import { Growing } from '@/components/Accordion/Growing'
import { GhostLoaderPromotionalBanner } from '@/components/GhostLoader/GhostLoaderPromotionalBanner'
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon'
import { OverlayGhostLoader } from '@/components/OverlayGhostLoader/OverlayGhostLoader'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { openLink } from '@/navigation/service/openLink'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useIsDark, useStyles } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { useGlobalData } from '@/utils/globalData'

type GlobalBannerProps = {
  /** What is on show: a banner says for which of these it is, or is not. */
  rules?: string[]
  /** Of the page around it. */
  loading?: boolean
}

const ARROW = 22
const ONE_LINE = ARROW + 2 * Spacing.S

const sheet = createStyles({
  // Not as high as the room that a page offers.
  container: { flexGrow: 0, marginBottom: Spacing.S },
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Spacing.S,
    paddingHorizontal: SPACING_OUTSIDE,
    backgroundColor: Colours.GLOBAL_BANNER,
  },
  text: { fontWeight: FontWeight.BOLD, textAlign: 'center' },
})

/** The strip that the content service has for what is on show, if any. */
export function GlobalBanner({ rules, loading }: GlobalBannerProps) {
  const { getActiveGlobalBanner, globalDataLoading } = useGlobalData()
  const styles = useStyles(sheet)
  const isDark = useIsDark()
  const banner = getActiveGlobalBanner(rules)
  // For whom it is may come out only when the page is on show already.
  const [isLate] = useState(!banner)
  if (!banner) return null

  const { title, subtitle, link, backgroundColor, textColor } = banner
  // A colour for the dark alone does not count.
  const background = backgroundColor && ((isDark && banner.darkModeBackgroundColor) || backgroundColor)
  const colour = textColor ? (isDark && banner.darkModeTextColor) || textColor : Colours.POMEGRANATE
  const textStyle = [styles.text, { color: colour }]

  const strip = (
    <OverlayGhostLoader
      loading={globalDataLoading || loading}
      GhostLoaderComponent={<GhostLoaderPromotionalBanner height={ONE_LINE} />}
      containerStyles={styles.container}
    >
      <Touchable
        touchableTestId="global-banner-link"
        disabled={!link}
        accessibilityRole={link ? 'link' : undefined}
        accessibilityLabel={banner.accessibilityDescription ?? undefined}
        accessibilityHint={link ? translateTemplate`Opens link to banner content` : undefined}
        onPress={() => void openLink(link ?? '')}
      >
        <View testID="global-banner" style={[styles.strip, !!background && { backgroundColor: background }]}>
          {!!title && (
            <Text textTestId="global-banner-title" fontStyle={FontStyle.SMALL} style={textStyle}>
              {subtitle ? `${title}: ` : title}
            </Text>
          )}
          {!!subtitle && (
            <Text textTestId="global-banner-subtitle" fontStyle={FontStyle.SMALL} style={textStyle}>
              {subtitle}
            </Text>
          )}
          {!!(title || subtitle) && (
            <ChevronRightIcon
              svgTestID="global-banner-icon"
              size={ARROW}
              color={textColor || Colours.POMEGRANATE}
            />
          )}
        </View>
      </Touchable>
    </OverlayGhostLoader>
  )
  return isLate ? <Growing>{strip}</Growing> : strip
}
