import { useEffect, useState } from 'react'

/**
 * Encodes a text as a barcode or QR code. The encoder is loaded on first use, as few shoppers ever see a code. Returns
 * nothing until the current text is encoded, so that the code of a previous card cannot be scanned.
 */
export function useSymbol<Symbol>(text: string | undefined, encode: (text: string) => Promise<Symbol>) {
  const [encoded, setEncoded] = useState<{ text: string; symbol: Symbol }>()
  useEffect(() => {
    if (!text) return
    let isWanted = true
    encode(text).then(
      (symbol) => {
        if (isWanted) setEncoded({ text, symbol })
      },
      () => undefined,
    )
    return () => void (isWanted = false)
  }, [text, encode])
  return encoded && encoded.text === text ? encoded.symbol : undefined
}
