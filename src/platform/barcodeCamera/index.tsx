import { CameraView as Camera, type BarcodeType } from 'expo-camera'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { device } from '../device'
import { windowSize } from '../size'
import type { CameraViewProps, Point, Size } from './types'

/** This is always true here: a phone without a camera reports that when the view tries to start it. */
export const hasCamera = async (): Promise<boolean> => true

const barcodeTypes: BarcodeType[] = [
  'ean13',
  'ean8',
  'upc_a',
  'upc_e',
  'code128',
  'code93',
  'code39',
  'itf14',
  'codabar',
  'qr',
  'datamatrix',
  'pdf417',
  'aztec',
]

/** How long after the camera the torch is switched on, in milliseconds. */
const BEFORE_TORCH = 300

type Scanned = { data: string; cornerPoints?: Point[] }

/**
 * Returns whether the camera has been on for a moment. An iPhone's camera turns the torch off when it starts, and applies in
 * any order what changes at once. Two quick renders count as one change, so the torch has to wait.
 */
function useIsStarted(isActive: boolean): boolean {
  const [isStarted, setStarted] = useState(false)
  useEffect(() => {
    if (!isActive) return setStarted(false)
    const timer = setTimeout(() => setStarted(true), BEFORE_TORCH)
    return () => clearTimeout(timer)
  }, [isActive])
  return isStarted
}

/** Fills the parent with what the back camera sees. */
export function CameraView({ isActive, isTorchOn, testID, onFailed, onFrame }: CameraViewProps) {
  // Corners are reported in the view's own coordinates, so the view's size serves as the frame.
  const frame = useRef<Size>(undefined)
  const isStarted = useIsStarted(isActive)
  // Android's camera runs for as long as its view is mounted.
  if (!isActive && device.os === 'android') return null
  return (
    <Camera
      testID={testID}
      style={StyleSheet.absoluteFill}
      facing="back"
      active={isActive}
      enableTorch={isActive && isStarted && isTorchOn}
      barcodeScannerSettings={{ barcodeTypes }}
      onLayout={({ nativeEvent }) => (frame.current = nativeEvent.layout)}
      onMountError={({ message }) => onFailed(message)}
      // iOS reports no corners for some older kinds of barcode, although the library's type promises them.
      onBarcodeScanned={({ data, cornerPoints }: Scanned) =>
        onFrame([{ value: data, corners: cornerPoints ?? [] }], frame.current ?? windowSize())
      }
    />
  )
}
