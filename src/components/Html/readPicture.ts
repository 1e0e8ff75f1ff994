import type { Picture } from './blockTypes'
import { readDeclarations, type Attributes } from './ownStyles'

function readLength(text: string | undefined): number | `${number}%` | undefined {
  const [, number, unit] = /^(\d+(?:\.\d+)?)(px|%)?$/.exec(text?.trim() ?? '') ?? []
  const length = Number(number)
  return length > 0 ? (unit === '%' ? `${length}%` : length) : undefined
}

/** Returns nothing for an element without a picture, and for the single pixels by which newsletters count readers. */
export function readPicture({ src, alt = '', style, ...size }: Attributes): Picture | undefined {
  const css = readDeclarations(style)
  const width = readLength(css.width ?? size.width)
  const height = readLength(css.height ?? size.height)
  if (!src?.trim() || width === 1 || height === 1) return undefined
  // A release loads nothing over an unencrypted connection, and editors paste old addresses.
  const address = src.trim().replace(/^http:/i, 'https:')
  return { address, label: alt, width, height: typeof height === 'number' ? height : undefined }
}
