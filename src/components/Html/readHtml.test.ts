/*
 * Feeds HTML fragments to readHtml and compares the blocks, flattened by a recursive writer into
 * one line, with the expected text. The opening brackets of that line also serve to measure how
 * deeply blocks are nested. Further cases check column widths, the refusal of input that would
 * take too long, and the addresses of links and pictures.
 */
import type { Block, Span } from './blockTypes'
import { readHtml } from './readHtml'
import { readPicture } from './readPicture'
import { shareColumns } from './shareColumns'
import { siteAddress } from './siteAddress'

/**
 * With "br" ignored, a break becomes a space, except in a table's cell, where it stays a line
 * break. A first letter counts as an initial only if it is larger than this font size.
 */
const options = { ignoreTags: ['br'], fontSize: 16, colour: '#333333', linkColour: '#00594c' }

/**
 * A text may be underlined as well, which gives "underline line-through", so an exact comparison
 * would miss it.
 */
const isStruck = ({ look }: Span) => !!look.textDecorationLine?.includes('line-through')

/**
 * Writes blocks as "list(1.(One) 2.(Two))", with "#" before a heading, "~" around struck-through words and "|" after
 * each row of a table.
 */
const outline = (blocks: Block[]): string =>
  blocks
    .map((block) => {
      // Spans are joined without a separator, so a gap that readHtml forgets or adds between them
      // shows.
      if (block.kind === 'text')
        return (
          (block.isHeading ? '#' : '') +
          block.spans.map((span) => (isStruck(span) ? `~${span.text}~` : span.text)).join('')
        )
      if (block.kind === 'table')
        return `table(${block.sections
          .flat()
          .map((row) => row.map((cell) => `${outline(cell.blocks)} `).join(''))
          .join('| ')})`
      // The marker may be empty, as with "list-style:none", which leaves a double bracket:
      // "list((✓ Vegan))".
      if (block.kind === 'item') return `${block.marker}(${outline(block.blocks)})`
      return 'blocks' in block ? `${block.kind}(${outline(block.blocks)})` : block.kind
    })
    .join(' ')

/**
 * Raises a text by its position alone, without a <sup>, so readHtml has to see it in the style.
 */
const word = 'position:relative;top:-3.0pt;mso-text-raise:3.0pt'

// A list stores its start less one step, and each item adds the step. With start="26" the count
// goes from 25 to 26, written "z", then to 27, written "aa". A start of 400 nines is no safe
// integer, so the list begins at 1.
it.each([
  ['<ul><li><font color="red">Milk<li>Soya</ul>', 'list(•(Milk) •(Soya))'],
  ['<ul><li><b>Milk<ul><li>Whey</ul><li>Soya</ul>', 'list(•(Milk list(•(Whey))) •(Soya))'],
  ['<ol start="0"><li>One<li>Two<li value="9">Ten</ol>', 'list(0.(One) 1.(Two) 9.(Ten))'],
  ['<ol reversed><li>Bronze<li>Silver<li>Gold</ol>', 'list(3.(Bronze) 2.(Silver) 1.(Gold))'],
  [`<ol type="a" start="${'9'.repeat(400)}"><li>One</ol>`, 'list(a.(One))'],
  ['<ol type="disc"><li>One</ol><ul type="a"><li>Milk</ul>', 'list(1.(One)) list(•(Milk))'],
  ['<ol type="a" start="26"><li>One<li>Two</ol>', 'list(z.(One) aa.(Two))'],
  ['<ol type="I" start="4"><li>One<li type="A">Two</ol>', 'list(IV.(One) E.(Two))'],
  ['<ol><li style="list-style-type:lower-roman">One<ol><li>Two</ol></ol>', 'list(i.(One list(1.(Two))))'],
  ['<ul style="list-style:none inside"><li>✓ Vegan</ul>', 'list((✓ Vegan))'],
  ['<h2>Care</h3>Wash <!-- <h2> --><h3>Dry<h3>Iron</h3>', '#Care Wash #Dry #Iron'],
  ['<table><tr><td>Carbs<td>5 g</tr><td>Sugars<td>2 g</table>', 'table(Carbs 5 g | Sugars 2 g )'],
  ['<table><tr><td>Dosage</tr><table><tr><td>Allergens</table>', 'table(Dosage ) table(Allergens )'],
  [
    '<table><tfoot><tr><td>* RI<tbody><tr><td>Iron*<thead><tr><th>Name</table>',
    'table(Name | Iron* | * RI )',
  ],
  ['<table><tr style="display:inline"><td>Iron</table>', 'table(Iron )'],
  ['<col width=64><tr><td>Iron<td>14 mg<table><tr><td>Salt</table>', 'Iron 14 mg table(Salt )'],
  ['Soft<br>break<table><td>Fat<br>Salt<td>3 g<br>0 g</table>', 'Soft break table(Fat\nSalt 3 g\n0 g )'],
  ['10<sup>-9</sup> Ca<sup>2+</sup> £5<sup>1 </sup>', '10⁻⁹ Ca²⁺ £5¹'],
  ['$24<sup>99*</sup> 1<sup>1/2</sup> cups 10<sup>‑9</sup> 1<sup>½</sup>', '$24⁹⁹* 1¹/² cups 10⁻⁹ 1\u202f½'],
  [`10<span style="${word}">6</span> 10<span style="white-space:pre-wrap;vertical-align:super">6`, '10⁶ 10⁶'],
  ['£5<span style="font-size:9px;vertical-align:text-top">99</span>', '£5⁹⁹'],
  ['<sup>1 Tested on 20 women</sup>', '¹ Tested on 20 women'],
  ['Pack <b style="font-size:12px;vertical-align:top">2 x 5 mg</b>', 'Pack 2 x 5 mg'],
  ['€<span style="position:relative;top:3px">12,95</span>', '€12,95'],
  ['£5<b style="font-size:12px;vertical-align:top;margin-left:5px">20 ml</b>', '£5 20 ml'],
  ['<div style="display:flex">£5<sup>99</sup></div>', '£5⁹⁹'],
  [
    '25<sup>o</sup>C, 40 <sup>oC</sup>, 8<sup>o </sup>C, N<sup>o</sup> 5, Leafline<sup>TM</sup>',
    '25°C, 40 °C, 8° C, No 5, Leafline™',
  ],
  ['<s><u>£14</u></s> <del><a href="/" style="text-decoration:none">£9</a></del>', '~£14~ ~£9~'],
  [
    '<b style="text-decoration: underline line-through">£14</b> <s style="text-decoration:none">£9</s>',
    '~£14~ £9',
  ],
  ['<s>£14 <span style="display:inline-block">£9</span></s>', '~£14 ~£9'],
  ['<div style="display:flex"><span>Fat</span><span>1 g</span></div>', 'Fat 1 g'],
  ['Price<span style="float:right">£5</span>', 'Price £5'],
  ['£10<span style="margin-left:10px">20 ml</span>', '£10 20 ml'],
  ['<s style="margin:0 8px 0 0">£14</s><b>£9</b>', '~£14~ £9'],
  ['<i style="display:inline-block;width:60px">250</i>75 g', '250 75 g'],
  ['(<b style="padding:5px">New</b>), see <a href="/" style="padding:1px 2%">here</a>.', '(New), see here.'],
  ['“<b style="padding:5px">Mild</b>” <b style="padding:2px">Sun</b>day', '“Mild” Sunday'],
  ['<b style="float:left;font-size:30px;margin-right:8px">W</b>inter care', 'Winter care'],
  ['£5<span style="position:absolute;top:0">99</span>', '£5 99'],
])('reads %s as a browser does', (html, blocks) => {
  // The outline omits space, anchors, colours and links, so these cases do not cover them.
  expect(outline(readHtml(html, options).blocks)).toBe(blocks)
})

