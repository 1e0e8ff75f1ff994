/*
 * Renders a points balance beside the value of the next voucher, with a progress bar beneath.
 * PointsSummary turns the region's points rate into a voucher step and a formatted amount, and
 * hands both to Progress; if either is missing, the balance stands alone. The heights reported by
 * two layout callbacks go into state and decide whether the slash between the figures is drawn.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bar } from '@/components/Bar/Bar'
import { Text } from '@/components/Text/Text'
import {
  calcPointsToNextVoucher,
  getNextVoucherAmount,
  getProgressBarMax,
  voucherStep,
} from '@/loyalty/points'
import { useRegionConfig } from '@/regional/regionConfig'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'

/** The minimum number of points for a voucher. */
const MIN_VOUCHER_POINTS = 50
/**
 * Half of this, 6, is the corner radius of the box that clips the bar, which makes its ends fully
 * round.
 */
const BAR_HEIGHT = 12
/** The width of the slash between the figures. */
const SLASH = normalizeSize(20)

/**
 * The column gap is the slash's width plus Spacing.M on either side, and the slash starts one
 * width and one Spacing.M left of the voucher, so it sits in the middle of the gap. Change both
 * together.
 */
const styles = StyleSheet.create({
  box: { padding: Spacing.M, borderRadius: BorderRadius.SMALL, backgroundColor: Colours.KELP },
  centred: { textAlign: 'center' },
  figures: {
    flexDirection: 'row',
    // On a small phone a large balance would break between its digits.
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: SLASH + 2 * Spacing.M,
    marginVertical: Spacing.S,
  },
  // The slash lies in the gap, so that hiding it makes no room for the figure to move back up.
  slash: { position: 'absolute', left: -SLASH - Spacing.M, width: SLASH, textAlign: 'center' },
  figure: { flexShrink: 1, alignItems: 'center' },
  voucher: { flexShrink: 1 },
  brand: { color: Colours.BRAND_PRIMARY },
  legend: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: Spacing.XS },
  bar: { borderRadius: BAR_HEIGHT / 2, overflow: 'hidden' },
  promotion: { marginTop: Spacing.M, textAlign: 'center', fontWeight: FontWeight.BOLD },
})

/**
 * A function, so that the text is translated at each render and not once on import.
 */
const minimumText = () =>
  translateTemplate`You need a minimum of ${MIN_VOUCHER_POINTS} points to redeem a voucher`
/**
 * The singular is a template of its own, so a translation can differ in more than one word.
 */
const goalText = (points: number, amount: string) =>
  points === 1
    ? translateTemplate`Collect ${points} more point to get a ${amount} voucher`
    : translateTemplate`Collect ${points} more points to get a ${amount} voucher`

/**
 * The balance comes as a number, the voucher amount as an already formatted string.
 */
type FigureProps = { value: number | string; unit: string; testID: string }

/** Screen readers read the figure and its unit together. */
const Figure = ({ value, unit, testID }: FigureProps) => (
  <View accessible style={styles.figure}>
    <Text textTestId={testID} fontStyle={FontStyle.HEADING_ONE} style={styles.brand}>
      {value}
    </Text>
    <Text fontStyle={FontStyle.MEDIUM} style={[styles.brand, styles.centred]}>
      {unit}
    </Text>
  </View>
)

/**
 * Rounds the percentage down, so the bar is full only when the balance reaches its end: 149 of 150
 * points give 99, not 100. Below 50 points the text names the minimum; from exactly 50 it names
 * the points still to collect.
 */
function Progress({ points, step, amount }: { points: number; step: number; amount: string }) {
  // Divides the points below, so it must be above zero.
  const end = getProgressBarMax(points, MIN_VOUCHER_POINTS, step)
  return (
    <>
      <View
        accessible
        role="meter"
        aria-label={translateTemplate`points`}
        aria-valuemin={0}
        aria-valuemax={end}
        aria-valuenow={points}
        aria-valuetext={`${points} / ${end}`}
      >
        <View style={styles.legend}>
          <Text textTestId="ocl-bar-min" fontStyle={FontStyle.MEDIUM} style={styles.brand}>
            {0}
          </Text>
          <Text textTestId="ocl-bar-max" fontStyle={FontStyle.MEDIUM} style={styles.brand}>
            {end}
          </Text>
        </View>
        <View style={styles.bar}>
          <Bar
            testID="ocl-bar"
            percent={Math.floor((points * 100) / end)}
            showPercentText={false}
            height={BAR_HEIGHT}
            color={Colours.BRAND_PRIMARY}
            backgroundColor="rgba(255, 255, 255, 0.7)"
          />
        </View>
      </View>
      <Text textTestId="ocl-promo" display="dark" style={styles.promotion}>
        {points < MIN_VOUCHER_POINTS
          ? minimumText()
          : goalText(calcPointsToNextVoucher(points, step), amount)}
      </Text>
    </>
  )
}

/** Shows the balance and, if the region defines what points are worth, the progress to the next voucher. */
export function PointsSummary({ points }: { points: number }) {
  const { pointsPerCurrencyUnit } = useRegionConfig().regionConfig
  const step = voucherStep(pointsPerCurrencyUnit)
  // Stays falsy without a step, which hides both the voucher figure and the progress.
  const amount = step && formatAsPrice(getNextVoucherAmount(points, step))
  const [rowHeight, setRowHeight] = useState(0)
  const [figureHeight, setFigureHeight] = useState(0)
  // A single line is about as tall as the voucher figure, a wrapped row about twice that. For a
  // figure of 60 the limit is 90: a row of 60 keeps the slash, one of 120 drops it. Before the
  // first layout both heights are 0, so the slash is drawn.
  const isWrapped = rowHeight > 1.5 * figureHeight
  return (
    <View testID="ocl-points-summary" style={styles.box}>
      <Text textTestId="ocl-kicker" fontStyle={FontStyle.LARGE} display="dark" style={styles.centred}>
        {translateTemplate`Your current total`}
      </Text>
      <View onLayout={({ nativeEvent }) => setRowHeight(nativeEvent.layout.height)} style={styles.figures}>
        <Figure
          testID="ocl-card-points"
          value={points}
          unit={points === 1 ? translateTemplate`point` : translateTemplate`points`}
        />
        {amount && (
          <View
            onLayout={({ nativeEvent }) => setFigureHeight(nativeEvent.layout.height)}
            style={styles.voucher}
          >
            {!isWrapped && (
              <Text aria-hidden fontStyle={FontStyle.HEADING_ONE} style={[styles.brand, styles.slash]}>
                /
              </Text>
            )}
            <Figure testID="ocl-next-voucher-amount" value={amount} unit={translateTemplate`next voucher`} />
          </View>
        )}
      </View>
      {step && amount && <Progress points={points} step={step} amount={amount} />}
    </View>
  )
}
