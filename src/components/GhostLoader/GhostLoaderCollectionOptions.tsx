/*
 * Draws the two stacked cards, starting at the box's top edge.
 */
import { TwoCards } from './TwoCards'

export const GhostLoaderCollectionOptions = () => (
  <TwoCards ghostLoaderTestId="ghost-loader-saved-addresses" top={0} />
)
