/**
 * Supplies the Dutch texts for permissions, payment cards and favourites, which `dutch` merges
 * with the other features into one flat map. The English template is the key, so a changed English
 * text finds its Dutch one only if the key here changes with it. General words such as `Yes` and
 * `Delete` therefore hold wherever the app uses them, not just on these screens. "Remove card"
 * becomes the command "Kaart verwijderen", while "Remove card ending in %s" becomes "Verwijdert de
 * kaart...", which tells what the action does. "Card ending in" has no placeholder, so its Dutch
 * also stops where the digits can follow.
 */
export const account = {
  Permissions: 'Toestemmingen',
  'Push notifications': 'Pushmeldingen',
  'Location services': 'Locatie',
  'Version %s': 'Versie %s',

  'No payment cards': 'Geen betaalkaarten',
  'Add a card to pay faster next time': 'Voeg een kaart toe en reken voortaan sneller af',
  'Loading cards': 'Kaarten laden',
  'Fetching existing cards on your account': 'Haalt de kaarten van je account op',
  'Exp: %s': 'Geldig t/m %s',
  'Preferred payment method': 'Voorkeurskaart',
  'Set default payment card': 'Voorkeurskaart instellen',
  'Select to make this your default card at checkout': 'Kies deze kaart als eerste bij het afrekenen',
  'Preferred card': 'Voorkeurskaart',
  'Set card ending in %s as your preferred payment method?':
    'Wil je voortaan standaard betalen met de kaart die eindigt op %s?',
  'Remove card': 'Kaart verwijderen',
  'Card ending in': 'Kaart die eindigt op',
  'Remove card ending in %s': 'Verwijdert de kaart die eindigt op %s',
  'Remove card ending in %s from your account?':
    'Wil je de kaart die eindigt op %s uit je account verwijderen?',
  Yes: 'Ja',
  'Add card': 'Kaart toevoegen',
  'Failed to remove payment method': 'De kaart kon niet worden verwijderd',
  'Failed to update preferred payment method': 'De voorkeurskaart kon niet worden gewijzigd',
  'Failed to add new payment method': 'De kaart kon niet worden toegevoegd',

  Delete: 'Verwijderen',

  'No items in your favourites': 'Je hebt nog geen favorieten',
  'Tap the heart icon on a product to add it to your favourites':
    'Tik op het hartje bij een product om het hier te bewaren',
}
