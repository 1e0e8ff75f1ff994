import { inLanguageOf } from '../core/words'
import type { Resolvers } from '../core/graphql'
import { notFound } from '../core/refusals'
import { customerOf, deleteCustomer } from './customers'

export const users = {
  userData: (_, { shopper }) => customerOf(shopper) && shopper,

  oclCards: (_, { shopper }) => customerOf(shopper)?.cards.map((cardNumber) => ({ cardNumber })),

  /** Points belong to a card. */
  oclPoints: (_, { shopper }) => {
    const customer = customerOf(shopper)
    return customer?.cards.length ? { availablePoints: customer.points } : null
  },

  deleteAccount: (_, { shopper }) => {
    if (!shopper || !customerOf(shopper)) throw notFound('The account')
    deleteCustomer(shopper)
    return { ochId: shopper.ochId }
  },

  locale: (_, { site }) => {
    const say = inLanguageOf(site)
    return {
      account: {
        delete: {
          description: say([
            'When you delete your account, your subscriptions stop and your Orchard Club points are lost. Orders that are on their way still reach you.\n\nThis cannot be undone.',
            'Als je je account verwijdert, stoppen je abonnementen en vervallen je punten van de Orchard Club. Bestellingen die onderweg zijn, worden nog bezorgd.\n\nDit kun je niet terugdraaien.',
          ]),
          cta: say(['Delete my account', 'Verwijder mijn account']),
          confirmPrompt: {
            title: say(['Delete your account?', 'Account verwijderen?']),
            description: say([
              'All your details and points will be gone for good.',
              'Al je gegevens en punten zijn dan voorgoed weg.',
            ]),
            cta: say(['Yes, delete it', 'Ja, verwijder']),
          },
          successPrompt: {
            title: say(['Your account is deleted', 'Je account is verwijderd']),
            description: say([
              'We are sorry to see you go. Please sign out to finish.',
              'Jammer dat je gaat. Log uit om het af te ronden.',
            ]),
          },
          failPrompt: {
            title: say(['Your account is still there', 'Je account bestaat nog']),
            description: say([
              'Something went wrong. Please try again in a moment, or call us.',
              'Er ging iets mis. Probeer het zo nog eens of bel ons.',
            ]),
          },
        },
      },
    }
  },
} satisfies Resolvers
