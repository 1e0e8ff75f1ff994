/*
 * Asks the shopper to change a permission outside the app, with one shared two-button alert and a
 * pair of texts for each permission. Cancel has no handler of its own, while Settings opens the
 * app's settings.
 */
import { openAppSettings } from '@/platform/appSettings'
import { systemAlert } from '@/platform/systemAlert'
import { translateTemplate } from '@/regional/translation'

// These alerts lead to the system's settings. Only there can the shopper grant a permission that the system no longer
// prompts for, or revoke one.

const leadToSettings = (title: string, message: string) =>
  systemAlert(title, message, [
    { text: translateTemplate`Cancel`, style: 'cancel' },
    { text: translateTemplate`Settings`, onPress: openAppSettings },
  ])

/**
 * `isOn` is the present state and not the wanted one, so true shows the text for turning off.
 */
export const showLocationSettingsAlert = (isOn: boolean): void =>
  isOn
    ? leadToSettings(
        translateTemplate`Turn off location services`,
        translateTemplate`To turn off location services, you need to change your device settings`,
      )
    : leadToSettings(
        translateTemplate`Turn on location services`,
        translateTemplate`To turn on location services, you need to change your device settings`,
      )

/**
 * Nothing is returned about what the shopper then does. `usePermissions` learns of a change by
 * reading the permissions again when the app returns to the foreground.
 */
export const showPushSettingsAlert = (isOn: boolean): void =>
  isOn
    ? leadToSettings(
        translateTemplate`Turn off push notifications`,
        translateTemplate`To turn off push notifications, you need to change your device settings`,
      )
    : leadToSettings(
        translateTemplate`Turn on push notifications`,
        translateTemplate`To turn on push notifications, you need to change your device settings`,
      )
