import { ActivityIndicator, View } from 'react-native'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'

/** Shown at the end of a list while its next page loads. */
export const ListLoadingIndicator = ({ loading }: { loading: boolean }) =>
  loading && (
    <View testID="list-loading-indicator-container" style={{ margin: Spacing.L }}>
      <ActivityIndicator testID="list-loading-indicator" size="large" color={Colours.LIGHT_GREEN} />
    </View>
  )
