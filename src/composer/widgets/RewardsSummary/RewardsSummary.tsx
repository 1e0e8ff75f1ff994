/*
 * Draws the member's card: a title bar, a QR code of the card number, the points balance next to
 * the vouchers, and a button that leads on. The figures arrive with the props, and nothing is
 * fetched or stored here. `RewardsSummary` keeps "no figures" apart from "a figure of 0", then
 * hands the summary to `Vouchers`, which chooses between a ticket with the current value and plain
 * text with the next one.
 */
import { View } from 'react-native'
import { QrCode } from '@/components/QrCode/QrCode'
import { Text } from '@/components/Text/Text'
import { analyticsEvent, AnalyticsEvents } from '@/composer/components/analytics'
import { textOf } from '@/composer/pressOf'
import type { WidgetProps } from '@/composer/widget'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { ButtonLink } from '../ButtonLink/ButtonLink'
import { Card } from '../Card/Card'
import { RewardsSummaryCoupon } from './RewardsSummaryCoupon'

/** Amounts may arrive as strings. */
type LoyaltySummary = {
  /**
   * This is the content of the QR code.
   */
  primaryCard?: string
  /**
   * When the rest of the summary is there, null or a missing value is shown as 0.
   */
  points?: number | null
  /**
   * Decides which amount is shown: 0 and a missing count both lead to the next voucher.
   */
  availableVoucherCount?: number
  /**
   * Used when the count is not 0. It is the total, so it is not multiplied by the count.
   */
  availableVoucherAmount?: number | string
  nextVoucherIncrementAmount?: number | string
}
type Properties = { title?: string; button: { text?: string; link?: string } }

type RewardsSummaryProps = Partial<Pick<WidgetProps<Properties>, 'properties' | 'testID' | 'meta'>> & {
  /**
   * The chain may break at any level, by a missing value or by null, and the card is still drawn.
   */
  resolveParamValues?: { customer_loyalty_summary_1_0_0?: { data?: LoyaltySummary | null } | null }
}

/**
 * The size of the code itself. The padding of `code` comes on top of it, on each side.
 */
const QR_SIZE = 96

/**
 * The white padding of `code` gives the QR code the light margin that scanners need, whatever the
 * colour of the card. The negative margin of `unit` pulls the word "points" up towards its number.
 */
const sheet = createStyles({
  header: { paddingVertical: Spacing.S, backgroundColor: Colours.DARK_GREEN },
  title: { color: Colours.WHITE, textAlign: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, padding: Spacing.M },
  code: { padding: Spacing.XS, borderRadius: BorderRadius.SMALL, backgroundColor: Colours.WHITE },
  member: { flex: 1 },
  figures: {
    flexDirection: 'row',
    // Beside a long balance, a small phone has no room for a voucher.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.XS,
    marginBottom: Spacing.M,
  },
  points: { paddingHorizontal: Spacing.XS },
  text: { color: Colours.OCL_DYNAMIC_TEXT, textAlign: 'center' },
  unit: { marginTop: -Spacing.XS, fontWeight: FontWeight.MEDIUM },
})

type VouchersProps = { summary: LoyaltySummary }

/** Shows the total value of the vouchers or, if there are none, what the next one will be worth. */
function Vouchers({ summary }: VouchersProps) {
  const styles = useStyles(sheet)
  // The count decides, not the amount. A count of 2 with an amount of '10' draws a ticket worth
  // 10, while a count of 0 with an amount of '4' goes on to the next voucher. `String` lets a
  // number and a string take the same path to the price format.
  if (summary.availableVoucherCount)
    return (
      <RewardsSummaryCoupon>
        <Text fontStyle={FontStyle.EXTRA_LARGE} style={styles.text}>
          {formatAsPrice(String(summary.availableVoucherAmount))}
        </Text>
        <Text fontStyle={FontStyle.SMALL} style={styles.text}>
          {translateTemplate`in vouchers`}
        </Text>
      </RewardsSummaryCoupon>
    )
  // `accessible` joins the amount and its caption, so a screen reader reads them as one item.
  return (
    <View accessible>
      <Text fontStyle={FontStyle.HEADING_THREE} style={styles.text}>
        {formatAsPrice(String(summary.nextVoucherIncrementAmount))}
      </Text>
      <Text fontStyle={FontStyle.SMALL} style={styles.text}>
        {translateTemplate`next voucher`}
      </Text>
    </View>
  )
}

/** Summarises the member's card, using the figures that come with the layout. */
export function RewardsSummary(props: RewardsSummaryProps) {
  // `meta` is used for the button's analytics event alone, and the button's test ID is built from
  // `testID`.
  const { properties, resolveParamValues, meta, testID = 'rewards-summary' } = props
  const styles = useStyles(sheet)
  // This stays undefined or null when no figures came, and the balance is then "-". With figures,
  // `points: null` gives "0 points", 1 gives "1 point" and 300 gives "300 points". `Number` makes
  // a '1' that arrives as a string singular too.
  const known = resolveParamValues?.customer_loyalty_summary_1_0_0?.data
  // The empty object lets the QR code and `Vouchers` read their fields without checking for null.
  const summary = known ?? {}
  return (
    <Card properties={{ shadowLevel: 1, accessibility: { testID } }}>
      <View style={styles.header}>
        <Text fontStyle={FontStyle.HEADING_SIX} accessibilityRole="header" style={styles.title}>
          {textOf(properties?.title)}
        </Text>
      </View>
      <View style={styles.content}>
        <View style={styles.code}>
          <QrCode value={textOf(summary.primaryCard)} size={QR_SIZE} />
        </View>
        <View style={styles.member}>
          <View style={styles.figures}>
            <View accessible style={styles.points}>
              <Text fontStyle={FontStyle.HEADING_THREE} style={styles.text}>
                {/* Without figures the balance is unknown, which is not the same as 0. */}
                {known ? String(known.points ?? 0) : '-'}
              </Text>
              {/* This is the programme's own term, so it is not translated. */}
              <Text fontStyle={FontStyle.SMALL} style={[styles.text, styles.unit]}>
                {Number(known?.points) === 1 ? 'point' : 'points'}
              </Text>
            </View>
            <Vouchers summary={summary} />
          </View>
          <ButtonLink
            properties={{
              type: 'primary',
              dynamic: false,
              text: textOf(properties?.button?.text),
              link: properties?.button?.link,
              analytics: analyticsEvent({ name: AnalyticsEvents.TAP_MANAGE_REWARDS, meta }),
              accessibility: {
                label: translateTemplate`Navigates to my Orchard Club screen`,
                hint: translateTemplate`Tap to navigate to your Orchard Club screen`,
                testID: `${testID}-button`,
              },
            }}
          />
        </View>
      </View>
    </Card>
  )
}
