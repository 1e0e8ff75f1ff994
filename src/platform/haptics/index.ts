import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics'

/** A short knock, for a press that did something. Not every device can give one. */
export function actionFeedback(): void {
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined)
}
