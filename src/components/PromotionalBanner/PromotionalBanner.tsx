/*
 * Renders a promotion: up to three titles, a message, a countdown, a subtitle, a code to copy and,
 * in the full design, a row with terms. The parent's isEnabled is copied into state so that the
 * countdown can hide the banner by itself when the time is up. Pressing the main area or the
 * in-store button goes through one handler, which opens the link and then tells the parent. The
 * code and the terms sit beside the main area, not inside it, so each has its own press.
 */
import { useEffect, useState } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { openLink } from '@/navigation/service/openLink'
import { inApp } from '@/navigation/service/appLinks'
import { FontFamily } from '@/platform/fonts'
import { dateUtils } from '@/regional/dates'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useIsDark, useStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle, FontWeight, LineHeight } from '@/theme/typeScale'
import { copiedText } from '../CopyToClipboard/copiedText'
import { CopyToClipboard } from '../CopyToClipboard/CopyToClipboard'
import { GhostLoaderPromotionalBanner } from '../GhostLoader/GhostLoaderPromotionalBanner'
import { ChevronRightIcon } from '../icons/ChevronRightIcon'
import { CopyIcon } from '../icons/CopyIcon'
import { OverlayGhostLoader } from '../OverlayGhostLoader/OverlayGhostLoader'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'
import { Countdown } from './Countdown'

export type PromotionalBannerProps = {
  /** The id "promotional-banner" selects the full design, with terms. Any other selects the plainer onboarding one. */
  promotionalBannerTestId?: string
  /**
   * The titles stand one under the other, and an empty one is left out.
   */
  titleText?: string
  title2Text?: string
  title3Text?: string
  /** Shown beside the titles. */
  messageText?: string
  /** Shown under the titles. */
  subtitle?: string
  /** Shown before the code. */
  buttonText?: string
  /** Copied when it is pressed. */
  promotionalCode?: string
  /**
   * Without a link the main area is disabled and has neither the link role nor a hint.
   */
  link?: string
  /**
   * Called for a press on the main area or the in-store button, but only if there is a link.
   */
  onLinkPress?(): void
  /**
   * Called through the copy control, so it has no effect without a code.
   */
  onButtonPress?(): void
  /**
   * Labels the main area, which also holds the message, countdown and subtitle. The code and the
   * terms are outside it.
   */
  accessibilityDescription?: string
  /**
   * The banner is hidden if this is left out.
   */
  isEnabled?: boolean
  /**
   * Goes to the loader whether or not the banner is enabled.
   */
  loading?: boolean
  /**
   * Applied after the container's own style, so it can override flexGrow.
   */
  containerStyles?: StyleProp<ViewStyle>
  /**
   * The countdown gets endAt twice: in milliseconds to decide whether it is still running, and as
   * a date to show the seconds.
   */
  isCountDown?: boolean
  /** When the banner disappears, as an ISO date. */
  endAt?: string
  /**
   * Replaces the light and dark pair of the style sheet, so the same colour is used in both
   * schemes.
   */
  countdownColor?: string
  /**
   * Adds a "Use in store" button to the terms row, so it shows only in the full design.
   */
  isInStore?: boolean
  /**
   * An empty text also falls back to "T&C apply".
   */
  termsText?: string
  backgroundColor?: string
  /**
   * Fills the box around the code.
   */
  buttonColor?: string
  borderColor?: string
  /**
   * Colours the code and, in the full design, the copy icon next to it.
   */
  buttonTextColor?: string
  /**
   * Applies to the titles, the message, the terms and the in-store button. The countdown, the
   * subtitle and the code have colours of their own.
   */
  textColor?: string
  subtitleTextColor?: string
}

/**
 * One page of terms serves all promotions. This is only a path, so it goes through inApp before it
 * is opened.
 */
const TERMS = 'help-center/article/360000000101'

/**
 * Some colours here are light and dark pairs, so the component reads the sheet through useStyles
 * instead of using it directly.
 */
const sheet = createStyles({
  // The banner must not stretch to fill the page.
  container: { flexGrow: 0 },
  banner: {
    alignItems: 'center',
    paddingVertical: Spacing.S,
    paddingHorizontal: SPACING_OUTSIDE,
    backgroundColor: Colours.GLOBAL_BANNER,
  },
  column: { alignItems: 'center' },
  titles: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.S },
  titlesOfWelcome: { marginBottom: Spacing.S },
  title: {
    textAlign: 'center',
    fontFamily: FontFamily.BOLD,
    fontSize: normalizeSize(19),
    lineHeight: LineHeight.LARGE,
  },
  titleOfWelcome: {
    textAlign: 'center',
    fontFamily: FontFamily.MEDIUM,
    fontSize: normalizeSize(14),
    lineHeight: LineHeight.SMALL,
  },
  nextTitle: { marginTop: Spacing.S },
  message: { fontWeight: FontWeight.BOLD, textAlign: 'center' },
  subtitle: { marginBottom: Spacing.XS, textAlign: 'center', color: Colours.DYNAMIC_TEXT_BLACK },
  countdown: {
    fontFamily: FontFamily.MEDIUM,
    fontSize: normalizeSize(17),
    color: { light: Colours.DARK_GREY, dark: Colours.WHITE },
  },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.M,
    borderWidth: 2,
    borderRadius: 1,
    borderStyle: 'solid',
  },
  terms: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, marginTop: Spacing.S },
  inStore: { flexDirection: 'row', alignItems: 'center' },
})

