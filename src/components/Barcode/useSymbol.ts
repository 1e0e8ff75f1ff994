import { useEffect, useState } from 'react'

/**
 * The drawing of a text's code, whose library loads when the first one is shown: few shoppers ever see any. Nothing until
 * then, as the code of another card must not be scanned meanwhile.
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
