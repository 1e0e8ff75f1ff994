import { View } from 'react-native'
import { ownEntry } from '@/composer/ownEntry'
import { Spacing } from '@/theme/sizes'

type SpacingWidgetProps = {
  properties?: { size?: keyof typeof Spacing; type?: 'Vertical' | 'Horizontal' }
}

/** A gap between two widgets. */
export function SpacingWidget({ properties }: SpacingWidgetProps) {
  const half = (ownEntry(Spacing, properties?.size) ?? Spacing.L) / 2
  return (
    <View
      testID="spacing-widget"
      style={
        properties?.type === 'Horizontal'
          ? { flexDirection: 'row', marginHorizontal: half }
          : { flexDirection: 'column', marginVertical: half }
      }
    />
  )
}
