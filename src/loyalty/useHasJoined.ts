import { useLoyalty } from './loyaltyState'

/**
 * For a request to join that seems to have failed: asks whether there is a card all the same. Its answer may have got
 * lost, and whoever is a member already is refused.
 */
export function useHasJoined(): () => Promise<boolean> {
  const { refetchOclCards } = useLoyalty()
  return () =>
    refetchOclCards().then(
      ([card]) => card !== null,
      () => false,
    )
}
