import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { AnimationPlayer } from '@/platform/animationPlayer'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { successAnimation } from './successAnimation'

const styles = StyleSheet.create({
  status: { position: 'absolute', left: 0, right: 0 },
  animation: { alignSelf: 'center', width: normalizeSize(72), height: normalizeSize(72) },
  band: { padding: Spacing.M, backgroundColor: Colours.WHITE_SMOKE },
  text: { textAlign: 'center', color: Colours.WHITE },
})

type ScanStatusProps = { barcodeRecognised: boolean; top: number }

export const ScanStatus = ({ barcodeRecognised, top }: ScanStatusProps) => (
  <View style={[styles.status, { top }]}>
    {barcodeRecognised ? (
      <AnimationPlayer
        testID="scanner-view"
        source={successAnimation}
        autoPlay
        loop={false}
        speed={1.5}
        style={styles.animation}
      />
    ) : (
      <View style={styles.band}>
        <Text textTestId="maskview-product-scan" style={styles.text}>
          {translateTemplate`Point camera at barcode to learn more about a product`}
        </Text>
      </View>
    )}
  </View>
)
