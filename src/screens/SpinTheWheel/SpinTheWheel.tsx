import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import {
  FetchSpinTheWheelDataDocument,
  useFetchSpinTheWheelDataQuery,
} from '@/backend/documents/FetchSpinTheWheelData.generated'
import { SpinTheWheelGame } from './components/SpinTheWheelGame'
import { SpinTheWheelGameComplete } from './components/SpinTheWheelGameComplete'
import { useWheelResult } from './useWheelResult'

/** A game with a reward code to win. Each wheel of the content service can be won once per device. */
export function SpinTheWheel() {
  const isPlayable = useFeatureEnabled(DecisionKeys.SPIN_THE_WHEEL)
  const { data, loading, isRenewing, refetch } = useFetchSpinTheWheelDataQuery(
    askAgainIfNull(FetchSpinTheWheelDataDocument),
  )
  const wheel = data?.cmsSpinWheel
  // The content service may send the id as a number, which storage on phones refuses as a key.
  const { isKnown, winnings, keepWinnings } = useWheelResult(wheel?.id?.toString())
  const query = {
    loading,
    // No wheel at all is a failure too: there is nothing to show.
    hasFailed: !wheel && !loading,
    onRetry: () => void refetch(),
  }

  if (!isPlayable) return <SpinTheWheelGameComplete {...query} description={wheel?.endDescription ?? ''} />
  return (
    <SpinTheWheelGame
      {...query}
      data={data}
      // The wheel that is shown may be last month's, whose codes have expired.
      canPlay={isKnown && !winnings && !isRenewing}
      winnings={winnings}
      onWin={keepWinnings}
    />
  )
}
