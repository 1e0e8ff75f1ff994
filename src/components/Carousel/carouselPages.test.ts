import { getSelectedImageFromOffset, pageCount } from './carouselPages'

it.each([
  { slides: 5, shown: 1, pages: 5 },
  { slides: 4, shown: 2, pages: 2 },
  { slides: 2, shown: 2, pages: 1 },
  { slides: 1, shown: 2, pages: 1 / 1.5 },
  { slides: 5, shown: 2, pages: 5 / 1.5 },
])('has $pages pages for $slides slides, $shown at once', ({ slides, shown, pages }) => {
  expect(pageCount(slides, shown)).toBe(pages)
})

it.each([
  { offset: 0, width: 2000, pages: 5, page: 0 },
  { offset: 199, width: 2000, pages: 5, page: 0 },
  { offset: 200, width: 2000, pages: 5, page: 1 },
  { offset: 799.6, width: 2000, pages: 5, page: 2 },
  // With five slides of 200 and two shown at once, the last stop is less than a full window after the previous one.
  { offset: 400, width: 1000, pages: 3, page: 1 },
  { offset: 600, width: 1000, pages: 3, page: 2 },
  { offset: 10, width: 200, pages: 0, page: 0 },
  { offset: 0, width: 0, pages: 0, page: 0 },
])(
  'is on page $page when scrolled to $offset of $width, with $pages pages',
  ({ offset, width, pages, page }) => {
    expect(getSelectedImageFromOffset(offset, width, pages)).toBe(page)
  },
)
