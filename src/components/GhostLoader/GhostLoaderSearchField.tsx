/*
 * Draws a pill-shaped bar for a search field. At the default height of 40, the radius of 20 makes
 * the ends half circles.
 */
import { GhostLoader } from './GhostLoader'

type GhostLoaderSearchFieldProps = { height?: number; width?: number | `${number}%` }

export const GhostLoaderSearchField = ({ height = 40, width = '100%' }: GhostLoaderSearchFieldProps) => (
  <GhostLoader ghostLoaderTestId="ghost-loader-basic-rectangle" width={width} height={height}>
    <GhostLoader.Rect width={width} height={height} rx={20} />
  </GhostLoader>
)
