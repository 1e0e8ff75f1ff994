import type { DomVisitorCallbacks } from '@native-html/render'

const isPositive = (value: string) => parseFloat(value) > 0

/** Android crashes on a font size that is not positive, and on a keyword or percentage where it expects a number. */
function isSafe(declaration: string): boolean {
  const [name = '', value = ''] = declaration.toLowerCase().split(':')
  const property = name.replace(/[\s-]/g, '')
  if (property === 'fontsize') return isPositive(value) || /small|medium|large/.test(value)
  if (property === 'font')
    return value.split(/\s+/).every((word) => !/^[\d.+-]/.test(word) || isPositive(word))
  if (property === 'letterspacing') return !/auto|%/.test(value)
  return !(property.startsWith('border') && value.includes('auto'))
}

/** Removes the declarations that a phone cannot render from a fragment's style attributes. */
export const safeStyles: DomVisitorCallbacks = {
  onElement({ attribs }) {
    // In place of an ignored tag the library passes its parent, which may be the document and have no attributes.
    if (attribs?.style) attribs.style = attribs.style.split(';').filter(isSafe).join(';')
  },
}
