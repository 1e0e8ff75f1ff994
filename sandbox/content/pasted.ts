import { chosen } from '../core/chance'

const wordFont = `font-family:"Calibri",sans-serif;color:#333333`

/** Returns a paragraph or cell as Word writes it. */
const wordParagraph = (html: string) =>
  `<p class=MsoNormal style='margin-bottom:8.0pt;line-height:107%'><span lang=EN-GB style='font-size:12.0pt;line-height:107%;${wordFont}'>${html}<o:p></o:p></span></p>\r\n`

/** These dress plain HTML as the programs do in which editors write, and from which they copy. */
const programs = [
  (html: string) => html,
  (html: string) => html.replace(/<p>(.*?)<\/p>/g, (_, text: string) => wordParagraph(text)),
  (html: string) =>
    `<b style="font-weight:normal;" id="docs-internal-guid-5f2c0d1e">${html.replace(
      /<(p|li)>(.*?)<\/\1>/g,
      '<$1 dir="ltr" style="line-height:1.38;margin-top:0pt;"><span style="font-size:12pt;font-family:Arial,sans-serif;color:#000000;background-color:transparent;white-space:pre-wrap;">$2</span></$1>',
    )}</b><br class="Apple-interchange-newline">`,
  (html: string) =>
    `<div class="rte" style="width:600px;font-family:Georgia">${html.replace(/<p>(.*?)<\/p>/g, '<p><font color="#333333">$1</font></p><p>&nbsp;</p>')}</div>`,
] as const

/** Returns the text as one of those programs leaves it. The key decides which one. */
export const pasted = (html: string, key: string): string => chosen(programs, `pasted ${key}`)(html)

/** Returns a table as it is copied from Word. All its sizes are those of a sheet of paper. */
export const wordTable = (rows: string[][]): string =>
  `<table class=MsoTableGrid border=1 cellspacing=0 cellpadding=0 width=601 style='width:450.8pt;border-collapse:collapse;border:none'>${rows
    .map(
      (cells) =>
        `<tr style='height:15.0pt'>${cells
          .map(
            (cell) =>
              `<td width=300 valign=top style='width:225.4pt;border:solid windowtext 1.0pt;padding:0cm 5.4pt;height:15.0pt'>${wordParagraph(cell)}</td>`,
          )
          .join('')}</tr>`,
    )
    .join('')}</table>`
