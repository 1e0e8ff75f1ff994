/*
 * Draws the two stacked cards, moved down by Spacing.M.
 */
import { Spacing } from '@/theme/sizes'
import { TwoCards } from './TwoCards'

export const GhostLoaderDeliveryOptions = () => (
  <TwoCards ghostLoaderTestId="ghost-loader-delivery-options" top={Spacing.M} />
)
