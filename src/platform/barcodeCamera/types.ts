export type Size = { width: number; height: number }
export type Point = { x: number; y: number }

/** A code that was found in a frame, with the corners of its place there. */
export type Detection = { value: string; corners: readonly Point[] }

export type CameraViewProps = {
  /** While it is not, the camera is off. */
  isActive: boolean
  /** Only where the device has a torch. */
  isTorchOn: boolean
  testID: string
  /** The camera or what reads its codes could not be started. */
  onFailed(reason: unknown): void
  /** The frame is as large a part of the picture as the view shows, and lies as the view does. */
  onFrame(found: Detection[], frame: Size): void
}
