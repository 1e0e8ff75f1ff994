/*
 * Renders a centred strip with a bold title, an optional subtitle and, if there is a link, a
 * chevron. The whole strip is one Touchable, which gets its press behaviour from pressOf, so the
 * texts and the icon need no handlers of their own.
 */
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, type PressProperties } from '@/composer/pressOf'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontWeight } from '@/theme/typeScale'
import { TextWidget } from '../Text/TextWidget'

type GlobalBannerProps = {
  properties?: Pick<PressProperties, 'link' | 'accessibility'> & { title?: string; subtitle?: string }
}

/**
 * The strip wraps, so the subtitle or the chevron moves to a next row when the title leaves too
 * little room.
 */
const sheet = createStyles({
  container: { marginBottom: Spacing.S },
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Spacing.S,
    backgroundColor: Colours.GLOBAL_BANNER,
  },
  text: { color: Colours.POMEGRANATE, fontWeight: FontWeight.BOLD },
})

/** Shows a one-line message to all shoppers, with an optional link. */
export function GlobalBanner({ properties = {} }: GlobalBannerProps) {
  const { title = '', subtitle, link, accessibility } = properties
  const styles = useStyles(sheet)
  const part = (text: string, testID: string) => (
    <TextWidget
      properties={{ text, size: 'sm', align: 'center', accessibility: { testID } }}
      style={styles.text}
    />
  )
  // 'Sale' with the subtitle 'today' gives the two texts "Sale: " and "today", while 'Sale' alone
  // gets no colon. `!!` turns an empty string into false, so that no bare string is rendered
  // outside a Text.
  return (
    <Touchable
      {...pressOf({ link, accessibility })}
      testID="global-banner"
      hitSlop={5}
      containerStyle={styles.container}
      style={styles.strip}
    >
      {part(subtitle ? `${title}: ` : title, 'global-banner-title')}
      {!!subtitle && part(subtitle, 'global-banner-subtitle')}
      {!!link && <ChevronRightIcon color={Colours.POMEGRANATE} size={22} svgTestID="global-banner-icon" />}
    </Touchable>
  )
}
