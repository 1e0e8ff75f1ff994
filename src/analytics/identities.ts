import { useMemo } from 'react'
import { contentsquare } from '@/platform/contentsquare'
import { firebaseAnalytics } from '@/platform/firebaseAnalytics'
import { messaging } from '@/platform/messaging'
import { useAuthentication } from '@/utils/authentication'
import { useLogger } from '@/utils/log'
import { analyticsCall } from './track'

// These functions identify the shopper to outside services. They run in every environment, even with analytics off.

export const AnalyticsUserProperties = {
  CRM_ID: 'crm_id',
  DEVICE_ID: 'device_id',
  DIGITAL_ID: 'digital_id',
} as const
const { CRM_ID, DEVICE_ID, DIGITAL_ID } = AnalyticsUserProperties

export const setUserIdentifiers = analyticsCall((id: string | null) =>
  Promise.all([firebaseAnalytics.setUserId(id), firebaseAnalytics.setUserProperty(CRM_ID, id)]),
)
export const removeUserIdentifiers = () => setUserIdentifiers(null)

const setDeviceId = analyticsCall((id: string) => firebaseAnalytics.setUserProperty(DEVICE_ID, id))
const setDigitalId = analyticsCall((id: string) => firebaseAnalytics.setUserProperty(DIGITAL_ID, id))
export const setCountry = analyticsCall((countryCode: string) =>
  firebaseAnalytics.setUserProperty('fhx_country', countryCode),
)
/** Like `setCountry`, but for the session-replay service. */
export const trackCountry = (countryCode: string): void =>
  contentsquare.sendDynamicVar('fhx_country', countryCode)

export const getBrazeInstallTrackingId = (): Promise<string> => messaging.getInstallTrackingId()

/** Identifies a shopper who has signed in, or a guest whose digital identity the checkout has found. */
export function changeUser(userId: string, digitalId: string, countryCode: string): void {
  messaging.changeUser(userId)
  setDigitalId(digitalId)
  messaging.setCustomUserAttribute('user_country', countryCode)
}

type Log = ReturnType<typeof useLogger>

/** Lets messages reach a phone whose shopper has never signed in. */
async function createDeviceAlias(log: Log, ochId?: string | null, ochIdHash?: string | null) {
  try {
    const id = await getBrazeInstallTrackingId()
    if (!ochId) messaging.addAlias(id, `device-id-${id}`)
    setDeviceId(id)
  } catch (failure) {
    log.error({
      scope: 'Analytics',
      message: 'Error getting device id from braze',
      error: failure,
      meta: { ochIdHash: ochIdHash ?? '' },
    })
  }
}

export function useBraze() {
  const { user } = useAuthentication()
  const log = useLogger()
  const { ochId, ochIdHash } = user ?? {}
  // This is memoised by hand because effects list the functions as dependencies.
  return useMemo(
    () => ({ changeUser, createDeviceAlias: () => createDeviceAlias(log, ochId, ochIdHash) }),
    [log, ochId, ochIdHash],
  )
}
