// By hand: on phones the URL class takes an address as it is written, capitals, blanks and all.
const parts = /^(https?):\/\/([^\s/\\?#@:]+)(?::(\d+))?(?=[/?#]|$)/i

const defaultPorts: Record<string, string> = { http: '80', https: '443' }

/** Scheme, host and port; undefined for what is no web address, or one with a name and password in it. */
export function originOf(address: string | undefined): string | undefined {
  const [, scheme = '', host = '', port] = parts.exec(address ?? '')?.map((part) => part?.toLowerCase()) ?? []
  if (!host) return undefined
  return `${scheme}://${host}${!port || port === defaultPorts[scheme] ? '' : `:${port}`}`
}

/** The same text for each way to write a web address: web views tell of their pages in one of their own. */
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
