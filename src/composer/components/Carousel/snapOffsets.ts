type Slides = { count: number; width: number; spacing: number; offset: number }

/**
 * Where the slides after the first come to rest. The scroller also stops at both ends of its content, which is where
 * the last slide rests: the last value lies beyond.
 */
export function snapOffsets({ count, width, spacing, offset }: Slides): number[] {
  const offsets: number[] = []
  for (let i = 0; i < count; i++) {
    const isAtEnd = i === 0 || i === count - 1
    offsets.push(Math.round((offsets[i - 1] ?? 0) + width + spacing - (isAtEnd ? offset : 0)))
  }
  return offsets
}
