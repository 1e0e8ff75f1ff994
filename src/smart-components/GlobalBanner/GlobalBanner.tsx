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
  /** Names for the current page. Each banner lists the names for which it is shown or hidden. */
  rules?: string[]
  /** True while the surrounding page is loading. */
  loading?: boolean
}

const ARROW = 22
const ONE_LINE = ARROW + 2 * Spacing.S

const sheet = createStyles({
  // The banner must not stretch to fill the page.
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

/** Shows the content service's banner for the current page, if there is one. */
export function GlobalBanner({ rules, loading }: GlobalBannerProps) {
  const { getActiveGlobalBanner, globalDataLoading } = useGlobalData()
  const styles = useStyles(sheet)
  const isDark = useIsDark()
  const banner = getActiveGlobalBanner(rules)
  // A banner can appear after the page does, because its audience may only be known later.
  const [isLate] = useState(!banner)
  if (!banner) return null

  const { title, subtitle, link, backgroundColor, textColor } = banner
  // A dark mode colour is ignored unless there is a light mode colour too.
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
