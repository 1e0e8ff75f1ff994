import type { ReactNode } from 'react'

type ShowPage = (uri: unknown) => ReactNode

let showPage: ShowPage | undefined

/**
 * What shows the page at which a checkout is paid, none while nobody pays. The address comes from the content service,
 * in a widget that is there from the start of the app on; all the rest loads with the checkout.
 */
export const getPaymentPage = (): ShowPage | undefined => showPage

export const setPaymentPage = (show: ShowPage | undefined): void => {
  showPage = show
}
