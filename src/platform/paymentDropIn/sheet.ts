import { askScript } from '../requestsManager/index.web'
import { add, keepEscape } from '../systemAlert/dialog'
import { tellOutcome } from './listeners'
import { sheetLook } from './sheetLook'
import { sheetTexts, type SheetTexts } from './sheetTexts'
import type { DropInOptions, OfferedMethods, PaymentResult } from './types'

type Offered = { type: string; name: string }
type Stored = { cardId: string; brand: string; lastFour: string; expiryMonth: string; expiryYear: string }

/** What the sandbox answers to a payment. */
type Answer = {
  transactionId: string
  paymentId: string
  status: 'AUTHORISED' | 'ACTION_REQUIRED' | 'PENDING' | 'REFUSED'
  pspReference: string
  mode: {
    method: string
    variant: string | null
    expiryDate: string | null
    lastFourCardDigits: string | null
  }
  money: { value: number; currency: string }
}

const resultOf = ({ transactionId, pspReference, mode, money }: Answer): PaymentResult => {
  const paymentDetails = {
    paymentMethod: mode.variant ?? mode.method,
    expiryDate: mode.expiryDate,
    cardSummary: mode.lastFourCardDigits,
    amount: { amount: money.value.toFixed(2), currency: money.currency },
  }
  return { transactionId, paymentReference: pspReference, paymentDetails }
}

function choice(parent: HTMLElement, type: 'radio' | 'checkbox', className: string, text: string) {
  const label = add(parent, 'label')
  label.className = className
  const input = add(label, 'input')
  input.type = type
  const name = add(label, 'span', text)
  return { label, input, name }
}

function listMethods(parent: HTMLElement, { paymentMethods, storedPaymentMethods }: OfferedMethods) {
  const rows = [
    ...((storedPaymentMethods ?? []) as Stored[]).map((card) => {
      const { cardId, brand, lastFour, expiryMonth, expiryYear } = card
      const row = choice(parent, 'radio', 'method', `•••• ${lastFour}`)
      add(row.name, 'small', `${expiryMonth}/${expiryYear}`)
      const picture = add(row.label, 'img')
      picture.alt = brand
      picture.onerror = () => picture.replaceWith(brand)
      picture.src = `/media/cards/${encodeURIComponent(brand)}.svg`
      return { input: row.input, method: { type: 'card', storedPaymentMethodId: cardId } }
    }),
    ...(paymentMethods as Offered[]).map(({ type, name }) => ({
      input: choice(parent, 'radio', 'method', name).input,
      method: { type, storedPaymentMethodId: undefined },
    })),
  ]
  rows.forEach(({ input }, i) => {
    input.name = 'payment-method'
    input.checked = !i
  })
  return () => rows.find(({ input }) => input.checked)?.method
}

/** Lets a tester choose the payment's outcome, which a real bank would decide. */
function chooseOutcome(parent: HTMLElement, { test, outcomes }: SheetTexts) {
  const label = add(parent, 'label', test)
  label.className = 'test'
  const select = add(label, 'select')
  for (const [outcome, text] of Object.entries(outcomes)) add(select, 'option', text).value = outcome
  return () => select.value
}

function button(parent: HTMLElement, text: string, className: string, press: () => void) {
  const element = add(parent, 'button', text)
  element.type = 'button'
  element.className = className
  element.onclick = press
  return element
}

let closeOpen: (() => void) | undefined

/** Closes the sheet. If a payment is in progress, the listeners still get its outcome. */
export const closeSheet = (): void => closeOpen?.()

/** Opens the sheet, where the shopper pays, saves a card or cancels. The listeners get the outcome once. */
export function openSheet(methods: OfferedMethods, options: DropInOptions): void {
  const { amount, currency, checkoutId, isSubscription, allowSavedCards } = options
  const language = /^sandbox-(\w+)$/.exec(options.clientKey ?? '')?.[1] ?? 'en'
  const texts = sheetTexts(language)
  // The app writes prices in the English format in every language.
  const price = new Intl.NumberFormat('en', { style: 'currency', currency })
  const total = checkoutId ? price.format(Number(amount)) : ''

  const sheet = add(document.body, 'dialog')
  sheet.className = 'payment-sheet'
  sheet.ariaLabel = options.totalText
  add(sheet, 'style', sheetLook)
  let isBusy = false
  const onKey = (event: KeyboardEvent) => {
    // An app sheet that is open beneath would otherwise close on the same key press.
    keepEscape(event)
    // Browsers let a page refuse only the first few cancel events, so the key press itself is blocked.
    if (isBusy && event.key === 'Escape') event.preventDefault()
  }
  /** Closes the sheet without notifying the listeners. */
  const close = () => {
    // This sheet may already have been removed, and another one opened.
    if (!sheet.isConnected) return
    removeEventListener('keydown', onKey, true)
    sheet.close()
    sheet.remove()
    closeOpen = undefined
  }
  const cancel = () => {
    if (isBusy) return
    close()
    tellOutcome('CANCEL', undefined)
  }
  closeOpen = () => (isBusy ? close() : cancel())
  // A payment that is under way cannot be left.
  sheet.oncancel = (event) => {
    event.preventDefault()
    cancel()
  }

  const head = add(sheet, 'header')
  add(head, 'h2', options.totalText)
  add(head, 'strong', total)
  button(head, '×', 'quiet close', cancel).ariaLabel = texts.close
  const content = add(sheet, 'fieldset')

  const end = (answer: Answer) => {
    if (answer.status === 'ACTION_REQUIRED') return askShopper(answer)
    close()
    if (answer.status === 'REFUSED') tellOutcome('FAIL', { message: texts.refused })
    else tellOutcome(answer.status === 'PENDING' ? 'PENDING' : 'SUCCESS', resultOf(answer))
  }

  const send = (name: string, payload: object) => {
    isBusy = true
    content.disabled = true
    const pressed = content.querySelector('button')
    if (pressed) pressed.textContent = texts.busy
    askScript<Answer>(name, payload).then(end, ({ message }: Error) => {
      close()
      tellOutcome('FAIL', { message })
    })
  }

  function askShopper({ transactionId, paymentId }: Answer) {
    const answer = (isConfirmed: boolean) =>
      send('ConfirmPayment', { transactionId, paymentId, payload: { isConfirmed } })
    content.replaceChildren()
    content.disabled = isBusy = false
    add(content, 'p', texts.question)
    button(content, texts.yes, '', () => answer(true)).focus()
    button(content, texts.no, 'quiet', () => answer(false))
  }

  add(content, 'p', checkoutId ? texts.methods : texts.newCard)
  const chosenMethod = listMethods(content, methods)
  const keep = choice(content, 'checkbox', 'keep', texts.keepCard)
  const showKeep = () => {
    const { type, storedPaymentMethodId } = chosenMethod() ?? {}
    const isNewCard = type !== 'bank' && !storedPaymentMethodId
    keep.label.hidden = !checkoutId || !allowSavedCards || isSubscription || !isNewCard
  }
  showKeep()
  content.onchange = showKeep
  if (isSubscription) add(content, 'p', texts.keptForSubscription)
  const chosenOutcome = chooseOutcome(content, texts)
  button(content, checkoutId ? `${texts.pay} ${total}` : texts.saveCard, '', () => {
    const method = { ...chosenMethod(), outcome: chosenOutcome() }
    const shouldStorePaymentMethod = !keep.label.hidden && keep.input.checked
    send('MakePayment', { method, checkoutId, shouldStorePaymentMethod })
  })
  button(content, texts.cancel, 'quiet', cancel)

  addEventListener('keydown', onKey, true)
  sheet.showModal()
}
