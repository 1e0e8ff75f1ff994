/*
 * Turns a scanned code into a product or a reason, in one shape that serves both tracking and
 * navigation. Failures are logged and returned as a result, so the scanner needs no error handling
 * of its own.
 */
import { BarcodeResult } from '@/analytics/tracking/barcodeScanner'
import { ProductBarcodeDocument } from '@/backend/documents/productBarcode.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { logError } from '@/utils/log'

const nothing = { productId: '', skuId: '' }

/** Returns the product that has this barcode, or the reason why there is none. */
export async function lookUpBarcode(barcode: string) {
  try {
    const { data } = await graphqlClient.query({
      query: ProductBarcodeDocument,
      variables: { barcode },
      fetchPolicy: 'no-cache',
    })
    const found = data?.productBarcode
    // An answer without a `productId` counts as not found, and the scanned code stands in for a
    // missing `barcode`.
    return {
      barcode: found?.barcode || barcode,
      productId: found?.productId ?? '',
      skuId: found?.skuId ?? '',
      result: found?.productId ? BarcodeResult.Success : BarcodeResult.NotFound,
    }
  } catch (failure) {
    logError({ scope: 'Barcode scanner', message: 'A code was not looked up', error: failure })
    return { ...nothing, barcode, result: BarcodeResult.Error }
  }
}
