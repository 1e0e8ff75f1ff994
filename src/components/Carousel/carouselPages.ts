/** An odd number of slides, shown several at once, does not fill whole pages. It gets one dot per 1.5 slides. */
export const pageCount = (slides: number, shown: number): number =>
  slides / (shown === 1 || (slides > 1 && slides % 2 === 0) ? shown : 1.5)

/** The page at a scroll offset. */
export function getSelectedImageFromOffset(offset: number, contentWidth: number, pages: number): number {
  const pageWidth = contentWidth / pages
  return pageWidth > 0 ? Math.round(offset / pageWidth) : 0
}

/** Groups the slides into pages. */
export const inPages = <T>(slides: T[], shown: number): T[][] =>
  slides.length ? [slides.slice(0, shown), ...inPages(slides.slice(shown), shown)] : []