// The head has one row, so both cells reach beyond it: "2" by one row, and "0", which is read as
// Infinity, without limit. If they went on into the body, "Energy" would lose the first column.
it.each(['rowspan="2"', 'rowspan="0"'])('ends a tall cell (%s) with the head of its table', (extent) => {
  const head = `<thead><tr><th ${extent}>Nutrition<th>per 100 g<th>per portion</thead>`
  const [table] = readHtml(`<table>${head}<tr><td>Energy<td>250 kJ<td>75 kJ</table>`, options).blocks
  const { rows } = shareColumns(table?.kind === 'table' ? table.sections : [])
  const [headings, values] = rows.map((row) => row.map(({ gap, width }) => ({ gap, width })))
  // Without this check, two missing rows would pass as equal, both being undefined.
  expect(headings).toHaveLength(3)
  expect(values).toEqual(headings)
})

// Each of these makes a block within a block until isTooDeep stops it. After that, text goes into
// the deepest place there is.
it.each(['<blockquote>', '<ul><li>', '<table><tr><td>', '<div style="border:1px solid">'])(
  'keeps the words of thousands of %s in one another, in as many views as a phone can draw',
  (tags) => {
    const { blocks } = readHtml(`${tags.repeat(5000)}Contains milk`, options)
    expect(outline(blocks)).toContain('Contains milk')
    // Splitting gives one part more than there are brackets, so at most 18 blocks may be open
    // around the words.
    expect(outline(blocks).split('(').length).toBeLessThan(20)
  },
)

// By the HTML standard, an unclosed <font> is reopened in the next paragraph, but no more than
// three identical ones are. The sizes differ so that all pile up: the hundredth paragraph would
// reopen 99.
it('gives up on thousands of unclosed tags, which would keep the app busy for minutes', () => {
  const tags = Array.from({ length: 3000 }, (_, size) => `<p><font size="${size}">Milk`)
  expect(() => readHtml(tags.join(''), options)).toThrow('unclosed')
})

// The base counts as a folder although it has no slash at its end. Even "/" and "../../" stay
// within "/nl", unlike in ordinary URL resolution.
it.each([
  ['/leaflet.pdf', 'https://shop.example/nl/leaflet.pdf'],
  ['info/leaflet.pdf', 'https://shop.example/nl/info/leaflet.pdf'],
  ['../../leaflet.pdf', 'https://shop.example/nl/leaflet.pdf'],
  ['//images.example/a.png', 'https://images.example/a.png'],
  ['mailto:help@shop.example', 'mailto:help@shop.example'],
])('completes the address %s', (address, complete) => {
  expect(siteAddress(address, 'https://shop.example/nl')).toBe(complete)
})

it('asks for a picture over an encrypted connection, as a release loads no other', () => {
  // The capitals check that the scheme is matched in any case. Without a usable picture the
  // address would be undefined, and the comparison would fail.
  const { address } = readPicture({ src: 'HTTP://images.example/a.png' }) ?? {}
  expect(address).toBe('https://images.example/a.png')
})
