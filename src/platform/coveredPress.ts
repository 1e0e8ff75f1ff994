import { Platform } from 'react-native'

/**
 * Spread this on a control whose middle may be covered, where screen readers on phones would press. TalkBack does so only
 * with a control that keyboards pass over.
 */
export const coveredPress = (onPress: (() => void) | undefined): object =>
  Platform.OS === 'android'
    ? { accessibilityActions: onPress && [{ name: 'activate' }], onAccessibilityAction: onPress }
    : { onAccessibilityTap: onPress }
