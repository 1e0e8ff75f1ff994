/**
 * Holds the Dutch for points, vouchers, cards and joining the Orchard Club. Amounts written into a
 * text are part of the translation and can differ from the key: £1 for 4 points becomes one euro
 * for 2 points, which has to agree with the rate in the registration texts. The 300 bonus points
 * are fixed text as well, in two entries here. Spaces and \n count as part of a key, so 'I accept
 * the Orchard Club membership ' needs its final space, and its Dutch ends in one so that words can
 * follow. With 1 and €5, the singular reads 'Nog 1 punt tot een voucher van €5'.
 */
export const loyalty = {
  'My points summary': 'Mijn punten',
  'Your current total': 'Je saldo',
  point: 'punt',
  points: 'punten',
  'next voucher': 'volgende voucher',
  'You need a minimum of %s points to redeem a voucher': 'Voor een voucher heb je minstens %s punten nodig',
  'Collect %s more point to get a %s voucher': 'Nog %s punt tot een voucher van %s',
  'Collect %s more points to get a %s voucher': 'Nog %s punten tot een voucher van %s',
  'Any points from online orders will be added once your order is shipped':
    'Punten van online bestellingen komen erbij zodra je bestelling is verzonden',

  'My rewards vouchers': 'Mijn vouchers',
  'Your rewards vouchers from OCL listed below': 'Hieronder staan je vouchers van de Orchard Club',
  Active: 'Actief',
  'Used/Expired': 'Gebruikt / verlopen',
  'You have no available vouchers': 'Je hebt geen vouchers om te gebruiken',
  'You have no used/expired vouchers': 'Je hebt geen gebruikte of verlopen vouchers',
  Value: 'Waarde',
  Number: 'Nummer',
  Date: 'Datum',
  Status: 'Status',
  Available: 'Geldig',
  Used: 'Gebruikt',

  'My rewards cards': 'Mijn kaarten',
  'Card number: %s': 'Kaartnummer: %s',
  'Orchard Club points': 'Orchard Club-punten',
  'Add your card to the wallet': 'Zet je kaart in de wallet',

  'OCL Joining benefit': 'Voordeel van de Orchard Club',
  '300 bonus points when you join!': '300 bonuspunten als je lid wordt!',
  'Collect 4 points for every £1 you spend': 'Spaar 2 punten voor elke euro die je uitgeeft',
  'Convert your points into coupons': 'Wissel je punten in voor coupons',
  'Exclusive offers': 'Exclusieve aanbiedingen',
  'Tap to find out more about OCL': 'Tik voor meer over de Orchard Club',
  'Navigate to a screen with more OCL information': 'Gaat naar meer informatie over de Orchard Club',

  'Orchard Club is our in-store and online loyalty programme where you collect points with every purchase and we will convert them into money off vouchers.':
    'De Orchard Club is ons spaarprogramma voor in de winkel en online. Je spaart punten bij elke aankoop en wij maken er kortingsvouchers van.',
  'How Orchard Club works': 'Zo werkt de Orchard Club',
  'Orchard Club FAQs': 'Veelgestelde vragen',
  'I accept the Orchard Club membership ': 'Ik ga akkoord met de ',
  'I accept the Orchard Club membership terms & conditions': 'Ik ga akkoord met de Orchard Club-voorwaarden',
  'Tap to navigate to Orchard Club terms & conditions': 'Tik om de voorwaarden van de Orchard Club te lezen',
  'Orchard Club terms & conditions link': 'Link naar de voorwaarden van de Orchard Club',
  'Join Orchard Club': 'Word lid',
  'Button to signup for Orchard Club': 'Word lid van de Orchard Club',
  'Takes you to a screen to join Orchard Club': 'Meldt je aan bij de Orchard Club',

  'Welcome to\nOrchard Club!': 'Welkom bij de\nOrchard Club!',
  'Successfully signed up for Orchard Club': 'Je bent lid van de Orchard Club',
  "We've set up your card\nand added your bonus 300 points":
    'Je kaart staat klaar,\nmet 300 bonuspunten erop',
  'In order to start using your card, we just need to sign you out of your account and log you back in.':
    'Om je kaart te gebruiken, hoef je alleen nog even uit en weer in te loggen.',
  'Tap to sign out and navigate to the log in screen': 'Tik om uit te loggen en opnieuw in te loggen',

  'Tap to accept or not accept the orchard club terms and conditions':
    'Ga wel of niet akkoord met de voorwaarden van de Orchard Club',
  'Orchard club terms and conditions acceptance checkbox':
    'Aankruisvak voor de voorwaarden van de Orchard Club',
  'Tap to join Orchard club': 'Tik om lid te worden van de Orchard Club',
  'Submits the Orchard club registration form': 'Verstuurt je aanmelding voor de Orchard Club',
  'in vouchers': 'aan vouchers',
  'Navigates to my Orchard Club screen': 'Gaat naar mijn Orchard Club',
  'Tap to navigate to your Orchard Club screen': 'Tik om je Orchard Club te openen',
}
