/**
 * Translates the forms for a person's name, phone number, address and billing details. Several
 * English texts may share one Dutch text: "Post code" and "Enter the post code" both become
 * "Postcode", as the Dutch names what belongs in the field, while longer hints say "Vul ... in".
 * Mind the spelling of the keys, which have "Post code" in one place and "postcode" in another.
 * Where the English speaks of a delivery address, the search hint and the form's description just
 * say "adres", so they also fit another address. The texts about adding a payment method speak of
 * "factuurgegevens", in line with the billing address beside them.
 */
export const contactDetails = {
  'Enter the first name': 'Voornaam',
  'Fill with the first name of the person who will receive the order':
    'Vul de voornaam in van wie de bestelling ontvangt',
  'Enter the last name': 'Achternaam',
  'Fill with the last name of the person who will receive the order':
    'Vul de achternaam in van wie de bestelling ontvangt',
  'Enter the phone number': 'Telefoonnummer',
  "Enter the number you'd like to use for order correspondence":
    'Vul het nummer in waarop we je over de bestelling kunnen bereiken',
  'Address line 1': 'Straat en huisnummer',
  'The first line of the address to be entered': 'Straat en huisnummer',
  'Enter your first line of address': 'Vul je straat en huisnummer in',
  'Address line 2': 'Extra adresregel',
  'The second line of the address to be entered': 'Extra adresregel',
  'Optionally add the second line of the address': 'Hier kun je een extra adresregel invullen',
  'Town/city': 'Plaats',
  'Enter the town or city': 'Plaats',
  'The city or town of the address you want the order to be sent to':
    'De plaats waar de bestelling naartoe gaat',
  'Post code': 'Postcode',
  'Enter the post code': 'Postcode',
  'Fill with the post code to where the order should be sent':
    'Vul de postcode in van het adres waar de bestelling naartoe gaat',
  'Please enter a valid postcode': 'Vul een geldige postcode in',

  'Address details': 'Adresgegevens',
  'Address details form': 'Formulier voor adresgegevens',
  'Form to fill with delivery address information': 'Vul hier de gegevens van het adres in',
  'Search your address': 'Zoek je adres',
  'Start typing your address or postcode...': 'Typ je adres of postcode...',
  'Enter your either your address or postcode': 'Je adres of postcode',
  'Start typing either your address or postcode to search for the address you want to use for delivery':
    'Typ een adres of postcode om het adres te zoeken dat je wilt gebruiken',
  'Either search for an address or enter manually': 'Zoek een adres of vul het zelf in',
  'Please enter a valid address': 'Vul een geldig adres in',
  'Enter address manually': 'Adres zelf invullen',
  'Tap to enter your address manually': 'Tik om je adres zelf in te vullen',
  'Enter your address manually': 'Vul je adres zelf in',
  'Search for another address': 'Ander adres zoeken',
  'Tap to search for another address': 'Tik om een ander adres te zoeken',
  'If you have selected the wrong address you can press this to search for a new one':
    'Zoek hiermee opnieuw als je het verkeerde adres hebt gekozen',
  'Use saved address': 'Opgeslagen adres gebruiken',
  'Button to go back to your saved addresses': 'Knop om terug te gaan naar je opgeslagen adressen',
  'Tap to go back to your saved addresses': 'Tik om terug te gaan naar je opgeslagen adressen',

  'Billing address': 'Factuuradres',
  'Billing address same as the delivery address': 'Het factuuradres is hetzelfde als het bezorgadres',
  'Tap to add the payment method': 'Tik om de factuurgegevens op te slaan',
  'Adds payment method to your checkout': 'Voegt de factuurgegevens toe aan je bestelling',
  'Tap to update your email': 'Tik om je e-mailadres aan te passen',
  'You can update the email tied to this order': 'Je kunt het e-mailadres voor deze bestelling aanpassen',
  'If you want to use a different email address, please sign out':
    'Wil je een ander e-mailadres gebruiken? Log dan eerst uit',
}
