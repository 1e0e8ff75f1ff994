/**
 * Translates the welcome slides, from the first greeting through tracking and notification
 * preferences to joining the Orchard Club and logging in. The \n\n inside a long text separates
 * its paragraphs and belongs to the key as much as the words do, so a key without it is a
 * different key. '\nRead our ' and '\nprivacy policy' are fragments that start on a new line, and
 * the first ends in a space to keep the next word apart. The joining benefit is a %s here, so €3
 * gives 'punten ter waarde van €3'. 'Welcome' also stands in the screens table, with the same
 * Dutch; keep the two equal.
 */
export const onboarding = {
  Welcome: 'Welkom',
  "Welcome to the Fernhall app, the UK's leading health and wellness destination. Start your wellness journey today.":
    'Welkom in de app van Fernhall, dé plek voor alles wat met gezondheid en verzorging te maken heeft. Begin vandaag nog met goed voor jezelf zorgen.',
  'Get started': 'Aan de slag',
  'Tap to get started with onboarding': 'Tik om te beginnen',
  'Navigate to the next slide to start setting preferences for the app':
    'Ga naar de volgende pagina om je voorkeuren voor de app in te stellen',

  'Personalising your experience': 'Een app die bij je past',
  'Set your app tracking preferences': 'Stel je voorkeuren voor tracking in',
  "We'd like to give you the most personalised experience, and ads that are more to your taste.\n\nAllowing this doesn't give us access to any new types of information.":
    'We willen de app zo persoonlijk mogelijk maken, met advertenties die beter bij je passen.\n\nAls je dit toestaat, krijgen we geen toegang tot nieuwe soorten gegevens.',
  'Set app tracking preferences': 'Trackingvoorkeuren instellen',
  'Tap to set app tracking preferences': 'Tik om je trackingvoorkeuren in te stellen',
  'It will open a dialog to ask whether you want to allow app tracking or not':
    'Er wordt gevraagd of je tracking door de app toestaat',

  "Let's keep in touch": 'Laten we contact houden',
  'Set notification preferences': 'Meldingen instellen',
  "Don't miss out on app-exclusive offers and the latest updates, products and content.\n\nPlease allow notifications, so that we can tell you about the things you like.":
    'Mis geen enkele aanbieding die alleen in de app te vinden is, en geen nieuws, nieuwe producten en artikelen.\n\nSta meldingen toe, dan vertellen we je over de dingen die je leuk vindt.',
  'Tap to set notification preferences': 'Tik om je meldingen in te stellen',
  'It will open a dialog to ask whether you want to allow push notifications':
    'Er wordt gevraagd of je pushmeldingen toestaat',
  '\nRead our ': '\nLees ons ',
  '\nprivacy policy': '\nprivacybeleid',
  'Navigate to read our privacy policy': 'Lees ons privacybeleid',
  'Tap to navigate to privacy policy': 'Tik om het privacybeleid te openen',

  'Collect points when you shop and turn them into money-off vouchers.\n\nMembers also get exclusive member-only offers, and %s worth of points for joining.':
    'Spaar punten als je winkelt en wissel ze in voor kortingsvouchers.\n\nLeden krijgen ook exclusieve ledenaanbiedingen, en punten ter waarde van %s als welkomstcadeau.',
  Continue: 'Doorgaan',
  'Tap to get continue with onboarding': 'Tik om verder te gaan',
  'Navigate to the next slide to continue setting preferences for the app':
    'Ga naar de volgende pagina met voorkeuren voor de app',
  'Navigate to in store OCL': 'Lid geworden in de winkel',
  'Tap to view in store OCL guide': 'Tik voor uitleg over lid worden in de winkel',
  'Already joined in store?': 'Al lid geworden in de winkel?',
  "If you joined in store, your points are linked automatically as soon as you create an online account.\n\nPlease use the same e-mail address and name that you gave in store.\n\nIf anything doesn't work, our Help Centre is there for you.":
    'Ben je in de winkel lid geworden? Dan worden je punten automatisch gekoppeld zodra je online een account aanmaakt.\n\nGebruik wel hetzelfde e-mailadres en dezelfde naam als in de winkel.\n\nLukt er iets niet? Ons helpcentrum staat voor je klaar.',
  'Tap to continue': 'Tik om verder te gaan',
  'Continues onboarding slides': 'Gaat naar de volgende pagina',

  'With an online account we save your details for a faster checkout. You can also track your orders, see your order history and access your Orchard Club account.':
    'Met een online account bewaren we je gegevens, zodat je sneller afrekent. Je kunt ook je bestellingen volgen, eerdere bestellingen terugzien en je Orchard Club-account openen.',
  'Tap to create an account': 'Tik om een account aan te maken',
  'Creates an account with Fernhall': 'Maakt een account bij Fernhall aan',
  'Tap to log in': 'Tik om in te loggen',
  'Log in with the inputted email': 'Log in met het ingevulde e-mailadres',
  'Continue as guest': 'Doorgaan als gast',

  'Opens link to promotional content': 'Opent de actie',
  'T&C apply': 'Voorwaarden van toepassing',
  'Use in store': 'Gebruik in de winkel',
}
