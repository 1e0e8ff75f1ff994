import { StyleSheet, View } from 'react-native'
import { hint } from '@/platform/hint'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'

type TagProps = {
  label: string
  backgroundColour?: string
  textColour?: string
  accessibilityLabel?: string
  accessibilityHint?: string
}

const styles = StyleSheet.create({
  tag: { paddingVertical: Spacing.XS, paddingHorizontal: Spacing.S, borderRadius: 100 },
})

/** A chip that names a subject. */
export const Tag = (props: TagProps) => (
  <View
    testID="tag"
    accessible
    accessibilityLabel={props.accessibilityLabel}
    {...hint(props.accessibilityHint)}
    style={[styles.tag, { backgroundColor: props.backgroundColour }]}
  >
    <Text textTestId="tag-label" fontStyle={FontStyle.EXTRA_SMALL} style={{ color: props.textColour }}>
      {props.label}
    </Text>
  </View>
)
