/*
 * Keeps the icon and the texts, in English and Dutch, for each state of an order. The keys of the
 * table also define the `OrderState` type, so the states that `history` assigns and those that
 * `recordOf` looks up cannot drift apart.
 */
import type { Words } from '../core/words'

/**
 * `reason` is optional, and only a delayed order has one. `recordOf` passes on undefined for the
 * others.
 */
type Status = { icon: string; title: Words; description: Words; reason?: Words }

/** The states cover all icons that the app knows, and one that it does not. */
export const states = {
  received: {
    icon: 'INFO',
    title: ['Order received', 'Bestelling ontvangen'],
    description: ['We are getting it ready for you', 'We maken hem voor je klaar'],
  },
  packed: {
    icon: 'PARCEL',
    title: ['Packed', 'Ingepakt'],
    description: ['Waiting for the carrier', 'Wacht op de bezorger'],
  },
  sent: {
    icon: 'DELIVERY',
    title: ['On its way', 'Onderweg'],
    description: [
      'Arrives on the next working day, between 9:00 and 13:00',
      'Komt de volgende werkdag, tussen 9:00 en 13:00 uur',
    ],
  },
  ready: {
    icon: 'PARCEL',
    title: ['Ready to collect', 'Klaar om op te halen'],
    description: ['We keep it for you for ten days', 'We bewaren hem tien dagen voor je'],
  },
  delayed: {
    icon: 'WARNING',
    title: ['Delayed', 'Vertraagd'],
    description: ['We are sorry, it takes two days longer', 'Sorry, het duurt twee dagen langer'],
    reason: ['Bad weather at sea', 'Slecht weer op zee'],
  },
  delivered: {
    icon: 'SUCCESS',
    title: ['Delivered', 'Bezorgd'],
    description: ['Handed over at the door', 'Afgegeven aan de deur'],
  },
  collected: {
    icon: 'SUCCESS',
    title: ['Collected', 'Opgehaald'],
    description: ['Thank you for coming by', 'Fijn dat je langskwam'],
  },
  cancelled: {
    icon: 'WARNING',
    title: ['Cancelled', 'Geannuleerd'],
    description: ['Nothing was charged', 'Er is niets afgeschreven'],
  },
  refunded: {
    icon: 'REFUND',
    title: ['Refunded', 'Terugbetaald'],
    description: ['The money is on its way to your account', 'Het geld is onderweg naar je rekening'],
  },
} satisfies Record<string, Status>

/**
 * This works because `satisfies` checks the entries but keeps their exact keys. A type annotation
 * on the table would turn this into plain `string`.
 */
export type OrderState = keyof typeof states

/**
 * The declared return type lets callers read `reason` on every state, also where the entry has
 * none.
 */
export const statusOf = (state: OrderState): Status => states[state]
