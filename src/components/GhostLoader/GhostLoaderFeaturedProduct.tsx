/*
 * Stacks three blocks whose heights the caller supplies, since they depend on the content to come.
 * The box grows with them.
 */
import { screenSize } from '@/platform/size'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { GhostLoader } from './GhostLoader'

/**
 * A height that is left out counts as 0: its block takes no room, but the gaps around it stay.
 */
type GhostLoaderFeaturedProductProps = {
  titleHeight?: number
  productNameHeight?: number
  imageHeight?: number
}

const { width } = screenSize()
const bar = width - 2 * SPACING_OUTSIDE

/** A title, a name and a picture. */
export function GhostLoaderFeaturedProduct({
  titleHeight = 0,
  productNameHeight = 0,
  imageHeight = 0,
}: GhostLoaderFeaturedProductProps) {
  const nameTop = titleHeight + Spacing.XS
  // With heights of 30 and 20 above, the picture starts at 50 plus both gaps.
  const imageTop = nameTop + productNameHeight + Spacing.M
  return (
    <GhostLoader
      ghostLoaderTestId="ghost-loader-featured-product"
      width={width}
      height={imageTop + imageHeight}
    >
      <GhostLoader.Rect width={bar} height={titleHeight} />
      <GhostLoader.Rect y={nameTop} width={bar} height={productNameHeight} />
      <GhostLoader.Rect y={imageTop} width={bar} height={imageHeight} rx={BorderRadius.MEDIUM} />
    </GhostLoader>
  )
}
