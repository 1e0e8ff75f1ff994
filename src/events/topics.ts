import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import type { Locales } from '@/regional/locales'
import type { ReactNode } from 'react'

/** An analytics event as the widgets of the content service describe it. */
export type AnalyticsRecord = {
  eventName?: string
  eventParams?: Record<string, unknown>
  /** If set, an event of this name also goes to the attribution service. */
  af_eventName?: string
}

export type BasketItemChange = { skuId: string; qty: number }

/**
 * Lists every topic of the app with its payload; `undefined` means none. Layouts emit some of these topics too, with a
 * record that may be empty, so their handlers must check the payload.
 */
export type Topics = {
  sendAnalyticsEvent: AnalyticsRecord | undefined
  sendAppsFlyerEvent: { eventName: string } | undefined

  regionChanged: { selectedLocales: Locales; onRegionChangeComplete?: () => void }
  refetchLayoutOnRegionChange: undefined
  /** The payload is the id token to fetch the layouts with, or undefined when signed out. */
  refetchLayoutOnIdTokenChange: string | undefined
  /** The payload may be a callback to run once the layout has loaded. */
  refetchLayout: (() => void) | object | undefined

  toggleModal: { id: string }
  toggleBottomSheet: { children: ReactNode }
  goBack: object | undefined
  /** The shopper has pressed a link that nothing on this device can open. */
  linkFailed: undefined

  /** The payload may be a login hint. */
  initLogin: string | object | undefined
  /** The payload may be an e-mail address for the form. */
  register: string | object | undefined
  /** The payload may be a callback to run after the sign-out. */
  logout: (() => void) | object | undefined
  /** The shopper has chosen to sign out and is no longer stored. The identity provider may still take seconds. */
  signedOut: undefined
  userLoggedIn: UserData
  /** What layouts say about the shopper has changed: their name, or the points and vouchers that an order has used. */
  shopperChanged: undefined
  loginComplete: undefined
  userLoading: undefined

  incrementBasketItem: BasketItemChange
  decrementBasketItem: BasketItemChange
  basketUpdateSuccess: BasketItemChange & { name: string }
  basketUpdateError: BasketItemChange
  /** The basket is gone, perhaps because an open payment has led to an order. */
  basketUsedUp: undefined
  /** What is in a shopper's earlier basket has come to the current one. The payload tells them so, and what has not. */
  basketReturned: string
  /** The outcome of a payment came only after its shopper had gone, who may be back by now. */
  paymentLeft: undefined

  // These topics carry what a link claims about a payment on the retailer's page. They are no proof of payment.
  /** The payload is the transaction's id. */
  handlePaymentSuccess: string | undefined
  handlePaymentError: undefined
  handlePendingPayment: undefined
  handleCancelPayment: undefined
}
