import { useEffect, useState } from 'react'
import { device } from '@/platform/device'
import { permissions } from '@/platform/permissions'
import type { Cookies } from './pageAccess'

/** Tells the site that the shopper agrees to all of its cookies. */
const CONSENT = 'fhx-cookie-consent'

/**
 * Returns the cookies without the consent if an iPhone's shopper has not allowed tracking: Apple refuses apps whose web
 * pages track all the same. The result is undefined until that is known.
 */
export function useAllowedCookies(cookies: Cookies): Cookies | undefined {
  const depends = device.os === 'ios' && CONSENT in cookies
  const [mayTrack, setMayTrack] = useState<boolean>()
  useEffect(() => {
    if (!depends) return
    permissions.check('tracking').then(
      (status) => setMayTrack(status === 'GRANTED'),
      () => setMayTrack(false),
    )
  }, [depends])

  if (!depends || mayTrack) return cookies
  if (mayTrack === undefined) return undefined
  return Object.fromEntries(Object.entries(cookies).filter(([name]) => name !== CONSENT))
}
