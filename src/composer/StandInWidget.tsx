import { View } from 'react-native'
import { Text } from '@/components/Text/Text'
import type { WidgetProps } from './widget'

/** Holds the place of a widget that is not built yet, and says so. */
export function StandInWidget({ meta, testID, children }: WidgetProps) {
  return (
    <View testID={testID}>
      <Text>Stand-in for the widget {meta.widgetName}</Text>
      {children}
    </View>
  )
}
