import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import type { Locales } from '@/regional/locales'
import type { ReactNode } from 'react'

/** How widgets that the content service lays out describe an event of theirs. */
export type AnalyticsRecord = {
  eventName?: string
  eventParams?: Record<string, unknown>
  /** Also an event for the attribution service. */
  af_eventName?: string
}

export type BasketItemChange = { skuId: string; qty: number }

/**
 * Every topic of the app with its payload. `undefined` stands for none. Layouts emit some of them too, with a record
 * that may be empty: who handles those looks at what it got.
 */
export type Topics = {
  sendAnalyticsEvent: AnalyticsRecord | undefined
  sendAppsFlyerEvent: { eventName: string } | undefined

  regionChanged: { selectedLocales: Locales; onRegionChangeComplete?: () => void }
  refetchLayoutOnRegionChange: undefined
  /** With the id token that the layouts are asked for, none when signed out. */
  refetchLayoutOnIdTokenChange: string | undefined
  /** With what to do when the layout is there. */
  refetchLayout: (() => void) | object | undefined

  toggleModal: { id: string }
  toggleBottomSheet: { children: ReactNode }
  goBack: object | undefined

  /** With a login hint. */
  initLogin: string | object | undefined
  /** With an e-mail address for the form. */
  register: string | object | undefined
  /** With what to do afterwards. */
  logout: (() => void) | object | undefined
  /** The shopper has chosen to sign out and is no longer stored. The identity provider may still take seconds. */
  signedOut: undefined
  userLoggedIn: UserData
  loginComplete: undefined
  userLoading: undefined

  incrementBasketItem: BasketItemChange
  decrementBasketItem: BasketItemChange
  basketUpdateSuccess: BasketItemChange & { name: string }
  basketUpdateError: BasketItemChange

  // What links say of a payment at the retailer's page. It proves nothing.
  /** With the transaction's id. */
  handlePaymentSuccess: string | undefined
  handlePaymentError: undefined
  handlePendingPayment: undefined
  handleCancelPayment: undefined
}
