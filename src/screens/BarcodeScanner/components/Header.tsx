/*
 * Draws the bar over the camera with a back button on the left and the torch and information
 * buttons on the right. The torch state belongs to the parent: a press hands the opposite value to
 * the setter, and the new icon and accessibility state follow when the parent renders again. The
 * bar is positioned absolutely, so it takes no height from the camera page.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { trackTapBarcodeScannerInfo, trackTapBarcodeScannerLight } from '@/analytics/tracking/barcodeScanner'
import { ChevronLeftIcon } from '@/components/icons/ChevronLeftIcon'
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable'
import { goBack, push } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { useTopInset } from '@/platform/topInset'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FlashOffIcon, FlashOnIcon, ScannerInfoIcon } from './icons'

type FlashButtonProps = {
  /**
   * Null means that access isn't known yet. The torch button treats it like a refusal and is grey
   * and disabled.
   */
  isCameraAccess: boolean | null
  flashOn: boolean
  setFlashOn(flashOn: boolean): void
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.S,
  },
  end: { flexDirection: 'row' },
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 44, minHeight: 44 },
})

/**
 * The props are spread last, so a caller can replace the role or the style. The children arrive in
 * them too. The type makes a label compulsory, because these buttons show an icon and no text.
 */
const HeaderButton = (props: TouchableProps & { accessibilityLabel: string; children: ReactNode }) => (
  <Touchable accessibilityRole="button" style={styles.button} {...props} />
)

const BackButton = () => (
  <HeaderButton accessibilityLabel={translateTemplate`Go back`} onPress={goBack}>
    <ChevronLeftIcon svgTestID="header-back-button-icon" size={34} color={Colours.WHITE} />
  </HeaderButton>
)

/**
 * The icon shows what a press will do, so the crossed-out flash appears while the torch is on. The
 * spoken label stays "Torch" in both cases, and the selected and pressed states tell whether it is
 * on.
 */
function FlashButton({ isCameraAccess, flashOn, setFlashOn }: FlashButtonProps) {
  const color = isCameraAccess ? Colours.WHITE : Colours.DARK_GREY
  return (
    <HeaderButton
      touchableTestId="flash-pressable"
      accessibilityLabel={translateTemplate`Torch`}
      accessibilityState={{ selected: flashOn }}
      aria-pressed={flashOn}
      disabled={!isCameraAccess}
      onPress={() => {
        setFlashOn(!flashOn)
        trackTapBarcodeScannerLight()
      }}
    >
      {flashOn ? (
        <FlashOffIcon svgTestID="svg-flash-off" filled width={24} strokeWidth={1} color={color} />
      ) : (
        <FlashOnIcon svgTestID="svg-flash-on" filled width={25} strokeWidth={0} color={color} />
      )}
    </HeaderButton>
  )
}

const InfoButton = () => (
  <HeaderButton
    accessibilityLabel={translateTemplate`Information`}
    onPress={() => {
      push(MainStackScreens.BARCODE_SCANNER_INFO)
      trackTapBarcodeScannerInfo()
    }}
  >
    <ScannerInfoIcon svgTestID="svg-info-scanner" width={24} strokeWidth={0} color={Colours.WHITE} />
  </HeaderButton>
)

/** The header is rendered on top of the camera preview. */
export function Header(props: FlashButtonProps) {
  // The inset is added to the spacing, which keeps the buttons clear of the status bar.
  const top = useTopInset()
  return (
    <View style={[styles.bar, { top: top + Spacing.M }]}>
      <BackButton />
      <View style={styles.end}>
        <FlashButton {...props} />
        <InfoButton />
      </View>
    </View>
  )
}
