import { impactAsync, ImpactFeedbackStyle, notificationAsync, NotificationFeedbackType } from 'expo-haptics'

/** Gives a short haptic tap for a press that did something. Not every device supports it. */
export function actionFeedback(): void {
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined)
}

/** Plays the system's haptic pattern for a success. */
export function successFeedback(): void {
  notificationAsync(NotificationFeedbackType.Success).catch(() => undefined)
}

/** Plays the system's haptic pattern for a failure. */
export function failureFeedback(): void {
  notificationAsync(NotificationFeedbackType.Error).catch(() => undefined)
}
