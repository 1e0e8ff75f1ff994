/*
 * Draws grey shapes in place of a product carousel while its products load. The sizes are worked
 * out once, when the module loads, so a later change of the screen size does not affect them.
 */
import { GhostLoader } from '@/components/GhostLoader/GhostLoader'
import { PRODUCT_CAROUSEL_ITEMS_TO_SHOW } from '@/composer/components/Product/productTile'
import { screenSize } from '@/platform/size'
import { columnsAcross } from '@/theme/columnsAcross'
import { BorderRadius, Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'

const { width } = screenSize()
/**
 * This can be a fraction. With 2.5 across, Math.ceil below gives three tiles, the last one cut off
 * by the screen edge.
 */
const across = columnsAcross(screenSize(), PRODUCT_CAROUSEL_ITEMS_TO_SHOW)
const tile = width / across - (2 * SPACING_OUTSIDE + SPACING_GUTTER)
/**
 * Holds the left edge of each tile: the first starts at the outer margin, and each next one a
 * tile's width plus a gap further on.
 */
const tiles = Array.from({ length: Math.ceil(across) }, (_, i) => SPACING_OUTSIDE + i * (tile + Spacing.M))

/** A loading placeholder: a title, and below it as many products as fit the screen. */
export const GhostLoaderHorizontalProductList = () => (
  <GhostLoader
    ghostLoaderTestId="ghost-loader-horizontal-product-list"
    width={width}
    height={3 * Spacing.M + LineHeight.HEADING_TWO + 2 * tile + LineHeight.MEDIUM}
  >
    <GhostLoader.Rect
      x={SPACING_OUTSIDE}
      width={width - 2 * SPACING_OUTSIDE}
      height={LineHeight.HEADING_TWO}
    />
    {tiles.map((x) => (
      <GhostLoader.Rect
        key={x}
        x={x}
        y={Spacing.M + LineHeight.HEADING_TWO}
        width={tile}
        height={2 * tile}
        rx={BorderRadius.MEDIUM}
      />
    ))}
  </GhostLoader>
)
