/*
 * Holds the card's styles: a shared base and one entry for each variant, which is applied after
 * the base and so overrides it.
 */
import { StyleSheet } from 'react-native'
import { device } from '@/platform/device'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing } from '@/theme/sizes'

const isAndroid = device.os === 'android'
/**
 * Android gets elevation and a thin border, other platforms a `boxShadow`.
 */
const raised = isAndroid ? { elevation: 1 } : {}

/**
 * The border width of 0 in two variants removes the base's Android border.
 */
export const styles = StyleSheet.create({
  card: {
    marginBottom: Spacing.M,
    padding: Spacing.M,
    borderRadius: BorderRadius.MEDIUM,
    borderWidth: isAndroid ? 1 : 0,
    ...(!isAndroid && { boxShadow: '0px 1px 3.2px rgba(0, 0, 0, 0.3)' }),
  },
  default: { backgroundColor: Colours.WHITE, borderColor: Colours.EXTRA_LIGHT_GREY, ...raised },
  preferred: { backgroundColor: Colours.DARK_GREEN, borderWidth: 0, ...raised },
  loading: { backgroundColor: Colours.EXTRA_LIGHT_GREY, borderWidth: 0, boxShadow: 'none' },
})
