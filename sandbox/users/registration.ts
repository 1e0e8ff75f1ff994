import { inLanguageOf, type Words } from '../core/words'
import { json, type SandboxRequest } from '../core/answers'
import { addCustomer, customerOf, joinOrchardClub } from './customers'
import { addShopper, shoppers } from './shoppers'

/** These addresses have placed orders without an account. */
const guests = ['rosa.guest@example.com']

/** These passwords pass the form's checks but are too common. */
const common = ['password1', 'welcome1', 'fernhall1']

const isWeak = (password: string) =>
  !/^(?=.*[a-z])(?=.*[A-Z])(?=.*\d).{8,}$/.test(password) || common.includes(password.toLowerCase())

type Registration = {
  signupDetails: { email: string; firstName: string; lastName: string; password: string }
  loyalty: { preference: string }
}

/** The sandbox stores no passwords, so the new shopper signs in without one. */
export function register({ body, site }: SandboxRequest) {
  const { signupDetails, loyalty } = JSON.parse(body) as Registration
  const { firstName, lastName, password } = signupDetails
  const email = signupDetails.email.toLowerCase()
  const refused = (status: number, reason: Words) =>
    json({ errorMessage: inLanguageOf(site)(reason) }, status)
  if (shoppers.current.some((shopper) => shopper.email === email)) {
    return refused(409, [
      'There is already an account with this e-mail address. Please sign in.',
      'Er is al een account met dit e-mailadres. Log in.',
    ])
  }
  if (isWeak(password)) {
    return refused(400, [
      'This password is easy to guess. Please choose another one.',
      'Dit wachtwoord is makkelijk te raden. Kies een ander.',
    ])
  }
  const wasGuest = guests.includes(email)
  // A former guest must verify the address first, because the account reveals that guest's orders.
  addCustomer(addShopper(firstName, lastName, email, !wasGuest), loyalty.preference === 'OPT_IN')
  return json({ email, wasGuest }, 201)
}

export function loyaltySignUp({ shopper, site }: SandboxRequest) {
  const answer = (success: boolean, message: Words) =>
    json({ body: { loyaltySignup: { success, message: inLanguageOf(site)(message) } } })
  const customer = customerOf(shopper)
  if (!shopper || !customer) return answer(false, ['Please sign in first.', 'Log eerst in.'])
  if (customer.cards.length) return answer(false, ['You already have a card.', 'Je hebt al een kaart.'])
  joinOrchardClub(shopper, customer)
  return answer(true, ['Welcome to Orchard Club!', 'Welkom bij de Orchard Club!'])
}
