/*
 * Shows the bundle only while the experiment's decision is on; otherwise it returns false, so
 * ProductBundle is never mounted and its query never starts.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { ProductBundle } from './ProductBundle'
import { useProductBundlesDecision } from './useProductBundlesDecision'

type ProductBundleExperimentProps = { skuId?: string | null; style?: StyleProp<ViewStyle> }

/** The bundle of a product's own page. */
export const ProductBundleExperiment = ({ skuId, style }: ProductBundleExperimentProps) =>
  useProductBundlesDecision().isProductBundlesEnabled && (
    <ProductBundle skuId={skuId} containerStyle={style} />
  )
