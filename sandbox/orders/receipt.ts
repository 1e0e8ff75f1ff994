type Line = { text: string; size?: number; amount?: string }

const WIDTH = 595
const HEIGHT = 842
const MARGIN = 56

/** The standard PDF fonts use one byte per character. Bytes are written as numbers, so the file stays plain text. */
const inFont = (text: string) =>
  [...text.replaceAll('€', '\u0080')]
    .map((sign) => {
      const code = sign.charCodeAt(0)
      if (/[()\\]/.test(sign)) return `\\${sign}`
      if (code > 255) return '?'
      return code > 126 ? `\\${code.toString(8).padStart(3, '0')}` : sign
    })
    .join('')

/** Estimates the width of an amount, so that it can be aligned with the right margin. */
const widthOf = (text: string, size: number) => text.length * size * 0.52

/** Builds a one-page PDF of lines, with their amounts on the right. */
export function pdf(lines: Line[]): string {
  let y = HEIGHT - MARGIN
  const content = lines
    .flatMap(({ text, size = 11, amount }) => {
      y -= size * 1.7
      const at = (x: number, shown: string) =>
        `BT /F1 ${size} Tf ${x.toFixed(1)} ${y.toFixed(1)} Td (${inFont(shown)}) Tj ET`
      return amount
        ? [at(MARGIN, text), at(WIDTH - MARGIN - widthOf(amount, size), amount)]
        : [at(MARGIN, text)]
    })
    .join('\n')
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ]
  // A PDF ends with a table of the offsets at which its objects begin.
  let file = '%PDF-1.4\n'
  const places = objects.map((object, i) => {
    const place = file.length
    file += `${i + 1} 0 obj\n${object}\nendobj\n`
    return `${`${place}`.padStart(10, '0')} 00000 n \n`
  })
  const count = objects.length + 1
  return `${file}xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`
}
