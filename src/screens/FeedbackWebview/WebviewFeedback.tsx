import { Screen } from '@/components/Screen/Screen'
import { WebView } from '@/components/WebView/WebView'
import { getFeedbackSurveyUrl } from '@/utils/buildConfiguration'

/** Shows the feedback service's survey. No data about the shopper is passed to it. */
export const WebviewFeedback = () => (
  <Screen analyticsName="Feedback - Webview" screenTestId="webview-feedback-screen">
    <WebView webviewTestId="feedback-webview" incognito source={{ uri: getFeedbackSurveyUrl() }} />
  </Screen>
)
