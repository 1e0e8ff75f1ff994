import { useLoyalty } from './loyaltyState'

/**
 * For a request to join that seems to have failed: asks whether there is a card all the same. Its answer may have got
 * lost, and whoever is a member already is refused from then on.
 */
export function useHasJoined(): () => Promise<boolean> {
  const { hasOCL, refetchOclCards } = useLoyalty()
  return () =>
    refetchOclCards().then(
      ([card]) => !hasOCL && card !== null,
      () => false,
    )
}
