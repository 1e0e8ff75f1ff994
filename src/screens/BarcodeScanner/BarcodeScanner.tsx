/*
 * Builds the barcode scanner screen around one hook call. The values and setters it returns flow
 * down to the header, the camera and the not-found card, and presses in those parts come back
 * through the same setters and callbacks, so this component keeps no state of its own. When a code
 * has no match, the same flag goes to the page's inert props and brings up the card, which is a
 * sibling of the page and not a child.
 */
import { useEffect } from 'react'
import { Keyboard, StatusBar, StyleSheet, View } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { useBarcodeScanner } from '@/hooks/useBarcodeScanner/useBarcodeScanner'
import type { RouteParams } from '@/navigation/service/routeParams'
import { inert } from '@/platform/inert'
import { Colours } from '@/theme/colours'
import { BarcodeCamera } from './components/BarcodeCamera'
import { BarcodeNotFound } from './components/BarcodeNotFound'
import { Header } from './components/Header'

type BarcodeScannerProps = { route: { params?: Partial<RouteParams['BarcodeScanner']> } }

const styles = StyleSheet.create({
  screen: { backgroundColor: Colours.OFF_BLACK, overflow: 'hidden' },
  page: { flex: 1, justifyContent: 'center' },
})

/** Opens the product whose barcode the camera sees. */
export function BarcodeScanner({ route }: BarcodeScannerProps) {
  // The route may come without params, in which case the hook gets undefined as its screen.
  const { matchNotFound, onClose, onTryAgain, onTypeToSearch, ...scanner } = useBarcodeScanner(
    route.params?.screen,
  )
  // The press on the scanner's button may also focus the search field that holds it.
  useEffect(() => {
    // The delay lets a focus caused by the same press happen first, so that there is a keyboard to
    // dismiss. The cleanup drops the timer if the screen goes before it fires.
    const timer = setTimeout(Keyboard.dismiss, 1)
    return () => clearTimeout(timer)
  }, [])

  return (
    <Screen
      analyticsName="Barcode scanner"
      screenTestId="barcode-scanner-screen"
      edgeToEdge
      sideToSide
      style={styles.screen}
    >
      <StatusBar barStyle="light-content" />
      <View style={styles.page} {...inert(matchNotFound)}>
        <Header
          isCameraAccess={scanner.isCameraAccess && !scanner.isCameraMissing}
          flashOn={scanner.flashOn}
          setFlashOn={scanner.setFlashOn}
        />
        <BarcodeCamera {...scanner} />
      </View>
      <BarcodeNotFound
        isVisible={matchNotFound}
        top={scanner.maskDimensions.y}
        onClose={onClose}
        onTryAgain={onTryAgain}
        onTypeToSearch={onTypeToSearch}
      />
    </Screen>
  )
}
