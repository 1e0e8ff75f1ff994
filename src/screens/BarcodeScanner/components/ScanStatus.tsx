/*
 * Shows the success animation once a barcode is recognised, and until then a band of text that
 * tells the shopper what to do. It keeps no state and switches on its one flag.
 */
import { StyleSheet, View } from 'react-native'
import { SuccessAnimation } from '@/components/SuccessAnimation/SuccessAnimation'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'

const styles = StyleSheet.create({
  status: { position: 'absolute', left: 0, right: 0 },
  band: { padding: Spacing.M, backgroundColor: Colours.WHITE_SMOKE },
  text: { textAlign: 'center', color: Colours.WHITE },
})

/**
 * The top is measured from the parent's upper edge. The parent has to keep it below the scan
 * window, since nothing here prevents an overlap.
 */
type ScanStatusProps = { barcodeRecognised: boolean; top: number }

export const ScanStatus = ({ barcodeRecognised, top }: ScanStatusProps) => (
  <View style={[styles.status, { top }]}>
    {barcodeRecognised ? (
      <SuccessAnimation testID="scanner-view" size={normalizeSize(72)} />
    ) : (
      <View style={styles.band}>
        <Text textTestId="maskview-product-scan" style={styles.text}>
          {translateTemplate`Point camera at barcode to learn more about a product`}
        </Text>
      </View>
    )}
  </View>
)
