/** The language and country that the device is set to, "en" and "GB". Either may be missing. */
export type DeviceLocale = { languageCode: string | null; countryCode: string | null }
