/*
 * Renders a centred message with an optional icon, title, text and button, each left out when its
 * prop is missing. The pair of button handler and button text decides more than the button itself:
 * it also decides whether a closing line may appear and whether screen readers take the whole
 * block as one element. Colours follow the colour scheme through the style sheet and the colour
 * hook. The component keeps no state, so the caller controls visibility through its props.
 */
import type { ComponentType } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { hint } from '@/platform/hint'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { bareColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Button } from '../Button/Button'
import type { IconProps } from '../icons/createSvg'
import { Text } from '../Text/Text'
import { wholeLines } from '../Text/wholeLines'

export type NoResultsProps = {
  /**
   * The inner parts build their test ids on this one: `empty` gives `empty-title` and
   * `empty-button-label`.
   */
  noResultsTestId?: string
  Icon?: ComponentType<IconProps>
  title?: string
  text?: string
  /** The button is shown only if it has both this handler and a text. */
  onPressCta?: () => void
  /**
   * An empty string counts as no text, so the button disappears even if there is a handler.
   */
  ctaText?: string
  ctaAccessibilityLabel?: string
  ctaAccessibilityHint?: string
  /** A closing line where there is no button. */
  leaveReviewText?: string
  /**
   * Set on the container. Where the block is read as one element, this is read in place of the
   * texts inside it.
   */
  accessibilityLabel?: string
  accessibilityHint?: string
  /**
   * Renders nothing at all, so the block takes up no space either.
   */
  hidden?: boolean
  titleStyles?: StyleProp<TextStyle>
  /**
   * Applies to the main text but not to the closing line, which keeps the standard style.
   */
  textStyles?: StyleProp<TextStyle>
  /**
   * Applied after the container's own style, so its values win.
   */
  containerStyles?: StyleProp<ViewStyle>
}

/**
 * The icon's background is this wide and high, with half of it as the radius, which makes it
 * round: a side of 54 gets a radius of 27.
 */
const circle = normalizeSize(54)

/**
 * The button's automatic top margin takes up the free height and pushes it to the bottom of the
 * container, which fills its parent through `flex: 1`. Values written after a spread override the
 * shared ones, so `flexGrow: 0` must stay below `bareColumn`.
 */
const sheet = createStyles({
  container: {
    flex: 1,
    width: '100%',
    paddingTop: Spacing.XL,
    paddingBottom: Spacing.M,
    paddingHorizontal: SPACING_OUTSIDE,
  },
  icon: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: circle,
    height: circle,
    borderRadius: circle / 2,
    marginBottom: Spacing.L,
    backgroundColor: { light: Colours.LIGHT_GREY, dark: Colours.DARK_GREY },
  },
  title: { ...wholeLines, textAlign: 'center' },
  text: {
    ...wholeLines,
    alignSelf: 'center',
    maxWidth: '80%',
    marginTop: Spacing.S,
    marginBottom: Spacing.L,
    textAlign: 'center',
  },
  button: { ...bareColumn, flexGrow: 0, marginTop: 'auto' },
})

/** What an empty list or a failed screen shows. */
export function NoResults(props: NoResultsProps) {
  const { noResultsTestId: id, Icon, onPressCta, ctaText } = props
  const styles = useStyles(sheet)
  const iconColour = useColour({ light: Colours.DARK_GREY, dark: Colours.EXTRA_LIGHT_GREY })
  // One flag drives the button, the closing line and the container's accessibility, so they cannot
  // disagree. A handler without a text gives false, and the closing line may then appear.
  const hasButton = Boolean(onPressCta && ctaText)
  // This return must stay below the hooks: React needs the same hooks in the same order on every
  // render, and `hidden` may change between renders.
  if (props.hidden) return null
  return (
    <View
      testID={id}
      // Screen readers read the texts as one element, unless there is a button, which they could then not reach.
      accessible={!hasButton}
      style={[styles.container, props.containerStyles]}
      accessibilityLabel={props.accessibilityLabel}
      {...hint(props.accessibilityHint)}
    >
      {Icon && (
        <View testID={`${id}-icon-container`} style={styles.icon}>
          <Icon
            svgTestID={`${id}-icon`}
            size={80}
            strokeWidth={2.2}
            color={iconColour}
            style={{ marginBottom: Spacing.S }}
          />
        </View>
      )}
      {!!props.title && (
        <Text
          textTestId={`${id}-title`}
          fontStyle={FontStyle.HEADING_THREE}
          style={[styles.title, props.titleStyles]}
        >
          {props.title}
        </Text>
      )}
      {!!props.text && (
        <Text textTestId={`${id}-text`} style={[styles.text, props.textStyles]}>
          {props.text}
        </Text>
      )}
      {hasButton ? (
        <Button
          type="primary"
          touchableTestId={`${id}-button`}
          textTestId={`${id}-button-label`}
          text={ctaText}
          accessibilityLabel={props.ctaAccessibilityLabel}
          accessibilityHint={props.ctaAccessibilityHint}
          onPress={() => onPressCta?.()}
          style={styles.button}
        />
      ) : (
        !!props.leaveReviewText && (
          <Text textTestId={`${id}-leave-review-text`} style={styles.text}>
            {props.leaveReviewText}
          </Text>
        )
      )}
    </View>
  )
}
