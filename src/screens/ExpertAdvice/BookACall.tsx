/*
 * Embeds the region's booking calendar in a web view and tracks finished bookings. The script
 * watchBooking is injected into the page, and messages from the page return through onMessage. A
 * region without a calendar address gets an error instead.
 */
import { trackAppointmentScheduled } from '@/analytics/tracking/expertAdvice'
import { OverlayError } from '@/components/Overlay/OverlayError'
import { Screen } from '@/components/Screen/Screen'
import { WebView } from '@/components/WebView/WebView'
import { useLocalisation } from '@/regional/locales'
import { useRegionConfig } from '@/regional/regionConfig'
import { useStyles } from '@/theme/darkMode'
import { layoutSheet } from './components/layout'
import { SCHEDULED, watchBooking } from './watchBooking'

/** Shows the advisors' booking calendar, a web page of the video call service. */
export function BookACall() {
  // Handed to the calendar as a cookie, because the web page cannot read the app's own language
  // setting.
  const { languageCode } = useLocalisation().locales
  const { twentyFourSessionsUrl } = useRegionConfig().regionConfig
  const styles = useStyles(layoutSheet)
  return (
    <Screen analyticsName="CQA Book a Call" screenTestId="cqa-book-a-call-screen" style={styles.page}>
      {twentyFourSessionsUrl ? (
        <WebView
          webviewTestId="cqa-book-a-call-webview"
          source={{ uri: twentyFourSessionsUrl }}
          cookies={{ locale: languageCode, 'fhx-cookie-consent': 'ALL' }}
          overrideCSS="div.navbar>ul { display: none; }"
          injectedJavaScript={watchBooking}
          onMessage={({ nativeEvent }) => {
            // A page can post messages for other purposes too, so anything but the exact SCHEDULED
            // text is ignored.
            if (nativeEvent.data === SCHEDULED) trackAppointmentScheduled()
          }}
        />
      ) : (
        // There is no retry button, because a retry would find no URL either.
        <OverlayError showError overlayErrorTestId="cqa-book-a-call-error" />
      )}
    </Screen>
  )
}
