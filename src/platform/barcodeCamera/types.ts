export type Size = { width: number; height: number }
export type Point = { x: number; y: number }

/** A code that was found in a frame, with the corners of its place there. */
export type Detection = { value: string; corners: readonly Point[] }

export type CameraViewProps = {
  /** The camera is off while this is false. */
  isActive: boolean
  /** This has no effect on a device without a torch. */
  isTorchOn: boolean
  testID: string
  /** Called when the camera or the barcode reader could not be started. */
  onFailed(reason: unknown): void
  /** `frame` is the size of the part of the picture that the view shows, in the view's orientation. */
  onFrame(found: Detection[], frame: Size): void
}
