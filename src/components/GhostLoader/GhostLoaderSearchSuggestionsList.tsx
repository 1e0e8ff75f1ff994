/*
 * Draws four rows, each a square picture with one line of text centred beside it.
 */
import { usePageWidth } from '@/platform/size'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'
import { ASSET_SIZE } from '../AssetText/AssetText'
import { GhostLoader } from './GhostLoader'

const ROWS = 4
/**
 * The distance between the tops of two rows. The box's height takes one gap off, as nothing
 * follows the last row.
 */
const step = ASSET_SIZE + Spacing.M

/**
 * Each row yields two shapes, whose key prefixes keep them distinct. A line of 20 beside a picture
 * of 48 would start 14 below the row's top.
 */
export function GhostLoaderSearchSuggestionsList() {
  const width = usePageWidth()
  return (
    <GhostLoader
      ghostLoaderTestId="ghost-loader-search-suggestions-list"
      width={width}
      height={ROWS * step - Spacing.M}
    >
      {Array.from({ length: ROWS }, (_, row) => [
        <GhostLoader.Rect
          key={`asset-${row}`}
          x={SPACING_OUTSIDE}
          y={row * step}
          width={ASSET_SIZE}
          height={ASSET_SIZE}
          rx={BorderRadius.SMALL}
        />,
        <GhostLoader.Rect
          key={`text-${row}`}
          x={SPACING_OUTSIDE + step}
          y={row * step + (ASSET_SIZE - LineHeight.MEDIUM) / 2}
          width={width - step - 2 * SPACING_OUTSIDE - Spacing.M}
          height={LineHeight.MEDIUM}
        />,
      ])}
    </GhostLoader>
  )
}
