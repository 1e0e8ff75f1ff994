/*
 * Stacks a centred title over a centred summary and leaves a gap below, so that several items can
 * follow one another. It has no state: the texts and their accessibility props go straight
 * through.
 */
import { View } from 'react-native'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'

type ConfirmationSummaryItemProps = {
  title: string
  summary: string
  /**
   * The prefix for both test ids: "total" gives "total-title" and "total-summary".
   */
  confirmationSummaryItemTestId: string
  titleAccessibilityLabel?: string
  titleAccessibilityHint?: string
  summaryAccessibilityLabel?: string
  summaryAccessibilityHint?: string
}

/**
 * Both texts share this object. `as const` keeps the type at 'center', because a plain string
 * would not fit the text style.
 */
const centred = { textAlign: 'center' } as const

/** One detail on a confirmation screen, styled for a light background. */
export const ConfirmationSummaryItem = (props: ConfirmationSummaryItemProps) => (
  <View style={{ alignItems: 'center', marginBottom: Spacing.L }}>
    <Text
      fontStyle={FontStyle.LARGE}
      display="dark"
      textTestId={`${props.confirmationSummaryItemTestId}-title`}
      accessibilityLabel={props.titleAccessibilityLabel}
      accessibilityHint={props.titleAccessibilityHint}
      style={centred}
    >
      {props.title}
    </Text>
    <Text
      display="dark"
      textTestId={`${props.confirmationSummaryItemTestId}-summary`}
      accessibilityLabel={props.summaryAccessibilityLabel}
      accessibilityHint={props.summaryAccessibilityHint}
      style={centred}
    >
      {props.summary}
    </Text>
  </View>
)
