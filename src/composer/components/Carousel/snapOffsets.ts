type Slides = { count: number; width: number; spacing: number; offset: number; screenWidth: number }

/** Where each slide rests in the middle of the screen. At the ends of its content the scroller stops by itself. */
export const snapOffsets = ({ count, width, spacing, offset, screenWidth }: Slides): number[] =>
  Array.from({ length: count }, (_, i) =>
    Math.max(0, Math.round(offset + i * (width + spacing) + (width - screenWidth) / 2)),
  )
