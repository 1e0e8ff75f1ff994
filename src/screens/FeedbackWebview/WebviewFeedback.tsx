import { Screen } from '@/components/Screen/Screen'
import { WebView } from '@/components/WebView/WebView'
import { getFeedbackSurveyUrl } from '@/utils/buildConfiguration'

/** The feedback service's survey. It is told nothing of the shopper. */
export const WebviewFeedback = () => (
  <Screen analyticsName="Feedback - Webview" screenTestId="webview-feedback-screen">
    <WebView webviewTestId="feedback-webview" incognito source={{ uri: getFeedbackSurveyUrl() }} />
  </Screen>
)
