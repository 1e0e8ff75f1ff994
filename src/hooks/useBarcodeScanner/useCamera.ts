import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { hasCamera } from '@/platform/barcodeCamera'
import { logWarn } from '@/utils/log'
import { isCameraPermissionGranted } from '../permissions'
import { usePermissions } from '../usePermissions'
import { useIsForeground } from './useIsForeground'

/** In milliseconds, from when the scanner is on show until the camera runs. */
const BEFORE_START = 500
/** In milliseconds, in which a camera that was just found warms up. */
const WARM_UP = 400

/** The phone's camera: whether there is one, whether it may be used, and when it runs. */
export function useCamera() {
  const isFocused = useIsFocused()
  const isForeground = useIsForeground()
  const isOnShow = isFocused && isForeground
  const { askForCameraPermissionToggle } = usePermissions()
  /** Null until it is known. */
  const [isCameraAccess, setCameraAccess] = useState<boolean | null>(null)
  const [isCameraMissing, setCameraMissing] = useState(false)
  const [isWarmingUp, setWarmingUp] = useState(true)
  const [isActive, setIsActive] = useState(false)
  const [flashOn, setFlashOn] = useState(false)

  const asked = useRef<Promise<void>>(undefined)
  const check = useEffectEvent(async () => {
    if (isCameraAccess && !isCameraMissing) return
    const isThere = await hasCamera()
    setCameraMissing(!isThere)
    if (!isThere) return
    // Once for each opening: Android takes a second "no" for the last word.
    if (!(await isCameraPermissionGranted())) {
      asked.current = asked.current ?? askForCameraPermissionToggle()
      await asked.current
    }
    setCameraAccess(await isCameraPermissionGranted())
  })

  useEffect(() => {
    if (!isOnShow) return setIsActive(false)
    void check()
    const timer = setTimeout(() => setIsActive(true), BEFORE_START)
    return () => clearTimeout(timer)
  }, [isOnShow])

  useEffect(() => {
    if (!isCameraAccess) return
    const timer = setTimeout(() => setWarmingUp(false), WARM_UP)
    return () => clearTimeout(timer)
  }, [isCameraAccess])

  return {
    isCameraAccess,
    isCameraMissing,
    isWarmingUp,
    isActive,
    setIsActive,
    flashOn,
    setFlashOn,
    onCameraFailed(reason: unknown) {
      logWarn({ scope: 'Barcode scanner', message: `The camera did not start: ${String(reason)}` })
      setCameraMissing(true)
    },
  }
}
