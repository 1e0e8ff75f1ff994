/*
 * Draws vouchers as rows shaped like tickets under a row of headings. OCLCouponsTable decides once
 * whether the cells stand in columns or stacked, and passes that on to the heading and to every
 * row, so they cannot disagree. Both take their styles from useTableStyles, which swaps the column
 * styles for stacked ones. Each row is a CopyToClipboard around its cells.
 */
import { View } from 'react-native'
import { CopyToClipboard } from '@/components/CopyToClipboard/CopyToClipboard'
import { DateLabel } from '@/components/DateLabel/DateLabel'
import { CopyIcon } from '@/components/icons/CopyIcon'
import { BrokenWordContext, useBrokenWord } from '@/components/Text/brokenWord'
import { Text } from '@/components/Text/Text'
import { useWindowSize } from '@/platform/size'
import { DateFormat } from '@/regional/dates'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { WIDEST_COLUMN } from '@/theme/pageColumn'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { capitalise } from '@/utils/text'
import type { GetOclCouponsQuery } from '../coupons.generated'

/**
 * The query allows null for the list and for each entry. The inner NonNullable removes the first
 * and the outer one the second, so callers must filter out null entries before they pass a list
 * in.
 */
export type Coupon = NonNullable<NonNullable<GetOclCouponsQuery['oclCoupons']>[number]>

/**
 * The statuses this code knows by name. OCLCoupons sorts by the same constants, so the tabs and
 * the status texts stay in step.
 */
export const OCLCouponStatus = { AVAILABLE: 'AVAILABLE', USED: 'USED' } as const

type OCLCouponsTableProps = {
  /**
   * An empty list would leave a heading with no rows, so the caller shows a text of its own in
   * that case.
   */
  coupons: Coupon[]
  /** The prefix of all test ids in the table. */
  oclCouponsTestID: string
}

const ICON = 16
/**
 * The diameter of a notch. Half of it, 6, is used as a negative margin to centre the circle on the
 * tear line and to push it halfway over the ticket's edge. The ticket's hidden overflow then clips
 * it to a half circle.
 */
const NOTCH = 12

/**
 * Heading and tickets share these flex values, which is what lines up their columns. Amount and
 * details split the free width 0.9 to 4.2, so the amount gets about 18%. Within the details,
 * number, date and status add up to 4.03, and the number takes about 44% of the width left after
 * the gaps. Changing one value moves all the columns beside it.
 */
