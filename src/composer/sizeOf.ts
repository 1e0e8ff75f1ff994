/** Reads the size of an icon or logo from a layout. A non-numeric size would crash the app on Android. */
export function sizeOf(value: unknown): number | undefined {
  const size = typeof value === 'string' ? parseFloat(value) : value
  return typeof size === 'number' && size >= 0 ? size : undefined
}
