/*
 * Reports the steps of scanning a barcode, from opening the scanner to the choices offered when no
 * product is found. Everything passes through `trackEvent`, so nothing is sent when analytics is
 * off, and each event name also counts as a conversion.
 */
import type { Maybe } from '@/utils/present'
import { AnalyticEvents } from '../events'
import { analyticsCall, trackEvent } from '../track'

/** How the look-up of a scanned code ended. */
export const BarcodeResult = { Success: 'success', Error: 'error', NotFound: 'not found' } as const
/**
 * The type shares its name with the constant above and is the union of its values, so a plain 'not
 * found' is accepted too.
 */
export type BarcodeResult = (typeof BarcodeResult)[keyof typeof BarcodeResult]

export const trackTapBarcodeScanner = analyticsCall(() => trackEvent(AnalyticEvents.BARCODE_SCANNER_TAP, {}))

export const trackBarcodeRecognised = analyticsCall((barcode: string) =>
  trackEvent(AnalyticEvents.BARCODE_SCANNER_RECOGNISED, { barcode }),
)

type LookUp = { skuId?: Maybe<string>; productId?: Maybe<string>; barcode: string; result: BarcodeResult }

/**
 * The two ids may be missing, for example when the result is 'not found', but the barcode and
 * result are required.
 */
export const trackBarcodeEvent = analyticsCall(({ skuId, productId, barcode, result }: LookUp) =>
  trackEvent(AnalyticEvents.BARCODE_SCANNER_EVENT, {
    sku_id: skuId,
    product_id: productId,
    barcode,
    result,
  }),
)

export const trackTapBarcodeScannerLight = analyticsCall(() =>
  trackEvent(AnalyticEvents.BARCODE_SCANNER_TAP_LIGHT),
)
export const trackTapBarcodeScannerInfo = analyticsCall(() =>
  trackEvent(AnalyticEvents.BARCODE_SCANNER_TAP_Info),
)
export const trackTapBarcodeNotFoundTryAgain = analyticsCall(() =>
  trackEvent(AnalyticEvents.BARCODE_NOT_FOUND_TAP_TRY_AGAIN),
)
export const trackTapBarcodeNotFoundTypeSearch = analyticsCall(() =>
  trackEvent(AnalyticEvents.BARCODE_NOT_FOUND_TAP_TYPE_SEARCH),
)
