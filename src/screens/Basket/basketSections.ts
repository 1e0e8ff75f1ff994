import type { VariantFlags } from '@/analytics/experiments'

export type BasketSection =
  'summary' | 'totals' | 'lines' | 'upsell' | 'donation' | 'divider' | 'checkout' | 'recommendations'

type Layout = {
  /** Experiments decide where the totals and the compact carousel are placed. */
  totals: VariantFlags
  upsell: VariantFlags
  hasDonation: boolean
  /** The checkout button scrolls along with the sections. */
  hasCheckout: boolean
  hasRecommendations: boolean
}

/** Lists the sections of a non-empty basket, from top to bottom. */
export function basketSections({
  totals,
  upsell,
  hasDonation,
  hasCheckout,
  hasRecommendations,
}: Layout): BasketSection[] {
  const sections: (BasketSection | false)[] = [
    !totals.variant2 && 'summary',
    totals.control && 'totals',
    'lines',
    upsell.variant1 && 'upsell',
    hasDonation && 'donation',
    upsell.variant2 && 'divider',
    upsell.variant2 && 'upsell',
    totals.variant2 && 'summary',
    !totals.control && 'totals',
    hasCheckout && 'checkout',
    hasRecommendations && 'recommendations',
  ]
  return sections.filter((section) => section !== false)
}
