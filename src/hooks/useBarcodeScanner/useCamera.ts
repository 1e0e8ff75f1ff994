import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { hasCamera } from '@/platform/barcodeCamera'
import { logWarn } from '@/utils/log'
import { isCameraPermissionGranted } from '../permissions'
import { useIsForeground } from '../useIsForeground'
import { usePermissions } from '../usePermissions'

/** The delay between showing the scanner and starting the camera, in milliseconds. */
const BEFORE_START = 500
/** How long a camera gets to warm up after it was found, in milliseconds. */
const WARM_UP = 400

/** Tracks whether the phone has a camera, whether the app may use it, and whether it is running. */
export function useCamera() {
  const isFocused = useIsFocused()
  const isForeground = useIsForeground()
  const isOnShow = isFocused && isForeground
  const { askForCameraPermissionToggle } = usePermissions()
  /** This is null until the permission has been checked. */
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
    // We prompt only once per opening, because Android treats a second refusal as final.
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
