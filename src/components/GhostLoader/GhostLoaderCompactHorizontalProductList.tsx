/*
 * Draws a title bar and two low product tiles beside each other. A tile has a picture, two name
 * lines, two price lines and a rounded square at its right.
 */
import { screenSize } from '@/platform/size'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'
import { GhostLoader } from './GhostLoader'

const { width } = screenSize()
/**
 * The distance from one tile's start to the next. On a screen 400 wide it is 260, so the second
 * tile shows its first 140 and the box cuts off the rest.
 */
const pitch = 0.65 * width
const side = Spacing.L + Spacing.ML
const title = LineHeight.HEADING_TWO
const line = LineHeight.MEDIUM
const lineWidth = pitch - (side + Spacing.ML)
/**
 * Tiles start below the title bar, which shares their box.
 */
const top = title + Spacing.M
/**
 * The second name line ends at top + 2 * line + Spacing.S, so a gap of Spacing.S remains above the
 * price.
 */
const price = top + 2 * line + 2 * Spacing.S

function Tile({ x }: { x: number }) {
  const text = { x: x + side + Spacing.M, rx: BorderRadius.SMALL }
  return (
    <>
      <GhostLoader.Rect x={x + SPACING_OUTSIDE} y={top} width={side} height={side} rx={BorderRadius.MEDIUM} />
      <GhostLoader.Rect {...text} y={top + Spacing.XXS} width={lineWidth} height={line} />
      <GhostLoader.Rect {...text} y={top + line + Spacing.S} width={lineWidth / 2} height={line} />
      <GhostLoader.Rect {...text} y={price} width={5 * SPACING_OUTSIDE} height={Spacing.S + Spacing.XS} />
      <GhostLoader.Rect {...text} y={price + Spacing.M} width={lineWidth / 1.5} height={line} />
      <GhostLoader.Rect
        x={x + pitch - side + Spacing.XS}
        y={price}
        width={4 * SPACING_OUTSIDE}
        height={4 * SPACING_OUTSIDE}
        rx={Spacing.S}
      />
    </>
  )
}

/** A carousel of low cards below its title. */
export const GhostLoaderCompactHorizontalProductList = () => (
  <GhostLoader
    ghostLoaderTestId="ghost-loader-products"
    width={width}
    height={top + side + line + 2 * Spacing.M}
  >
    <GhostLoader.Rect x={SPACING_OUTSIDE} width={width - 2 * SPACING_OUTSIDE} height={title} />
    {[0, 1].map((tile) => (
      <Tile key={tile} x={tile * pitch} />
    ))}
  </GhostLoader>
)
