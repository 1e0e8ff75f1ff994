import type { DomVisitorCallbacks } from '@native-html/render'

const isPositive = (value: string) => parseFloat(value) > 0

/** Android ends the app for a font size that is not positive, and for a word or a percentage where it wants a number. */
function isSafe(declaration: string): boolean {
  const [name = '', value = ''] = declaration.toLowerCase().split(':')
  const property = name.replace(/[\s-]/g, '')
  if (property === 'fontsize') return isPositive(value) || /small|medium|large/.test(value)
  if (property === 'font')
    return value.split(/\s+/).every((word) => !/^[\d.+-]/.test(word) || isPositive(word))
  if (property === 'letterspacing') return !/auto|%/.test(value)
  return !(property.startsWith('border') && value.includes('auto'))
}

/** Takes what a phone cannot draw out of the style attributes of a fragment. */
export const safeStyles: DomVisitorCallbacks = {
  onElement({ attribs }) {
    // In place of an ignored tag the library passes its parent, which may be the document and have no attributes.
    if (attribs?.style) attribs.style = attribs.style.split(';').filter(isSafe).join(';')
  },
}
