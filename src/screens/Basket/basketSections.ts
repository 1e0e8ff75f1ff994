import type { Variant } from '@/analytics/experiments'

export type BasketSection =
  'summary' | 'totals' | 'lines' | 'upsell' | 'donation' | 'divider' | 'recommendations'

type Layout = {
  /** Of the experiments about the totals and the low carousel. */
  totals: Variant
  upsell: Variant
  hasDonation: boolean
  hasRecommendations: boolean
}

/** What a basket with lines shows, from top to bottom. */
export function basketSections({ totals, upsell, hasDonation, hasRecommendations }: Layout): BasketSection[] {
  const sections: (BasketSection | false)[] = [
    totals !== 'variation2' && 'summary',
    totals === 'control' && 'totals',
    'lines',
    upsell === 'variation1' && 'upsell',
    hasDonation && 'donation',
    upsell === 'variation2' && 'divider',
    upsell === 'variation2' && 'upsell',
    totals === 'variation2' && 'summary',
    totals !== 'control' && 'totals',
    hasRecommendations && 'recommendations',
  ]
  return sections.filter((section) => section !== false)
}
