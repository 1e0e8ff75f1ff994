/** What a payment came to. The checkout hands the details on as they are. */
export type PaymentResult = {
  transactionId: string
  paymentReference: string
  paymentDetails: { paymentMethod?: string }
}

/** What is offered, as the backend describes it to the payment sheet. */
export type OfferedMethods = { paymentMethods: unknown[]; storedPaymentMethods: unknown }

export type DropInOptions = {
  amount: string
  currency: string
  /** Empty when nothing is bought, and a card is only put by. */
  checkoutId: string
  allowSavedCards: boolean
  clientKey: string | null
  /** What the shopper pays for. */
  totalText: string
  isSubscription: boolean
  countryCode: string
}

/** How a showing of the sheet ends, always in one of these ways. */
export type Outcomes = {
  SUCCESS: PaymentResult
  PENDING: PaymentResult
  FAIL: { message: string }
  CANCEL: undefined
}

/**
 * The payment service's own sheet. It asks the script for "MakePayment" and "ConfirmPayment", see
 * platform/requestsManager.
 */
export type PaymentDropIn = {
  /** False in a phone's build that lacks the payment service's module. */
  isAvailable: boolean
  show(methods: OfferedMethods, options: DropInOptions): void
  /** Takes away a sheet whose shopper has gone. Phones have no way to: theirs stays until it ends by itself. */
  hide?(): void
  addListener<Event extends keyof Outcomes>(
    event: Event,
    hear: (outcome: Outcomes[Event]) => void,
  ): { remove(): void }
  clearListeners(event: keyof Outcomes): void
}
