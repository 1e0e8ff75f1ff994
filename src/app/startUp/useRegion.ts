import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { signOut } from '@/authentication/authenticationFlows'
import { forgetShopper, graphqlClient } from '@/backend/graphqlClient'
import { setSessionStatePartial } from '@/backend/session'
import { forgetDelivery } from '@/basket/currentBasket'
import { useTopic } from '@/events/useTopic'
import type { Locales } from '@/regional/locales'
import { auth0 } from '@/utils/identity'
import { inTime } from '@/utils/inTime'
import { getUserData } from '@/utils/log'
import { useInitialisation } from './useInitialisation'
import { useRegionalData } from './useRegionalData'

/** How long the sign-out may take, in milliseconds: its last step is a page of the identity provider. */
const PATIENCE = 5000

/** After a start without network somebody may be signed in whom the app does not know yet. */
const endSession = async () =>
  getUserData() && auth0 ? signOut(auth0) : auth0?.clearCredentialsAndAuthSession()

/** Nothing of the old site's shopper, basket or goods may be seen in the new one. */
async function leaveSite() {
  // The basket goes with the stored user, as the app may be closed while the identity provider is still at work.
  const forgetting = setSessionStatePartial({ basketId: null }).catch(() => undefined)
  await inTime(endSession(), PATIENCE).catch(() => undefined)
  // Whoever was not known yet has not been signed out above.
  forgetShopper()
  await forgetting
  forgetDelivery()
  await graphqlClient.clearStore()
}

/**
 * The region that the screens are drawn for, and how far its start is. A change of region is a start of its own: the
 * screens close, and whatever happens from then on, the new region never gets to see what belonged to the old one.
 */
export function useRegion() {
  const { requests, change, ...region } = useRegionalData()
  const { initialiseState, refetch } = useInitialisation(requests)
  const [next, setNext] = useState<Locales>()
  const onChanged = useRef<() => void>(undefined)
  const state = next ? 'pending' : initialiseState

  useTopic('regionChanged', ({ selectedLocales, onRegionChangeComplete }) => {
    if (selectedLocales.countryCode === region.locales?.countryCode) return onRegionChangeComplete?.()
    onChanged.current = onRegionChangeComplete
    setNext(selectedLocales)
  })

  const goTo = useEffectEvent(async (locales: Locales) => {
    await leaveSite()
    change(locales)
    setNext(undefined)
  })
  useEffect(() => {
    if (next) void goTo(next)
  }, [next])

  // The new screens are there and can be navigated.
  useEffect(() => {
    if (state !== 'finished') return
    onChanged.current?.()
    onChanged.current = undefined
  }, [state])

  return { state, refetch, ...region }
}
