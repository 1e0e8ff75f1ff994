type Heights = { sectionHeader: number; ofItem(section: number, item: number): number }

/** Place and height of each cell. The list counts a header and a footer for each section, and our footers are empty. */
export function sectionLayout(sections: readonly { data: readonly unknown[] }[], heights: Heights) {
  const lengths = sections.flatMap(({ data }, section) => [
    heights.sectionHeader,
    ...data.map((_, item) => heights.ofItem(section, item)),
    0,
  ])
  let offset = 0
  return lengths.map((length, index) => {
    const cell = { length, offset, index }
    offset += length
    return cell
  })
}
