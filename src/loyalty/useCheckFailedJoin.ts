import { useOnceOnTop } from '@/navigation/service/useOnceOnTop'
import { useLoyalty } from './loyaltyState'
import { openOwnCard } from './openOwnCard'

/** "joined" means that this request made the card; a "member" has one that may be older. */
type MembershipStatus = 'joined' | 'member' | 'noCard'

/**
 * Reads the cards and points again after a request to join has failed, and leads a member to their card. The request
 * counts only if its answer was lost and the shopper was known to have no card before it.
 */
export function useCheckFailedJoin(): (failure: { wasAnswerLost: boolean }) => Promise<MembershipStatus> {
  const { hasOCL, areCardsKnown, refetchOclCards, refetchOclPoints } = useLoyalty()
  const onceOnTop = useOnceOnTop()
  return async ({ wasAnswerLost }) => {
    const [cards] = await Promise.allSettled([refetchOclCards(), refetchOclPoints()])
    if (cards.status === 'rejected' || cards.value[0] === null) return 'noCard'
    if (wasAnswerLost && areCardsKnown && !hasOCL) return 'joined'
    onceOnTop(openOwnCard)
    return 'member'
  }
}
