type Slides = { count: number; width: number; spacing: number; offset: number; screenWidth: number }

/** Returns the offsets that centre each slide on the screen. The scroll view clamps them at both ends. */
export const snapOffsets = ({ count, width, spacing, offset, screenWidth }: Slides): number[] =>
  Array.from({ length: count }, (_, i) =>
    Math.max(0, Math.round(offset + i * (width + spacing) + (width - screenWidth) / 2)),
  )
