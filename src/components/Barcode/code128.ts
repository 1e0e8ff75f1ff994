import encode from 'jsbarcode'

/** The modules of a symbol as "1" for a bar and "0" for a gap; empty for a text that it cannot hold. */
export function code128(text: string): string {
  const symbol: { encodings?: { data: string }[] } = {}
  try {
    encode(symbol, text, { format: 'CODE128' })
  } catch {
    return ''
  }
  return (symbol.encodings ?? []).map(({ data }) => data).join('')
}
