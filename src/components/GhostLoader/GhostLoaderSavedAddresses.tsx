/*
 * Draws two stacked cards, with the spare gap below them.
 */
import { TwoCards } from './TwoCards'

export const GhostLoaderSavedAddresses = () => (
  <TwoCards ghostLoaderTestId="ghost-loader-saved-addresses" top={0} />
)
