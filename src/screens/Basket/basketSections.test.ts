/*
 * Pins the exact section order for each variant. Every optional section is switched on and both
 * experiments get the same variant, so the cases differ only in their variant flags, and a section
 * that moves or disappears breaks the match.
 */
import { flagsOfVariant } from '@/analytics/experiments'
import { basketSections } from './basketSections'

it.each([
  ['control', 'control', 'summary totals lines donation checkout recommendations'],
  ['variation1', 'variation1', 'summary lines upsell donation totals checkout recommendations'],
  ['variation2', 'variation2', 'lines donation divider upsell summary totals checkout recommendations'],
] as const)(
  'orders the basket for test variant "%s" of the totals and "%s" of the lower carousel',
  (totals, upsell, order) => {
    const sections = basketSections({
      totals: flagsOfVariant(totals),
      upsell: flagsOfVariant(upsell),
      hasDonation: true,
      hasCheckout: true,
      hasRecommendations: true,
    })
    expect(sections.join(' ')).toBe(order)
  },
)
