/*
 * Decides between a notice, nothing at all, and the live camera with the mask drawn over it. The
 * mask reports its layout through the setter it is given and receives the stored layout back.
 */
import type { useBarcodeScanner } from '@/hooks/useBarcodeScanner/useBarcodeScanner'
import { CameraView } from '@/platform/barcodeCamera'
import { BarcodeMask } from './BarcodeMask'
import { CameraAccess, CameraMissing } from './CameraNotice'

type BarcodeCameraProps = Pick<
  ReturnType<typeof useBarcodeScanner>,
  | 'isCameraAccess'
  | 'isCameraMissing'
  | 'isActive'
  | 'isLoading'
  | 'isScan'
  | 'flashOn'
  | 'onFrame'
  | 'onCameraFailed'
  | 'maskDimensions'
  | 'setMaskDimensions'
>

/** Shows the camera preview under the mask, or the reason why there is no preview. */
export function BarcodeCamera({ isCameraAccess, isCameraMissing, ...camera }: BarcodeCameraProps) {
  // This comes first, so a missing camera is reported even when access was granted or is still
  // unknown.
  if (isCameraMissing) return <CameraMissing />
  if (isCameraAccess === false) return <CameraAccess />
  // Null means neither granted nor refused. The strict comparison above lets it through to here,
  // so the access notice doesn't flash up before the answer is known.
  if (isCameraAccess === null) return null
  return (
    <>
      <CameraView
        testID="camera-scanner"
        isActive={camera.isActive}
        isTorchOn={camera.flashOn}
        onFrame={camera.onFrame}
        onFailed={camera.onCameraFailed}
      />
      <BarcodeMask
        scan={camera.isScan}
        isLoading={camera.isLoading}
        isActive={camera.isActive}
        frameDimensions={camera.maskDimensions}
        setFrameDimensions={camera.setMaskDimensions}
      />
    </>
  )
}
