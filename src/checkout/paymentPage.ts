import type { ReactNode } from 'react'

type ShowPage = (uri: unknown) => ReactNode

let showPage: ShowPage | undefined

/**
 * Returns the function that shows the payment page, or undefined while nobody is paying. It connects the composer
 * widget that receives the page's URL, which loads at the start, with the payment code, which loads with the checkout.
 */
export const getPaymentPage = (): ShowPage | undefined => showPage

export const setPaymentPage = (show: ShowPage | undefined): void => {
  showPage = show
}
