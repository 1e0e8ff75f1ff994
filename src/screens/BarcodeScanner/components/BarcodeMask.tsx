/*
 * Lays a shaded overlay with a clear window over the camera preview, and puts the corner marks,
 * the moving line or a spinner, and the status text in place. The row with the window reports its
 * layout to the parent, which hands it back as frameDimensions to size the line and place the
 * status. The status is positioned absolutely, so moving it can't change the row's layout and
 * start a loop.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { MaskLayout } from '@/hooks/useBarcodeScanner/barcodeInFrame'
import { useWindowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { Line } from './Line'
import { ScanStatus } from './ScanStatus'

type BarcodeMaskProps = {
  /** True while a barcode is being looked up. */
  scan: boolean
  /**
   * While this is true the spinner replaces the line, so the line is unmounted and begins a new
   * sweep when it returns.
   */
  isLoading: boolean
  /** True while the camera looks for a barcode. */
  isActive: boolean
  /** The latest layout of the row that holds the scan window. */
  frameDimensions: MaskLayout
  /**
   * Receives the row's position within the overlay, so y is the distance from the overlay's top to
   * the window.
   */
  setFrameDimensions(layout: MaskLayout): void
}

const INSET = normalizeSize(8)
const THICKNESS = normalizeSize(5)

const styles = StyleSheet.create({
  shade: { backgroundColor: Colours.LIGHT_BLACK },
  above: { flex: 18 },
  row: { flex: 17, flexDirection: 'row' },
  side: { width: Spacing.L / 2 },
  window: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  edge: { position: 'absolute', width: normalizeSize(50), height: normalizeSize(50) },
})

/**
 * Each square has borders on just two sides, which leaves an L in its corner.
 */
const corners = [
  { top: INSET, left: INSET, borderTopWidth: THICKNESS, borderLeftWidth: THICKNESS },
  { top: INSET, right: INSET, borderTopWidth: THICKNESS, borderRightWidth: THICKNESS },
  { bottom: INSET, left: INSET, borderBottomWidth: THICKNESS, borderLeftWidth: THICKNESS },
  { bottom: INSET, right: INSET, borderBottomWidth: THICKNESS, borderRightWidth: THICKNESS },
]

function Edges({ scan }: Pick<BarcodeMaskProps, 'scan'>) {
  const borderColor = scan ? Colours.LIGHT_GREEN : Colours.WHITE
  return corners.map((corner, i) => <View key={i} style={[styles.edge, corner, { borderColor }]} />)
}

/** Shades all but the window in which codes are read. */
export function BarcodeMask({
  scan,
  isLoading,
  isActive,
  frameDimensions,
  setFrameDimensions,
}: BarcodeMaskProps) {
  const { height } = useWindowSize()
  // This is the flex share below the window, beside 18 above and 17 for the row. A height of 800
  // gives 25, so the window takes 17 of 60 parts. At a height of 300 it would be 0, which the
  // style raises to 1 so that some shade remains.
  const below = Math.round((height - 300) / 20)
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={[styles.shade, styles.above]} />
      <View
        testID="scan-window"
        style={styles.row}
        onLayout={({ nativeEvent }) => setFrameDimensions(nativeEvent.layout)}
      >
        <View style={[styles.shade, styles.side]} />
        <View style={styles.window}>
          <Edges scan={scan} />
          {isLoading ? (
            <ActivityIndicator color={Colours.LIGHT} />
          ) : (
            <Line {...frameDimensions} isSweeping={isActive} />
          )}
        </View>
        <View style={[styles.shade, styles.side]} />
      </View>
      <View style={[styles.shade, { flex: Math.max(below, 1) }]} />
      <ScanStatus
        barcodeRecognised={scan}
        // On a short screen the scan window reaches further down.
        top={Math.max(height * 0.63, frameDimensions.y + frameDimensions.height + Spacing.S)}
      />
    </View>
  )
}
