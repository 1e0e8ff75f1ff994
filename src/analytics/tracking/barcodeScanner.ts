import { AnalyticEvents } from '../events'
import { analyticsCall, trackEvent } from '../track'

export const trackTapBarcodeScanner = analyticsCall(() => trackEvent(AnalyticEvents.BARCODE_SCANNER_TAP, {}))
