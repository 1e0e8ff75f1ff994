import { getAPIUrl, getComposerEndpoint } from '@/utils/buildConfiguration'
import { decodePart } from '@/utils/text'

function encodeSegment(segment: string): string {
  // It may be encoded already.
  const text = decodePart(segment)
  // A "." or ".." could lead to another service, which would then receive the shopper's token.
  if (text.split(/[\\/]/).some((part) => part === '.' || part === '..')) {
    throw new Error('A layout path must not leave the layout service')
  }
  return encodeURIComponent(text)
}

/**
 * Builds the URL of a path's layout. Paths may come from external links, so the URL never leaves the layout service.
 */
export function layoutUrl(path: string): string {
  const base = getAPIUrl() + getComposerEndpoint()
  const inner = path.replace(/^\/+/, '')
  return inner ? `${base.replace(/\/$/, '')}/${inner.split('/').map(encodeSegment).join('/')}` : base
}
