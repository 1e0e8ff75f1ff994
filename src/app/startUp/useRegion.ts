import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { signOut } from '@/authentication/authenticationFlows'
import { forgetShopper, graphqlClient } from '@/backend/graphqlClient'
import { setSessionStatePartial } from '@/backend/session'
import { within } from '@/backend/timeLimit'
import { forgetDelivery } from '@/basket/currentBasket'
import { forgetEarlierBaskets } from '@/basket/earlierBaskets'
import { useTopic } from '@/events/useTopic'
import { setLocales, type Locales } from '@/regional/locales'
import { auth0 } from '@/utils/identity'
import { getUserData } from '@/utils/storedUser'
import { noteOpenChoice } from './firstLocales'
import { useInitialisation } from './useInitialisation'
import { useRegionalData } from './useRegionalData'

/** How long the sign-out may take, in milliseconds: its last step is a page of the identity provider. */
const SIGN_OUT_TIMEOUT = 5000

/** After an offline start there may be a session whose user the app has not loaded yet. That one is cleared too. */
const endSession = async () =>
  getUserData() && auth0 ? signOut(auth0) : auth0?.clearCredentialsAndAuthSession()

/** Clears the old site's shopper, basket and products, none of which may appear on the new site. */
async function leaveSite() {
  // The basket is forgotten together with the stored user, because the app may be closed while the identity provider is
  // still signing out.
  forgetEarlierBaskets()
  const forgetting = setSessionStatePartial({ basketId: null }).catch(() => undefined)
  await within(SIGN_OUT_TIMEOUT, endSession).catch(() => undefined)
  // This covers a shopper who was not loaded yet, and whom `endSession` therefore did not sign out.
  forgetShopper()
  await forgetting
  forgetDelivery()
  await graphqlClient.clearStore()
}

/**
 * Returns the current region and the progress of its start-up. A change of region is a fresh start: the screens
 * unmount, and whatever happens afterwards, the new region never sees data from the old one.
 */
export function useRegion() {
  const { requests, change, ...region } = useRegionalData()
  const { initialiseState, refetch } = useInitialisation(requests)
  const [next, setNext] = useState<Locales>()
  const onChanged = useRef<() => void>(undefined)
  const state = next ? 'pending' : initialiseState

  useTopic('regionChanged', ({ selectedLocales, onRegionChangeComplete }) => {
    if (selectedLocales.countryCode === region.locales?.countryCode) {
      // After a start that could not choose a country, this one is not stored yet.
      setLocales(region.locales)
      return onRegionChangeComplete?.()
    }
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

  // The callback waits until the new screens are mounted, so that it can navigate.
  useEffect(() => {
    if (state !== 'finished') return
    noteOpenChoice()
    onChanged.current?.()
    onChanged.current = undefined
  }, [state])

  return { state, refetch, ...region }
}
