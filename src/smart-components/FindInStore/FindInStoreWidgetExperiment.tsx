type FindInStoreWidgetProps = {
  skuId?: string | null
  productId?: string | null
  availability?: { status?: string | null } | null
}

/** Stand-in: nothing yet. */
export const FindInStoreWidgetExperiment = (_: FindInStoreWidgetProps) => null
