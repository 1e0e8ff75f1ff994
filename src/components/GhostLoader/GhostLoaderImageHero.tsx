/*
 * Draws a centred picture block below empty room for a title and subtitle.
 */
import { screenSize } from '@/platform/size'
import { Spacing } from '@/theme/sizes'
import { GhostLoader } from './GhostLoader'

type GhostLoaderImageHeroProps = {
  /** The height of the texts above the picture. Their space is left empty. */
  titleHeight?: number
  subtitleHeight?: number
  imageHeight?: number
  /**
   * On a screen 400 wide, a picture of 100 starts at 150. One of 500 starts at -50, so the box
   * cuts 50 off each side.
   */
  imageWidth?: number
}

const { width } = screenSize()

export function GhostLoaderImageHero({
  titleHeight = 0,
  subtitleHeight = 0,
  imageHeight = 0,
  imageWidth = 0,
}: GhostLoaderImageHeroProps) {
  const top = titleHeight + Spacing.S + subtitleHeight + Spacing.M
  return (
    <GhostLoader ghostLoaderTestId="ghost-loader-image-hero" width={width} height={top + imageHeight}>
      <GhostLoader.Rect
        x={imageWidth && (width - imageWidth) / 2}
        y={top}
        width={imageWidth}
        height={imageHeight}
      />
    </GhostLoader>
  )
}
