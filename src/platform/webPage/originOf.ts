/** Scheme, host and port; undefined for what is no web address. */
export function originOf(address: string | undefined): string | undefined {
  try {
    const { protocol, origin } = new URL(address ?? '')
    return /^https?:$/.test(protocol) ? origin : undefined
  } catch {
    return undefined
  }
}
