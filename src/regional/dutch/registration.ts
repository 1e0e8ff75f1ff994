/**
 * Holds the Dutch for creating an account, from the form and its errors to the confirmation. The
 * password texts only state the rules (8 characters, both letter cases, a number), so they must
 * change together with the check that enforces them. The benefits are recalculated for the euro:
 * 50 points are worth €0,50, so the 300 points for joining come to 6 × €0,50 = €3, the amount
 * promised for the first voucher. Changing one of these figures means changing the others. ' en
 * het ' keeps its outer spaces to join two texts and carries the article that 'privacybeleid'
 * needs.
 */
export const registration = {
  'Input your first name': 'Vul je voornaam in',
  'Input your first name to create your account': 'Vul je voornaam in voor je account',
  'Input your last name': 'Vul je achternaam in',
  'Input your last name to create your account': 'Vul je achternaam in voor je account',
  'Input your email address to create your account': 'Vul je e-mailadres in voor je account',
  Password: 'Wachtwoord',
  'Input a password': 'Kies een wachtwoord',
  'Input a password to create your account': 'Kies een wachtwoord voor je account',
  'Confirm password': 'Herhaal wachtwoord',
  'Input the same password again': 'Vul hetzelfde wachtwoord nog eens in',
  'Input the same password again to create your account':
    'Vul hetzelfde wachtwoord nog eens in voor je account',
  'Password needs to have at least 8 characters': 'Gebruik minstens 8 tekens',
  'Password must include at least one upper case and one lower case letter':
    'Gebruik minstens één hoofdletter en één kleine letter',
  'Password must include a number': 'Gebruik minstens één cijfer',
  "Those passwords didn't match": 'De wachtwoorden zijn niet gelijk',

  'Orchard club': 'Orchard Club',
  'Join Orchard Club today': 'Ik word nu lid van de Orchard Club',
  'Tap to join Orchard club with your new account':
    'Tik om met je nieuwe account lid te worden van de Orchard Club',
  'Tap to not join Orchard club with your registration because you already joined':
    'Tik als je al lid bent van de Orchard Club',
  'Not today': 'Nu niet',
  'Tap if you would prefer not to join Orchard club with your registration':
    'Tik als je nu geen lid wilt worden van de Orchard Club',
  'Your online account comes with:': 'Dit krijg je bij je online account:',
  '£3 towards your first money-off voucher': '€3 voor je eerste kortingsvoucher',
  '4 points for every £1 you spend with us': '€1 = 2 punten en 50 punten = €0,50 korting',
  'Quarterly money-off voucher': 'Elk kwartaal een kortingsvoucher',
  'Member-only offers and promotions': 'Aanbiedingen en acties alleen voor leden',

  'I would like to receive exclusive discounts and health news from Fernhall.':
    'Ik ontvang graag exclusieve kortingen en gezondheidsnieuws van Fernhall.',
  'Tap to accept marketing consent via email': 'Nieuws en kortingen per e-mail',
  'Tap to receive exclusive discounts and health news from Fernhall via email':
    'Tik om exclusieve kortingen en gezondheidsnieuws van Fernhall per e-mail te ontvangen',
  SMS: 'Sms',
  'Tap to accept marketing consent via SMS': 'Nieuws en kortingen per sms',
  'Tap to receive exclusive discounts and health news from Fernhall via SMS':
    'Tik om exclusieve kortingen en gezondheidsnieuws van Fernhall per sms te ontvangen',
  'OCL terms & conditions': 'Orchard Club-voorwaarden',
  ' and ': ' en het ',
  'privacy policy': 'privacybeleid',
  'Sign up': 'Account aanmaken',
  'Submits your registration form': 'Account aanmaken',
  'Tap to submit your registration': 'Tik om je account aan te maken',

  'Account Created': 'Je account is klaar',
  'Successfully registered for an account': 'Je account is aangemaakt',
  'Your Fernhall account is ready. Log in now to track orders, manage subscriptions, edit your saved addresses and loads more.':
    'Log nu in om je bestellingen te volgen, je abonnementen te beheren, je opgeslagen adressen aan te passen en nog veel meer.',
  'Click the button below to log in and begin using your account.':
    'Tik op de knop hieronder om in te loggen en je account te gebruiken.',
  "Looks like you also registered for Orchard Club. Great! Here's 300 points to get you started.":
    'Je bent nu ook lid van de Orchard Club. Mooi! Je begint met 300 punten.',
  "Also, don't forget to join Orchard Club to start earning points. We'll convert your points to coupons for you to spend.":
    'Word ook lid van de Orchard Club en spaar punten. Wij maken er coupons van die je kunt besteden.',
  "Here's 300 points to get you started with Orchard Club.": 'Je begint bij de Orchard Club met 300 punten.',
  'Log in': 'Inloggen',
  'Tap to navigate to the log in screen': 'Tik om in te loggen',

  'Making it easier to shop': 'Makkelijker winkelen',
  'Track your online orders and sign up for our Orchard Club scheme to receive rewards and exclusive offers':
    'Volg je online bestellingen en word lid van de Orchard Club voor beloningen en exclusieve aanbiedingen',
  'Earn exclusive rewards when you register': 'Met een account krijg je exclusieve beloningen',
}
