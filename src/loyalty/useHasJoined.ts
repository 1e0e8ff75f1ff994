import { useLoyalty } from './loyaltyState'

/**
 * For a request to join that seems to have failed: asks whether there is a card all the same. Its answer may have got
 * lost, or she joined on another device. The points that came with the card are read as well.
 */
export function useHasJoined(): () => Promise<boolean> {
  const { refetchOclCards, refetchOclPoints } = useLoyalty()
  return async () => {
    const [cards] = await Promise.allSettled([refetchOclCards(), refetchOclPoints()])
    return cards.status === 'fulfilled' && cards.value[0] !== null
  }
}
