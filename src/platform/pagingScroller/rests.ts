/** Returns the offset at which each page snaps, aligned to its start or centre and clamped to the scrollable range. */
export function restsOf(element: HTMLElement): number[] {
  const end = element.scrollWidth - element.clientWidth
  const start = element.getBoundingClientRect().left - element.scrollLeft
  return Array.from(element.firstElementChild?.children ?? [], (page) => {
    const { left, width } = page.getBoundingClientRect()
    const isCentred = getComputedStyle(page).scrollSnapAlign === 'center'
    const rest = left - start - (isCentred ? (element.clientWidth - width) / 2 : 0)
    return Math.min(Math.max(0, rest), end)
  })
}

/** Returns the index of the page that snaps closest to an offset. */
export const pageAt = (offset: number, rests: number[]): number => {
  const ways = rests.map((rest) => Math.abs(rest - offset))
  return Math.max(0, ways.indexOf(Math.min(...ways)))
}
