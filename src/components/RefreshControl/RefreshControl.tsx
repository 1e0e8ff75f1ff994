import { RefreshControl as PlatformControl } from '@/platform/refreshControl'
import type { RefreshControlProps as PlatformProps } from '@/platform/refreshControl/types'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'

export type RefreshControlProps = Omit<PlatformProps, 'accessibilityLabel' | 'tintColor' | 'colors'>

/** Adds pull to refresh. Pass it as the `refreshControl` of a scroll view or list, which supplies its children. */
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
