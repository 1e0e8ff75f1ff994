/*
 * Draws a card with a title, a share button, HTML content and a button whose action toggles a
 * bottom sheet with the barcode. One discount code feeds the barcode, the analytics parameters and
 * the accessibility texts, so they all name the same promotion.
 */
import { analyticsEvent, AnalyticsEvents } from '@/composer/components/analytics'
import type { WidgetProps } from '@/composer/widget'
import { translateTemplate } from '@/regional/translation'
import { Button } from '../Button/Button'
import { Card } from '../Card/Card'
import { HtmlWidget } from '../Html/HtmlWidget'
import { Row } from '../Row/Row'
import { SpacingWidget } from '../Spacing/SpacingWidget'
import { Title } from '../Title/Title'
import { ButtonShare } from './ButtonShare'
import { InStoreBarcode } from './InStoreBarcode'

type InStorePromotionProps = Partial<
  WidgetProps<{
    title: string
    discountCode: string
    share: { message?: string }
    /** The content is HTML. */
    content: string
    button: { text?: string }
  }>
>

/**
 * `as const` keeps each value as the literal "M"; without it the type would widen to string.
 */
const paddings = { top: 'M', right: 'M', bottom: 'M', left: 'M' } as const

/**
 * These are functions so that the translation runs at each render with the current code, not once
 * when the module loads. Before translation, code "123456" gives the label: Opens the sharing
 * options for promotion code "123456".
 */
const texts = {
  shareLabel: (code: string) => translateTemplate`Opens the sharing options for promotion code "${code}"`,
  shareHint: (code: string) =>
    translateTemplate`Tap to open the sharing options for promotion code "${code}"`,
  buttonLabel: (code: string) => translateTemplate`Opens the barcode overlay for promotion code "${code}"`,
  buttonHint: (code: string) =>
    translateTemplate`Tap to open the barcode overlay for promotion code "${code}"`,
}

/** A promotion whose code is scanned at the till. */
export function InStorePromotion({
  properties = {},
  meta,
  testID = 'in-store-promotion',
}: InStorePromotionProps) {
  // A missing code falls back to a string, because the label functions take nothing else. A
  // missing title is passed on as undefined.
  const { title, discountCode: code = '', share, content, button } = properties
  // Both objects must be there, but they may be empty: `share: {}` and `button: {}` still give a
  // card, only without a message or button text. If either is missing, the whole card is dropped,
  // not just the button that lacks its data.
  if (!share || !button) return null
  const analytics = (name: string) => analyticsEvent({ name, meta, params: { code } })
  return (
    <Card properties={{ shadowLevel: 2, paddings, accessibility: { testID } }}>
      <Row growArray={[1, 0]}>
        <Title properties={{ text: title, size: 'h2' }} />
        <ButtonShare
          message={share.message}
          analytics={analytics(AnalyticsEvents.TAP_SHARE)}
          accessibility={{
            label: texts.shareLabel(code),
            hint: texts.shareHint(code),
            testID: `${testID}-share-button`,
          }}
        />
      </Row>
      <HtmlWidget properties={{ content }} />
      <SpacingWidget properties={{ size: 'M' }} />
      <Button
        text={button.text}
        type="primary"
        action={{
          type: 'toggleBottomSheet',
          params: { children: <InStoreBarcode title={title} barcode={code} /> },
        }}
        analytics={analytics(AnalyticsEvents.TAP_USE_IN_STORE)}
        accessibilityLabel={texts.buttonLabel(code)}
        accessibilityHint={texts.buttonHint(code)}
        testID={`${testID}-button`}
      />
    </Card>
  )
}
