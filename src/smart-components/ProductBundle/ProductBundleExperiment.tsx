import type { StyleProp, ViewStyle } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { ProductBundle } from './ProductBundle'

type ProductBundleExperimentProps = { skuId?: string | null; style?: StyleProp<ViewStyle> }

/** The bundle of a product's own page. */
export const ProductBundleExperiment = ({ skuId, style }: ProductBundleExperimentProps) =>
  useFeatureEnabled(DecisionKeys.PRODUCT_BUNDLES) && <ProductBundle skuId={skuId} containerStyle={style} />
