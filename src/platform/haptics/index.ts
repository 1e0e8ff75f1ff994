import { impactAsync, ImpactFeedbackStyle, notificationAsync, NotificationFeedbackType } from 'expo-haptics'

/** A short knock, for a press that did something. Not every device can give one. */
export function actionFeedback(): void {
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined)
}

/** The system's pattern for something that went well. */
export function successFeedback(): void {
  notificationAsync(NotificationFeedbackType.Success).catch(() => undefined)
}

/** The system's pattern for something that failed. */
export function failureFeedback(): void {
  notificationAsync(NotificationFeedbackType.Error).catch(() => undefined)
}
