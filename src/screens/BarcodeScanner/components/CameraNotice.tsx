/*
 * Tells the shopper why there is no camera preview and offers one way on. Both notices share a
 * layout that shows a title and a text, announces the two together, and leaves the button to its
 * caller. One button opens the app's settings and the other leaves for the typed search, each
 * through an imported function, so the notices need no props.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Button } from '@/components/Button/Button'
import { LiveRegion } from '@/components/LiveRegion/LiveRegion'
import { Text } from '@/components/Text/Text'
import { typeToSearch } from '@/hooks/useBarcodeScanner/leaveScanner'
import { openAppSettings } from '@/platform/appSettings'
import { useAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

/**
 * The test id marks the title, and the text below it gets the same id with "-detail" added.
 */
type NoticeProps = { noticeTestId: string; title: string; text: string; children: ReactNode }

/**
 * The notice fills a narrow screen but stops growing at 480, which keeps its lines readable on a
 * tablet.
 */
const styles = StyleSheet.create({
  notice: { alignSelf: 'center', width: '100%', maxWidth: 480, padding: Spacing.L, gap: Spacing.M },
  text: { textAlign: 'center' },
  button: { flexGrow: 0 },
})

function Notice({ noticeTestId: id, title, text, children }: NoticeProps) {
  // Title and text are joined into one message, as in "Camera access required. Please go to
  // settings…", so the second can't cut off the first.
  useAnnouncement(`${title}. ${text}`)
  return (
    <LiveRegion style={styles.notice}>
      <Text textTestId={id} fontStyle={FontStyle.HEADING_THREE} display="light" style={styles.text}>
        {title}
      </Text>
      <Text textTestId={`${id}-detail`} fontStyle={FontStyle.SMALL} display="light" style={styles.text}>
        {text}
      </Text>
      {children}
    </LiveRegion>
  )
}

export const CameraAccess = () => (
  <Notice
    noticeTestId="barcode-scanner-camera-access"
    title={translateTemplate`Camera access required`}
    text={translateTemplate`Please go to settings and allow camera access to use the barcode scanner`}
  >
    <Button
      type="primary"
      touchableTestId="barcode-scanner-open-settings"
      textTestId="barcode-scanner-open-setting"
      text={translateTemplate`Open settings`}
      onPress={openAppSettings}
      style={styles.button}
    />
  </Notice>
)

/** Also shown when the camera fails to start. */
export const CameraMissing = () => (
  <Notice
    noticeTestId="barcode-scanner-camera-missing"
    title={translateTemplate`We can’t use your camera`}
    text={translateTemplate`Your device has no camera, or it can’t be used right now. You can search for the product instead.`}
  >
    <Button
      type="primary"
      touchableTestId="barcode-scanner-type-search"
      text={translateTemplate`Type to search`}
      accessibilityHint={translateTemplate`Tap to search product`}
      onPress={typeToSearch}
      style={styles.button}
    />
  </Notice>
)