/** A promotion with the code that it takes. */
export function PromotionalBanner(props: PromotionalBannerProps) {
  // The id is also the prefix of the test ids inside, such as "promotional-banner-title2", so
  // changing it changes both the design and those ids.
  const { promotionalBannerTestId: id, link, promotionalCode, isEnabled = false } = props
  const styles = useStyles(sheet)
  const isDark = useIsDark()
  // Resolved even when textColor is given, because hooks must run in the same order in every
  // render.
  const green = useColour(Colours.DYNAMIC_TEXT_GREEN)
  const { textColor = green, buttonTextColor = Colours.BODY } = props
  // Decides the title style, the space under the titles, the dashed border in light mode, the copy
  // icon and the terms row.
  const isPromotion = id === 'promotional-banner'
  // Starting from the prop makes the first render right, before the effect has run.
  const [isBannerEnabled, setIsBannerEnabled] = useState(isEnabled)
  // Runs only when the prop changes. After the countdown has hidden the banner, another render
  // with true does not bring it back, and neither does a new endAt: the prop has to turn false
  // first.
  useEffect(() => setIsBannerEnabled(isEnabled), [isEnabled])

  const colour = { color: textColor }
  // Empty titles keep their place, so the third title has the id ending in "-title3" even if there
  // is no second one. The first gets no number.
  const titles = [props.titleText, props.title2Text, props.title3Text]
  const openPromotion = () => {
    // The main area is disabled without a link, but the in-store button is not, so this check is
    // what stops it.
    if (!link) return
    // Opening is not awaited, so the parent is told at once, whatever the outcome.
    void openLink(link)
    props.onLinkPress?.()
  }

  // The enabled check is inside the loader, so hiding the banner leaves the loader mounted. It
  // also unmounts the countdown, which stops its timer.
  return (
    <OverlayGhostLoader
      loading={props.loading}
      GhostLoaderComponent={<GhostLoaderPromotionalBanner />}
      containerStyles={[styles.container, props.containerStyles]}
    >
      {isBannerEnabled && (
        <View
          testID={id}
          style={[styles.banner, !!props.backgroundColor && { backgroundColor: props.backgroundColor }]}
        >
          <Touchable
            touchableTestId={`${id}-link`}
            disabled={!link}
            accessibilityRole={link ? 'link' : undefined}
            accessibilityLabel={props.accessibilityDescription}
            accessibilityHint={link ? translateTemplate`Opens link to promotional content` : undefined}
            onPress={openPromotion}
            style={styles.column}
          >
            <View style={[styles.titles, !isPromotion && styles.titlesOfWelcome]}>
              <View style={styles.column}>
                {titles.map(
                  (title, index) =>
                    !!title && (
                      <Text
                        key={index}
                        textTestId={`${id}-title${index ? index + 1 : ''}`}
                        fontStyle={FontStyle.HEADING_FOUR}
                        style={[
                          isPromotion ? styles.title : styles.titleOfWelcome,
                          index > 0 && styles.nextTitle,
                          colour,
                        ]}
                      >
                        {title}
                      </Text>
                    ),
                )}
              </View>
              {!!props.messageText && (
                <Text
                  textTestId={`${id}-message`}
                  fontStyle={FontStyle.SMALL}
                  style={[styles.message, colour]}
                >
                  {props.messageText}
                </Text>
              )}
            </View>
            {props.isCountDown && (
              <Countdown
                endDate={props.endAt}
                endTime={dateUtils.getDateFrom(props.endAt ?? '').getTime()}
                hidden={false}
                icon={false}
                setIsBannerEnabled={setIsBannerEnabled}
                textStyle={[styles.countdown, !!props.countdownColor && { color: props.countdownColor }]}
              />
            )}
            {!!props.subtitle && (
              <Text
                fontStyle={FontStyle.SMALL}
                style={[styles.subtitle, !!props.subtitleTextColor && { color: props.subtitleTextColor }]}
              >
                {props.subtitle}
              </Text>
            )}
          </Touchable>

          {!!promotionalCode && (
            <CopyToClipboard
              text={promotionalCode}
              copiedText={copiedText(promotionalCode)}
              accessibilityHint={translateTemplate`Opens link to promotional content`}
              copyToClipboardTestId={`${id}-touchable`}
              onPress={props.onButtonPress}
            >
              <View
                style={[
                  styles.code,
                  {
                    backgroundColor: props.buttonColor ?? Colours.BABY_BLUE_DARK_VARIANT,
                    borderColor: props.borderColor,
                  },
                  isPromotion && !isDark && { borderStyle: 'dashed' },
                ]}
              >
                <Text
                  textTestId={`${id}-button-text`}
                  fontStyle={FontStyle.LARGE}
                  style={{ color: buttonTextColor }}
                >
                  {props.buttonText ? `${props.buttonText} ${promotionalCode}` : promotionalCode}
                </Text>
                {isPromotion && <CopyIcon size={22} color={buttonTextColor} />}
              </View>
            </CopyToClipboard>
          )}

          {isPromotion && (
            <View style={styles.terms}>
              <Touchable
                accessibilityRole="button"
                touchableTestId={`${id}-t&c-pressable`}
                onPress={() => void openLink(inApp(TERMS))}
              >
                <Text textTestId={`${id}-t&c`} fontStyle={FontStyle.EXTRA_SMALL} style={colour}>
                  {props.termsText || translateTemplate`T&C apply`}
                </Text>
              </Touchable>
              {props.isInStore && (
                <Touchable
                  accessibilityRole="button"
                  touchableTestId={`${id}-use-in-store-pressable`}
                  onPress={openPromotion}
                  style={styles.inStore}
                >
                  <Text fontStyle={FontStyle.HEADING_FIVE} style={colour}>
                    {translateTemplate`Use in store`}
                  </Text>
                  <ChevronRightIcon svgTestID="banner-icon" size={22} color={textColor} />
                </Touchable>
              )}
            </View>
          )}
        </View>
      )}
    </OverlayGhostLoader>
  )
}
