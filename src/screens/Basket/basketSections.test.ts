import { flagsOfVariant } from '@/analytics/experiments'
import { basketSections } from './basketSections'

it.each([
  ['control', 'control', 'summary totals lines donation checkout recommendations'],
  ['variation1', 'variation1', 'summary lines upsell donation totals checkout recommendations'],
  ['variation2', 'variation2', 'lines donation divider upsell summary totals checkout recommendations'],
] as const)(
  'lays out the basket with the totals at %s and the low carousel at %s',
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
