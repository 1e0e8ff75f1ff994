/** The result of a payment. The checkout passes the details on unchanged. */
export type PaymentResult = {
  transactionId: string
  paymentReference: string
  paymentDetails: { paymentMethod?: string }
}

/** The payment methods on offer, as the backend describes them to the payment sheet. */
export type OfferedMethods = { paymentMethods: unknown[]; storedPaymentMethods: unknown }

export type DropInOptions = {
  amount: string
  currency: string
  /** This is empty when a card is only being saved and nothing is bought. */
  checkoutId: string
  allowSavedCards: boolean
  clientKey: string | null
  /** What the shopper pays for. */
  totalText: string
  isSubscription: boolean
  countryCode: string
}

/** Each opening of the sheet ends with one of these outcomes. */
export type Outcomes = {
  SUCCESS: PaymentResult
  PENDING: PaymentResult
  FAIL: { message: string }
  CANCEL: undefined
}

/**
 * The payment service's own sheet. It sends "MakePayment" and "ConfirmPayment" requests to JavaScript; see
 * platform/requestsManager.
 */
export type PaymentDropIn = {
  /** False in a phone's build that lacks the payment service's module. */
  isAvailable: boolean
  show(methods: OfferedMethods, options: DropInOptions): void
  /**
   * Closes the sheet after its shopper has signed out. Phones cannot do this: their sheet stays until it ends by
   * itself.
   */
  hide?(): void
  addListener<Event extends keyof Outcomes>(
    event: Event,
    hear: (outcome: Outcomes[Event]) => void,
  ): { remove(): void }
  clearListeners(event: keyof Outcomes): void
}
