/** These texts are for collecting an order and for finding a product in the stores. */
export const collection = {
  'Collection details': 'Afhaalgegevens',
  'Collection details form': 'Formulier met afhaalgegevens',
  'Form to fill with collection information': 'Formulier om in te vullen wie de bestelling afhaalt, en waar',
  'Adds collection details to your order': 'Voegt de afhaalgegevens toe aan je bestelling',
  'Tap to submit collection details': 'Tik om de afhaalgegevens op te slaan',
  'Please add a collection address': 'Kies een afhaalpunt',
  'Find a pickup location': 'Zoek een afhaalpunt',
  'Use my current location': 'Gebruik mijn huidige locatie',
  'No collection locations found. Please try again.': 'Geen afhaalpunten gevonden. Probeer het opnieuw.',
  'Open today %s': 'Vandaag open %s',
  'Order now, pickup %s': 'Afhalen vanaf %s',
  'See map & full store info': 'Bekijk kaart en winkelinfo',
  'Store information': 'Winkelinformatie',
  'Tap to open store information screen': 'Tik om de winkelinformatie te openen',
  'In stock in store': 'Op voorraad in de winkel',

  'We are out of stock for delivery but this item may be available in store':
    'Dit product kunnen we nu niet bezorgen, maar misschien ligt het nog in een winkel',
  'Open the find in store overlay': 'Zoek dit product in een winkel',
  'Tap to open the find in store overlay': 'Tik om dit product in een winkel te zoeken',
  'Change store': 'Andere winkel',
  'Change your find in store option': 'Kies een andere winkel',
  'Tap to change your find in store option': 'Tik om een andere winkel te kiezen',
  'Use current location': 'Gebruik huidige locatie',
  'In stock in store today': 'Vandaag op voorraad in de winkel',
  "We couldn't find out where you are. Try a town or postcode.":
    'We konden niet bepalen waar je bent. Probeer een plaats of postcode.',
}
