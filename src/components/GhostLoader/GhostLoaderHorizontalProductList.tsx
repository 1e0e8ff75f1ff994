/*
 * Draws a title bar and a row of square pictures with a name below each. The number of columns for
 * the screen sets both the size and the number of tiles.
 */
import { screenSize } from '@/platform/size'
import { columnsAcross } from '@/theme/columnsAcross'
import { BorderRadius, Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'
import { GhostLoader } from './GhostLoader'

const { width } = screenSize()
const across = columnsAcross(screenSize(), 2.4)
/**
 * With 2.4 columns on a width of 480, each gets 200, less the margins. The count is rounded up to
 * three tiles, and what passes the box's edge is cut off.
 */
const side = width / across - (2 * SPACING_OUTSIDE + SPACING_GUTTER)
const title = LineHeight.HEADING_TWO
const name = LineHeight.MEDIUM
const top = title + Spacing.M

const Tile = ({ x }: { x: number }) => (
  <>
    <GhostLoader.Rect x={x} y={top} width={side} height={side} rx={BorderRadius.MEDIUM} />
    <GhostLoader.Rect x={x} y={top + side + Spacing.M} width={side} height={name} />
  </>
)

/** A carousel of products below its title. */
export const GhostLoaderHorizontalProductList = () => (
  <GhostLoader
    ghostLoaderTestId="ghost-loader-products"
    width={width}
    height={top + side + name + 2 * Spacing.M}
  >
    <GhostLoader.Rect x={SPACING_OUTSIDE} width={width - 2 * SPACING_OUTSIDE} height={title} />
    {Array.from({ length: Math.ceil(across) }, (_, tile) => (
      <Tile key={tile} x={SPACING_OUTSIDE + tile * (side + Spacing.M)} />
    ))}
  </GhostLoader>
)
