/** Reads the size of a drawing from a layout. A word in its place would end the app on Android. */
export function sizeOf(value: unknown): number | undefined {
  const size = typeof value === 'string' ? parseFloat(value) : value
  return typeof size === 'number' && size >= 0 ? size : undefined
}
