/*
 * Supplies the wording of the made-up reviews, mostly as pairs of an English and a Dutch text from
 * which the site's language picks one. Titles and opinions depend on the stars, while remarks,
 * praise and complaints are added as further sentences.
 */
import type { Words } from '../core/words'

/**
 * Requires at least one entry, so that a draw from a list always has something to return; an empty
 * list does not compile.
 */
type Phrases = readonly [Words, ...Words[]]

/** The titles are keyed by the number of stars. */
export const titles: Record<number, Phrases> = {
  5: [
    ['Love it', 'Top!'],
    ['Highly recommended', 'Een echte aanrader'],
    ['My favourite', 'Mijn favoriet'],
  ],
  4: [
    ['Very good', 'Heel goed'],
    ['Happy with it', 'Tevreden'],
  ],
  3: [
    ['Does the job', 'Voldoet'],
    ['Not bad', 'Gaat wel'],
  ],
  2: [
    ['Could be better', 'Kan beter'],
    ['Not my thing', 'Niet mijn ding'],
  ],
  1: [
    ['Disappointed', 'Teleurgesteld'],
    ['Not for me', 'Niets voor mij'],
  ],
}

/** The opinions are keyed by the number of stars. */
export const opinions: Record<number, Phrases> = {
  5: [
    ['Exactly what I was looking for.', 'Precies wat ik zocht.'],
    ['This has been a regular in my basket for years.', 'Dit ligt al jaren vast in mijn mandje.'],
    [
      'My sister recommended it, and now I recommend it to everybody.',
      'Getipt door mijn zus, en nu tip ik het aan iedereen.',
    ],
    [
      'I was not sure at first, but I would not want to be without it now.',
      'Eerst twijfelde ik, maar nu wil ik niet meer zonder.',
    ],
  ],
  4: [
    ['Good, and I will buy it again.', 'Goed, ik koop het zeker weer.'],
    ['Does what it says, no more and no less.', 'Doet wat het belooft, niet meer en niet minder.'],
    ['Nearly perfect.', 'Bijna perfect.'],
  ],
  3: [
    ['Fine, but nothing special.', 'Prima, maar niets bijzonders.'],
    ['I had expected a little more.', 'Ik had er iets meer van verwacht.'],
  ],
  2: [
    ['It did not really work for me.', 'Voor mij was het niet echt wat.'],
    [
      'I finished it, but will try another one next time.',
      'Ik heb het opgemaakt, maar probeer de volgende keer iets anders.',
    ],
  ],
  1: [
    ['I gave it away in the end.', 'Ik heb het uiteindelijk weggegeven.'],
    ['Sadly I will not buy it again.', 'Helaas koop ik het niet nog eens.'],
  ],
}

/**
 * Added to about half of the reviews whatever their stars, so a remark must suit a bad review as
 * well as a good one. They also stand in where a number of stars has no titles or opinions of its
 * own.
 */
export const remarks: Phrases = [
  ['It arrived quickly and well packed.', 'Snel bezorgd en goed verpakt.'],
  ['I have been using it for about a month now.', 'Ik gebruik het nu ongeveer een maand.'],
  ['I always wait until it is on offer.', 'Ik wacht altijd tot het in de aanbieding is.'],
  ['In the store they helped me choose, which was kind.', 'In de winkel hielpen ze me heel fijn met kiezen.'],
  [
    'It has a fixed place in the kitchen cupboard, and the whole family knows where to find it. That says it all, I think, because we hardly ever agree on anything.',
    'Het heeft een vaste plek in de keukenkast en het hele gezin weet het te vinden. Dat zegt genoeg, want we zijn het bijna nooit ergens over eens.',
  ],
]

/**
 * The feature arrives already translated and in lower case, so both texts of the pair contain the
 * same words and only the one in the site's own language reads well.
 */
export const praise = (feature: string): Words => [`Big plus: ${feature}.`, `Groot pluspunt: ${feature}.`]
/**
 * Keeps the feature word for word, as `praise` does, because a search for it has to find the
 * review.
 */
export const complaint = (feature: string): Words => [`One drawback: ${feature}.`, `Eén minpunt: ${feature}.`]

/**
 * Plain texts instead of pairs, since names are the same in each language.
 */
export const nicknames = [
  'Maya',
  'tom_w',
  'GreenThumb',
  'Willow',
  'sanne',
  'Early Bird',
  'Jo & Sam',
  'lotte.k',
  'Harbour Walker',
  'Pim',
  'TheOneWhoReadsEveryLabelTwice',
] as const
