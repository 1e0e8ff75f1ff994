/*
 * Stacks a box with a copyable code above a small centred subtitle. It prepares the code, the tap
 * event and the accessibility texts and passes them to `DiscountCode`, which takes care of the
 * press. It therefore keeps no state and has no press handler of its own.
 */
import { View } from 'react-native'
import { analyticsEvent, AnalyticsEvents } from '@/composer/components/analytics'
import type { WidgetProps } from '@/composer/widget'
import { translateTemplate } from '@/regional/translation'
import { SpacingWidget } from '../Spacing/SpacingWidget'
import { TextWidget } from '../Text/TextWidget'
import { DiscountCode } from './DiscountCode'

type OnlinePromotionProps = Partial<
  WidgetProps<{
    /** Shown before the code. */
    discountText: string
    discountCode: string
    subtitle: string
  }>
>

/**
 * Functions, so that each render translates the text with the current code.
 */
const texts = {
  label: (code: string) => translateTemplate`Copies promotion code "${code}" to the clipboard`,
  hint: (code: string) => translateTemplate`Tap to copy promotion code "${code}" to the clipboard`,
}

/** A promotion whose code is typed in at the checkout. */
export function OnlinePromotion({
  properties = {},
  meta,
  testID = 'online-promotion',
}: OnlinePromotionProps) {
  // The default keeps `code` a string, as the label functions require. A missing code does not
  // hide the widget: the box and the subtitle are still drawn.
  const { discountText, discountCode: code = '', subtitle } = properties
  return (
    <View testID={testID}>
      <DiscountCode
        text={discountText}
        code={code}
        analytics={analyticsEvent({ name: AnalyticsEvents.TAP_USE_CODE, meta, params: { code } })}
        accessibility={{ label: texts.label(code), hint: texts.hint(code) }}
      />
      <SpacingWidget properties={{ size: 'XS' }} />
      <TextWidget properties={{ text: subtitle, size: 'xs', align: 'center' }} />
    </View>
  )
}
