/**
 * Translates the texts for starting to pay and for choosing between delivery and collection. The
 * shop's name maps to itself, so it reads the same in both languages. "Click & Collect" is not
 * kept as a name: the Dutch describes it as "afhalen in de winkel", and a new text about it should
 * use the same words. The two messages about a lost basket and an expired checkout differ in their
 * advice, as only the second sends the customer back to the basket to start again.
 */
export const checkout = {
  Fernhall: 'Fernhall',
  'Pay now': 'Nu betalen',
  'Your basket is no longer available. It may have been ordered already.':
    'Je mandje is niet meer beschikbaar. Misschien is het al besteld.',
  'Your checkout has expired. Please start it again from your basket.':
    'Je bestelling is verlopen. Begin vanuit je mandje opnieuw met afrekenen.',
  'Pick up from the store': 'Afhalen',
  'Tap to choose delivery option': 'Tik om voor bezorging te kiezen',
  'Tap to choose collection option': 'Tik om voor afhalen te kiezen',
  'You can choose how to get your items': 'Je kunt kiezen hoe je je artikelen krijgt',
  'View Information about Click & Collect': 'Bekijk informatie over afhalen in de winkel',
  'Sorry, Click & Collect is currently unavailable': 'Afhalen in de winkel kan op dit moment helaas niet',
}
