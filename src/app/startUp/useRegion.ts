import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { signOut } from '@/authentication/authenticationFlows'
import { graphqlClient } from '@/backend/graphqlClient'
import { setSessionStatePartial } from '@/backend/session'
import { eventBus } from '@/events/eventBus'
import type { Topics } from '@/events/topics'
import { auth0 } from '@/utils/identity'
import { getUserData } from '@/utils/log'
import { useInitialisation } from './useInitialisation'
import { useRegionalData } from './useRegionalData'

/** Nothing of the old site's shopper, basket or goods may be seen in the new one. */
async function leaveSite() {
  if (auth0 && getUserData()) await signOut(auth0).catch(() => undefined)
  await setSessionStatePartial({ basketId: null }).catch(() => undefined)
  await graphqlClient.clearStore()
}

/**
 * The region that the screens are drawn for, and how far its start is. A change of region keeps the screens until the
 * new one's data is there; then they are gone for a moment, so that nothing drawn for the old one remains.
 */
export function useRegion() {
  const { requests, change, ...current } = useRegionalData()
  const { initialiseState, refetch } = useInitialisation(requests)
  const [held, setHeld] = useState<typeof current>()
  const [isLeaving, setLeaving] = useState(false)
  const onChanged = useRef<() => void>(undefined)

  const changeRegion = useEffectEvent(async (wanted: Topics['regionChanged']) => {
    const { selectedLocales, onRegionChangeComplete } = wanted
    if (selectedLocales.countryCode === current.locales?.countryCode) return onRegionChangeComplete?.()
    onChanged.current = onRegionChangeComplete
    setHeld(current)
    setLeaving(true)
    await change(selectedLocales)
    setHeld(undefined)
  })
  useEffect(() => eventBus.subscribe('regionChanged', (wanted) => changeRegion(wanted)).unsubscribe, [])

  // Also when a request had failed and was tried again.
  const mustLeave = isLeaving && !held && initialiseState === 'finished'
  useEffect(() => {
    if (mustLeave) void leaveSite().then(() => setLeaving(false))
  }, [mustLeave])

  // The new screens are there and can be navigated.
  useEffect(() => {
    if (isLeaving) return
    onChanged.current?.()
    onChanged.current = undefined
  }, [isLeaving])

  return {
    state: mustLeave ? 'pending' : initialiseState,
    refetch,
    ...(held ?? current),
  } as const
}
