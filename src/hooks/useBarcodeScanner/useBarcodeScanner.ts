import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  trackBarcodeEvent,
  trackBarcodeRecognised,
  trackTapBarcodeNotFoundTryAgain,
  trackTapBarcodeNotFoundTypeSearch,
} from '@/analytics/tracking/barcodeScanner'
import type { RouteName } from '@/navigation/service/routeParams'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import type { Detection, Size } from '@/platform/barcodeCamera/types'
import { useWindowSize } from '@/platform/size'
import { barcodeInFrame, type MaskLayout } from './barcodeInFrame'
import { openProduct, typeToSearch } from './leaveScanner'
import { lookUpBarcode } from './lookUpBarcode'
import { useCamera } from './useCamera'

/** How long the frozen picture shows before the look-up starts, in milliseconds. */
const BEFORE_LOOK_UP = 100

/** Reads barcodes from the camera's frames, looks up the product, and opens it where the scanner was opened from. */
export function useBarcodeScanner(origin: RouteName | undefined) {
  const isFocused = useIsFocused()
  const { width, height } = useWindowSize()
  const { isWarmingUp, setIsActive, ...camera } = useCamera()
  /** Holds the code that is being looked up. */
  const [code, setCode] = useState('')
  const [isScan, setIsScan] = useState(false)
  const [matchNotFound, setMatchNotFound] = useState(false)
  const [maskDimensions, setMaskDimensions] = useState<MaskLayout>({ x: 0, y: 0, width: 0, height: 0 })
  const lastFrame = useRef<Size>(undefined)

  /** Codes are measured against the size of the previous frame. The first ones are measured against the window. */
  function onFrame(found: Detection[], size: Size) {
    const frame = lastFrame.current ?? { width, height }
    lastFrame.current = size
    const barcode = found.at(-1)
    if (!camera.isActive || code || matchNotFound || !barcode?.value) return
    if (!barcodeInFrame({ barcode, frame, maskDimensions, width, height })) return
    setIsActive(false)
    setCode(barcode.value)
  }

  const forget = () => {
    setCode('')
    setIsScan(false)
  }
  const settle = useEffectEvent((found: Awaited<ReturnType<typeof lookUpBarcode>>) => {
    trackBarcodeEvent(found)
    forget()
    if (found.productId) openProduct(found, origin)
    else setMatchNotFound(true)
  })
  useEffect(() => {
    if (!code) return
    // A late answer must not pull away a shopper who has moved to another screen, even the scanner's help.
    if (!isFocused) return forget()
    let isWanted = true
    trackBarcodeRecognised(code)
    const timer = setTimeout(async () => {
      setIsScan(true)
      const found = await lookUpBarcode(code)
      if (isWanted) settle(found)
    }, BEFORE_LOOK_UP)
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [code, isFocused])

  const onClose = () => {
    setMatchNotFound(false)
    setIsActive(true)
  }

  return {
    ...camera,
    /** The scan window shows a spinner in place of its line. */
    isLoading: isWarmingUp || isScan,
    isScan,
    matchNotFound,
    maskDimensions,
    setMaskDimensions,
    onFrame,
    onClose,
    onTryAgain() {
      onClose()
      trackTapBarcodeNotFoundTryAgain()
    },
    onTypeToSearch() {
      trackTapBarcodeNotFoundTypeSearch()
      typeToSearch()
    },
  }
}
