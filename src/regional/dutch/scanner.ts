/**
 * Supplies the Dutch for the barcode scanner, its camera problems and its questions and answers.
 * The keys here use the curly apostrophe (’), so a lookup typed with the straight one (') finds
 * nothing. Two camera problems are kept apart because their way out differs: missing permission
 * leads to the settings, whereas a device with no usable camera leads to searching for the
 * product. The last answer tells shoppers that only the number of the barcode is sent, never
 * photos or videos, so it has to be reworded if the scanner ever starts sending more than that.
 */
export const scanner = {
  Torch: 'Zaklamp',
  Information: 'Uitleg',
  'Point camera at barcode to learn more about a product':
    'Richt de camera op een barcode voor meer informatie over het product',
  'Camera access required': 'Toegang tot camera nodig',
  'Please go to settings and allow camera access to use the barcode scanner':
    'Ga naar de instellingen en geef toegang tot de camera om de barcodescanner te gebruiken',
  'Open settings': 'Open instellingen',
  'We can’t use your camera': 'We kunnen je camera niet gebruiken',
  'Your device has no camera, or it can’t be used right now. You can search for the product instead.':
    'Je apparaat heeft geen camera, of die is nu niet te gebruiken. Je kunt het product ook zoeken.',
  'Sorry! Can’t find a match.': 'Sorry! We vinden geen product.',
  'Please try scanning again, speaking to a store member or searching manually.':
    'Scan de barcode opnieuw, vraag een medewerker in de winkel om hulp of zoek zelf.',
  'Tap to scan again the barcode': 'Tik om de barcode opnieuw te scannen',
  'Type to search': 'Typ om te zoeken',
  'Tap to search product': 'Tik om het product te zoeken',
  'What can I use the scanner for?': 'Waarvoor kan ik de scanner gebruiken?',
  'Scan a barcode to go straight to the product’s page, where you find its description, its reviews and what it is free from.':
    'Scan een barcode en ga meteen naar de pagina van het product, met de beschrijving, de beoordelingen en waar het vrij van is.',
  'Why isn’t a barcode bringing up a product?': 'Waarom vindt de scanner geen product?',
  'The scanner only brings up products that Fernhall sells. Make sure that the whole barcode was scanned. If it was, we may not carry the product. Are you in one of our stores? Our staff are happy to help with product information and suggestions.':
    'De scanner vindt alleen producten die Fernhall verkoopt. Controleer of de hele barcode is gescand. Is dat zo, dan verkopen wij het product misschien niet. Ben je in een van onze winkels? Onze medewerkers helpen je graag met productinformatie en suggesties.',
  'Do you upload any photos or videos?': 'Versturen jullie foto’s of video’s?',
  'Your privacy matters to us. We don’t send any photos or videos, only the number of the barcode.':
    'Je privacy is belangrijk voor ons. We versturen geen foto’s of video’s, alleen het nummer van de barcode.',
}
