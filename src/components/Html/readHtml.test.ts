import type { Block } from './blockTypes'
import { readHtml } from './readHtml'
import { siteAddress } from './siteAddress'

const options = { ignoreTags: [], fontSize: 16, colour: '#333333', linkColour: '#00594c' }

/** Writes blocks as "list(item(One) item(Two))", with "#" before a heading. */
const outline = (blocks: Block[]): string =>
  blocks
    .map((block) => {
      if (block.kind === 'text')
        return (block.isHeading ? '#' : '') + block.spans.map(({ text }) => text).join('')
      if (block.kind === 'table')
        return `table(${block.rows
          .flat()
          .map((cell) => outline(cell.blocks))
          .join(' ')})`
      return 'blocks' in block ? `${block.kind}(${outline(block.blocks)})` : block.kind
    })
    .join(' ')

it.each([
  ['<ul><li><font color="red">Milk<li>Soya</ul>', 'list(item(Milk) item(Soya))'],
  ['<ul><li><b>Milk<ul><li>Whey</ul><li>Soya</ul>', 'list(item(Milk list(item(Whey))) item(Soya))'],
  ['<h2>Care</h3>Wash <h3>Dry<h3>Iron</h3>', '#Care Wash #Dry #Iron'],
  ['10<sup>-9</sup> Ca<sup>2+</sup> £5<sup>1 </sup>', '10⁻⁹ Ca²⁺ £5¹'],
  ['<div style="display:flex"><span>Fat</span><span>1 g</span></div>', 'Fat 1 g'],
  ['Price<span style="float:right">£5</span>', 'Price £5'],
])('reads %s as a browser does', (html, blocks) => {
  expect(outline(readHtml(html, options).blocks)).toBe(blocks)
})

it.each(['<blockquote>', '<ul><li>', '<table><tr><td>', '<div style="border:1px solid">'])(
  'keeps the words of thousands of %s in one another, in as many views as a phone can draw',
  (tags) => {
    const { blocks } = readHtml(`${tags.repeat(5000)}Contains milk`, options)
    expect(outline(blocks)).toContain('Contains milk')
    expect(outline(blocks).split('(').length).toBeLessThan(20)
  },
)

it.each([
  ['/leaflet.pdf', 'https://shop.example/nl/leaflet.pdf'],
  ['info/leaflet.pdf', 'https://shop.example/nl/info/leaflet.pdf'],
  ['../../leaflet.pdf', 'https://shop.example/nl/leaflet.pdf'],
  ['//images.example/a.png', 'https://images.example/a.png'],
  ['mailto:help@shop.example', 'mailto:help@shop.example'],
])('completes the address %s', (address, complete) => {
  expect(siteAddress(address, 'https://shop.example/nl')).toBe(complete)
})
