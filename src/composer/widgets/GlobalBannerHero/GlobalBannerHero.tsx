/*
 * Renders a promotion as three blocks: titles with a countdown, a panel that copies the discount
 * code, and a footer with the terms and an in-store link. The component prepares the texts,
 * colours and analytics events, and hands the titles and the end time to PromotionTitles, which
 * builds the countdown and its spoken label. The titles and the footer share the in-store link and
 * its analytics event. Without a code object or a terms object, the whole banner is left out.
 */
import { View } from 'react-native'
import { copiedText } from '@/components/CopyToClipboard/copiedText'
import { CopyIcon } from '@/components/icons/CopyIcon'
import { analyticsEvent, AnalyticsEvents } from '@/composer/components/analytics'
import { CopyToClipboard } from '@/composer/components/CopyToClipboard/CopyToClipboard'
import { Icon } from '@/composer/components/Icon/Icon'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, textOf } from '@/composer/pressOf'
import type { WidgetProps } from '@/composer/widget'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { TextWidget } from '../Text/TextWidget'
import { TextLink } from '../TextLink/TextLink'
import { PromotionTitles } from './PromotionTitles'

type LabelledLink = { label?: string; link?: string }

/**
 * Partial makes `properties` itself optional, which is why the component defaults it to an empty
 * object.
 */
type GlobalBannerHeroProps = Partial<
  WidgetProps<{
    title: string
    title2: string
    title3: string
    subtitle: string
    countDownEndDate: { endDateTime?: string }
    /**
     * Needed at run time together with `terms`, although the component accepts properties without
     * them.
     */
    promotionalCode: { label?: string; code?: string }
    terms: LabelledLink
    /**
     * The footer shows this link only if it has both a label and a link. The titles use the link
     * even if the label is missing.
     */
    inStoreLink: LabelledLink
  }>
>

/**
 * The panel behind the code turns from white to pomegranate in dark mode, so the text swaps the
 * other way to stay readable.
 */
const codeColour = { light: Colours.POMEGRANATE, dark: Colours.WHITE }
/**
 * Used in two forms: resolved to one colour for the texts, and as the whole pair for the Icon.
 */
const footerColour = { light: Colours.DARK_GREY, dark: Colours.WHITE }

/**
 * The footer wraps, so the in-store link drops to a second row if both links do not fit on one.
 * The maximum width of a link keeps a long label within the banner.
 */
const sheet = createStyles({
  banner: {
    marginBottom: Spacing.L,
    paddingHorizontal: SPACING_OUTSIDE,
    backgroundColor: { light: Colours.LIGHT_GREYISH_RED, dark: Colours.BACKGROUND_DARK_ALTERNATIVE },
  },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.M,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colours.POMEGRANATE,
    borderRadius: 1,
    backgroundColor: { light: Colours.WHITE, dark: Colours.POMEGRANATE },
  },
  copy: { marginLeft: Spacing.M },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.M,
    paddingVertical: Spacing.S,
  },
  link: { maxWidth: '100%' },
  inStore: { flexDirection: 'row', alignItems: 'center' },
})

/** Shows a promotion to all shoppers: its countdown, its code, its terms and how to use it in a store. */
export function GlobalBannerHero({ properties = {}, meta }: GlobalBannerHeroProps) {
  const { title, title2, title3, subtitle, countDownEndDate, promotionalCode, terms, inStoreLink } =
    properties
  // The hooks have to run before the early return, as React needs the same hooks in the same order
  // on each render.
  const styles = useStyles(sheet)
  const colourOfCode = useColour(codeColour)
  const colourOfFooter = useColour(footerColour)
  // Only a missing object ends the render. An empty one passes, and its code then becomes an empty
  // string.
  if (!promotionalCode || !terms) return null

  const { label, code = '' } = promotionalCode
  // 'Use code:' and 'DEAL' give "Use code: DEAL", and without a label just "DEAL". The panel shows
  // this text, but the copy button gets the bare code, so the label is not copied.
  const codeText = label ? `${label} ${code}` : code
  // One event serves both the titles and the footer link, because both lead to the same in-store
  // link.
  const useInStore = analyticsEvent({ name: AnalyticsEvents.TAP_GLOBAL_USE_IN_STORE, meta })
  // The flatMap drops missing titles, as an empty array flattens to nothing: 'A', undefined and
  // 'C' become ['A', 'C']. A missing end date becomes an empty string, for which PromotionTitles
  // leaves out the countdown.
  return (
    <View style={styles.banner}>
      <PromotionTitles
        titles={[title, title2, title3].flatMap((line) => line || [])}
        end={String(countDownEndDate?.endDateTime ?? '')}
        subtitle={subtitle}
        link={inStoreLink?.link}
        analytics={useInStore}
      />
      <CopyToClipboard
        text={code}
        copiedText={copiedText(code)}
        analytics={analyticsEvent({
          name: AnalyticsEvents.TAP_GLOBAL_USE_CODE,
          meta,
          params: { coupon: code },
        })}
        accessibilityLabel={textOf(codeText)}
        accessibilityHint={translateTemplate`Press to copy discount code`}
        testID="global-promo-code"
        style={styles.panel}
      >
        <TextWidget
          properties={{ text: codeText, size: 'h5', align: 'center' }}
          style={{ color: colourOfCode }}
        />
        <CopyIcon color={colourOfCode} size={22} style={styles.copy} />
      </CopyToClipboard>
      <View style={styles.footer}>
        <View style={styles.link}>
          <TextLink
            properties={{
              text: terms.label,
              link: terms.link,
              size: 'xs',
              analytics: analyticsEvent({ name: AnalyticsEvents.TAP_GLOBAL_TNC, meta }),
              accessibility: {
                label: translateTemplate`Navigates to the promotional terms and conditions`,
                hint: translateTemplate`Press to view the promotional terms and conditions`,
                testID: 'global-promo-t-and-c-link',
              },
            }}
            fontStyle={{ color: colourOfFooter }}
          />
        </View>
        {!!inStoreLink?.label && !!inStoreLink.link && (
          <Touchable
            {...pressOf({
              link: inStoreLink.link,
              analytics: useInStore,
              accessibility: {
                label: translateTemplate`Navigates to the use in store promotional codes screen`,
                hint: translateTemplate`Press to view the use in store promotional codes`,
                testID: 'global-promo-codes-link',
              },
            })}
            hitSlop={Spacing.S}
            containerStyle={styles.link}
            style={styles.inStore}
          >
            <TextWidget
              properties={{ text: inStoreLink.label, size: 'h5' }}
              style={{ color: colourOfFooter }}
            />
            <Icon type="ChevronRight" size={22} color={footerColour} />
          </Touchable>
        )}
      </View>
    </View>
  )
}
