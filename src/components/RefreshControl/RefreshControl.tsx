import { RefreshControl as PlatformControl } from '@/platform/refreshControl'
import type { RefreshControlProps as PlatformProps } from '@/platform/refreshControl/types'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'

export type RefreshControlProps = Omit<PlatformProps, 'accessibilityLabel' | 'tintColor' | 'colors'>

/** Pull to refresh: given to a scroll view or a list as its "refreshControl", which adds what it scrolls. */
export function RefreshControl(props: RefreshControlProps) {
  const colour = useColour(Colours.INTERACTIVE)
  return (
    <PlatformControl
      {...props}
      accessibilityLabel={translateTemplate`Refresh`}
      tintColor={colour}
      colors={[colour]}
    />
  )
}
