/*
 * Shows a centred message above a button for trying again. It holds no state: a press goes
 * straight to `onRetryPressed`, and the caller decides when the panel disappears.
 */
import { View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Button } from '../Button/Button'
import { Text } from '../Text/Text'

/**
 * Without a `message` the heading element is still rendered, just with no content.
 */
type RetryProps = { message?: string; onRetryPressed(): void }

export const Retry = ({ message, onRetryPressed }: RetryProps) => (
  <View testID="retry-container" style={{ padding: Spacing.M }}>
    <Text
      textTestId="retry-description-label"
      fontStyle={FontStyle.HEADING_TWO}
      style={{ margin: Spacing.M, textAlign: 'center' }}
    >
      {message}
    </Text>
    <Button
      type="primary"
      touchableTestId="retry-touchable"
      textTestId="retry-container-text"
      text={translateTemplate`Try again`}
      onPress={onRetryPressed}
    />
  </View>
)
