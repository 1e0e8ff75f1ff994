// We parse by hand because the phones' URL class does not normalise an address: it keeps capitals and spaces.
const parts = /^(https?):\/\/([^\s/\\?#@:]+)(?::(\d+))?(?=[/?#]|$)/i

const defaultPorts: Record<string, string> = { http: '80', https: '443' }

/** Returns the scheme, host and port, or undefined if this is not a web address or contains credentials. */
export function originOf(address: string | undefined): string | undefined {
  const [, scheme = '', host = '', port] = parts.exec(address ?? '')?.map((part) => part?.toLowerCase()) ?? []
  if (!host) return undefined
  return `${scheme}://${host}${!port || port === defaultPorts[scheme] ? '' : `:${port}`}`
}

/** Normalises a web address for comparison, because web views report their pages in a spelling of their own. */
export function canonicalAddress(address: string): string {
  const origin = originOf(address)
  if (!origin) return address
  const rest = address
    .replace(parts, '')
    .replace(/^(?=[?#])/, '/')
    .replace(/\/$/, '')
  try {
    return origin + encodeURI(decodeURI(rest))
  } catch {
    return origin + rest
  }
}