const sheet = createStyles({
  table: { marginTop: Spacing.M, marginHorizontal: SPACING_OUTSIDE, gap: Spacing.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, paddingHorizontal: Spacing.S },
  ticket: {
    minHeight: 56,
    paddingVertical: Spacing.XS,
    borderRadius: BorderRadius.MEDIUM,
    overflow: 'hidden',
    backgroundColor: { light: Colours.KELP_50_TINT, dark: Colours.BACKGROUND_DARK_ALTERNATIVE },
  },
  // These widths keep numbers and month names from wrapping on a small phone.
  amount: { flex: 0.9 },
  details: { flex: 4.2, flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  number: { flex: 1.78 },
  date: { flex: 1.24 },
  status: { flex: 1.01, textAlign: 'right' },
  lines: { flex: 2, gap: Spacing.XXS, paddingVertical: Spacing.XS },
  value: { color: Colours.INTERACTIVE, fontWeight: FontWeight.BOLD },
  // The notches are cut out of the upper and lower edges, where a voucher would be torn off.
  tear: { marginVertical: -Spacing.XS, alignSelf: 'stretch', justifyContent: 'space-between', width: 0 },
  notch: {
    width: NOTCH,
    height: NOTCH,
    marginLeft: -NOTCH / 2,
    borderRadius: NOTCH,
    backgroundColor: Colours.BACKGROUND,
  },
  upper: { marginTop: -NOTCH / 2 },
  lower: { marginBottom: -NOTCH / 2 },
  icon: { width: normalizeSize(ICON), marginLeft: Spacing.XXS },
})

/**
 * Only the two known statuses are translated; any other text is shown as the backend sent it,
 * apart from capitalise.
 */
const statusText = (status: string) =>
  status === OCLCouponStatus.AVAILABLE
    ? translateTemplate`Available`
    : status === OCLCouponStatus.USED
      ? translateTemplate`Used`
      : capitalise(status)

const copiedText = (number: string) => translateTemplate`Copied your code "${number}" to the clipboard`

/** Stacked, the cells of a row are lines below each other, for texts too large for the table's columns. */
function useTableStyles(isStacked: boolean) {
  const styles = useStyles(sheet)
  // The later keys override the spread. Details becomes a column of lines, and the three cells
  // lose their flex, which would share out height instead of width there, and the status its right
  // alignment. Amount and details now split the width 0.9 to 2, which gives the amount about 31%.
  return isStacked
    ? { ...styles, details: styles.lines, number: undefined, date: undefined, status: undefined }
    : styles
}

/**
 * The empty tear and icon views hold the places that the notches and the copy icon take in a
 * ticket. Without them the headings would drift away from their columns.
 */
function Heading({ id, isStacked }: { id: string; isStacked: boolean }) {
  const styles = useTableStyles(isStacked)
  return (
    <View style={styles.row}>
      <Text textTestId={`${id}-heading-value`} fontStyle={FontStyle.MEDIUM} style={styles.amount}>
        {translateTemplate`Value`}
      </Text>
      <View style={styles.tear} />
      <View style={styles.details}>
        <Text textTestId={`${id}-heading-number`} fontStyle={FontStyle.MEDIUM} style={styles.number}>
          {translateTemplate`Number`}
        </Text>
        <Text textTestId={`${id}-heading-date`} fontStyle={FontStyle.MEDIUM} style={styles.date}>
          {translateTemplate`Date`}
        </Text>
        <Text textTestId={`${id}-heading-status`} fontStyle={FontStyle.MEDIUM} style={styles.status}>
          {translateTemplate`Status`}
        </Text>
      </View>
      <View style={styles.icon} />
    </View>
  )
}

function CouponRow({ coupon, id, isStacked }: { coupon: Coupon; id: string; isStacked: boolean }) {
  const styles = useTableStyles(isStacked)
  // The icon takes its colour as a prop, not from the style sheet, so it has to be looked up here.
  const interactive = useColour(Colours.INTERACTIVE)
  // One fallback for the cell, the copied text and the message, so a missing number becomes an
  // empty string in all three.
  const number = coupon.couponNumber ?? ''
  return (
    <CopyToClipboard
      text={number}
      copiedText={copiedText(number)}
      copyToClipboardTestId={`${id}-item`}
      containerStyles={[styles.row, styles.ticket]}
    >
      <Text textTestId={`${id}-amount`} fontStyle={FontStyle.SMALL} style={[styles.amount, styles.value]}>
        {formatAsPrice(coupon.couponAmount)}
      </Text>
      <View style={styles.tear}>
        <View style={[styles.notch, styles.upper]} />
        <View style={[styles.notch, styles.lower]} />
      </View>
      <View style={styles.details}>
        <Text textTestId={`${id}-number`} fontStyle={FontStyle.SMALL} style={styles.number}>
          {number}
        </Text>
        <DateLabel
          textTestId={`${id}-expiration`}
          fontStyle={FontStyle.SMALL}
          format={DateFormat.DATE}
          style={styles.date}
        >
          {coupon.couponExpirationDate}
        </DateLabel>
        <Text textTestId={`${id}-status`} fontStyle={FontStyle.SMALL} style={styles.status}>
          {statusText(coupon.couponStatus ?? '')}
        </Text>
      </View>
      <CopyIcon size={ICON} color={interactive} style={styles.icon} />
    </CopyToClipboard>
  )
}

/** A press on a voucher copies its number, to be pasted in the basket. */
export function OCLCouponsTable({ coupons, oclCouponsTestID: id }: OCLCouponsTableProps) {
  const styles = useStyles(sheet)
  // The width is capped at WIDEST_COLUMN, since a wider window gives the table no more room, and
  // then divided by the text scale. A width of 390 with a divisor of 1 stays above 360 and keeps
  // the columns; with a divisor of 1.3 it counts as 300, and the cells are stacked.
  const { width, fontScale } = useWindowSize()
  // The context hands onBreak to the texts inside the table. Once isBroken is true, the whole
  // table is stacked, however wide it is.
  const [isBroken, onBreak] = useBrokenWord()
  // On the smallest phones, and with enlarged text on tablets, a date would take three lines.
  const isStacked = isBroken || Math.min(width, WIDEST_COLUMN) / normalizeSize(fontScale) < 360
  return (
    <View style={styles.table}>
      <BrokenWordContext value={onBreak}>
        <Heading id={id} isStacked={isStacked} />
        {coupons.map((coupon, index) => (
          <CouponRow key={coupon.couponNumber ?? index} coupon={coupon} id={id} isStacked={isStacked} />
        ))}
      </BrokenWordContext>
    </View>
  )
}
