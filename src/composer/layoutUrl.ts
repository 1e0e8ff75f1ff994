import { getAPIUrl, getComposerEndpoint } from '@/utils/buildConfiguration'

/** What is encoded already is taken as it is meant; a stray "%" stands for itself. */
function decode(segment: string): string {
  try {
    return decodeURIComponent(segment)
  } catch {
    return segment
  }
}

function encodeSegment(segment: string): string {
  const text = decode(segment)
  // It would lead to another service, which would then get the shopper's token.
  if (text.split(/[\\/]/).some((part) => part === '.' || part === '..')) {
    throw new Error('A layout path must not leave the layout service')
  }
  return encodeURIComponent(text)
}

/** Where the layout of a path is. Paths come from links from outside: the address always starts with the service's. */
export function layoutUrl(path: string): string {
  const base = getAPIUrl() + getComposerEndpoint()
  const inner = path.replace(/^\/+/, '')
  return inner ? `${base.replace(/\/$/, '')}/${inner.split('/').map(encodeSegment).join('/')}` : base
}
