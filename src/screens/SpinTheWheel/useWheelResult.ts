import { useEffect, useState } from 'react'
import type { FetchSpinTheWheelDataQuery } from '@/backend/documents/FetchSpinTheWheelData.generated'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { get, save } from '@/platform/asyncStore'
import { logError } from '@/utils/log'

type Wheel = NonNullable<FetchSpinTheWheelDataQuery['cmsSpinWheel']>
export type WheelSegment = Partial<NonNullable<NonNullable<Wheel['segments']>[number]>>

/** A stored result without a code won nothing, so the wheel may be spun again on the next visit. */
function parseWinnings(text: string | null): WheelSegment | undefined {
  const { prize, prizeDescription } = (JSON.parse(text ?? '{}') ?? {}) as Record<string, unknown>
  if (typeof prize !== 'string' || !prize) return undefined
  return { prize, prizeDescription: typeof prizeDescription === 'string' ? prizeDescription : null }
}

const readWinnings = (wheelId: string) =>
  get(wheelId)
    .then(parseWinnings)
    .catch(() => undefined)

/** Returns what this device has won on a wheel. The result is unknown until it has been read for that wheel's id. */
export function useWheelResult(wheelId: string | undefined) {
  const isFocused = useIsFocused()
  const [result, setResult] = useState<{ wheelId: string; winnings?: WheelSegment }>()

  // The result is read again on each focus, because the same wheel may have been spun in another tab.
  useEffect(() => {
    if (!wheelId || !isFocused) return undefined
    let isWanted = true
    void readWinnings(wheelId).then((winnings) => {
      if (!isWanted) return
      // A spin that has just won nothing stays on screen until the next visit.
      setResult((last) => (winnings || last?.wheelId !== wheelId ? { wheelId, winnings } : last))
    })
    return () => {
      isWanted = false
    }
  }, [wheelId, isFocused])

  const keepWinnings = (winnings: WheelSegment) => {
    if (!wheelId) return
    setResult({ wheelId, winnings })
    save(wheelId, JSON.stringify(winnings)).catch((failure) =>
      logError({ scope: 'SpinTheWheel', message: 'Saving the prize failed', error: failure }),
    )
  }

  const isKnown = !!wheelId && result?.wheelId === wheelId
  return { isKnown, winnings: isKnown ? result.winnings : undefined, keepWinnings }
}
