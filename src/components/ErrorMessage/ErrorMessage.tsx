import { View } from 'react-native'
import { useAlertAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Button } from '../Button/Button'
import { Text } from '../Text/Text'

export type ErrorMessageProps = {
  /** The title and the action default to those for a failed request. */
  title?: string
  description?: string
  actionText?: string
  actionAccessibilityHint?: string
  onAction?(): void
}

/** Says what is wrong and offers the one thing to do about it. */
export function ErrorMessage(props: ErrorMessageProps) {
  const title = props.title ?? translateTemplate`Something went wrong`
  useAlertAnnouncement(title)
  return (
    <View testID="error-message-container" style={{ padding: SPACING_OUTSIDE }}>
      <Text textTestId="error-message-title" fontStyle={FontStyle.LARGE} accessibilityRole="alert">
        {title}
      </Text>
      {!!props.description && <Text textTestId="error-message-description">{props.description}</Text>}
      <Button
        type="primary"
        touchableTestId="error-message-action"
        textTestId="error-message-action-text"
        text={props.actionText ?? translateTemplate`Try again`}
        accessibilityHint={
          props.actionAccessibilityHint ??
          translateTemplate`Tap to try and load the data again, or try again later`
        }
        onPress={props.onAction}
        style={{ marginVertical: SPACING_GUTTER }}
      />
    </View>
  )
}
