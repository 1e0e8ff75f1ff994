import { useScreenWidth } from '@/platform/size'
import { GhostLoader } from './GhostLoader'

export function GhostLoaderPromotionalBanner({ height }: { height: number }) {
  const width = useScreenWidth()
  return (
    <GhostLoader ghostLoaderTestId="ghost-loader-promotional-banner" width={width} height={height}>
      <GhostLoader.Rect width={width} height={height} />
    </GhostLoader>
  )
}
