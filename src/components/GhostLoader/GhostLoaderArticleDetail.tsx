/*
 * Stacks two loaders: a full-width picture block, then a box as tall as the screen with three bars
 * of text.
 */
import { screenSize } from '@/platform/size'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { GhostLoader } from './GhostLoader'
import { GhostLoaderBasicRectangle } from './GhostLoaderBasicRectangle'

/**
 * At a width of 400, the picture is 0.5625 * 400 = 225 high.
 */
const screen = screenSize()
/**
 * Shared by the three bars, which differ only in their top and height.
 */
const line = { x: SPACING_OUTSIDE, width: screen.width - 2 * SPACING_OUTSIDE }

/** A picture of 16 to 9 and the first lines of the text. */
export const GhostLoaderArticleDetail = () => (
  <>
    <GhostLoaderBasicRectangle height={0.5625 * screen.width} />
    <GhostLoader ghostLoaderTestId="ghost-loader-articles-detail" width={screen.width} height={screen.height}>
      <GhostLoader.Rect {...line} y={Spacing.L} height={Spacing.ML} />
      <GhostLoader.Rect {...line} y={Spacing.XL} height={Spacing.S} />
      <GhostLoader.Rect {...line} y={1.5 * Spacing.XXL} height={Spacing.S} />
    </GhostLoader>
  </>
)
