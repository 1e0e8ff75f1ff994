/**
 * Translates reading, searching, filtering, reporting and writing reviews, and also the alerts for
 * products that are out of stock. Ratings count up to a fixed 5, while the star rows take two
 * values in order: 4 and 60 give 'Beoordelingen met 4 sterren: 60 procent', and a single star has
 * its own entry. The two out-of-stock texts suit different shoppers: one asks them to sign in
 * first, the other lets them create an alert and promises that the email address serves only for
 * that. That promise and the disclaimer on health advice make statements to shoppers, so keep
 * their meaning when rewording.
 */
export const reviews = {
  Anonymous: 'Anoniem',
  Report: 'Melden',
  'Button to report this review': 'Knop om deze beoordeling te melden',
  'Tap to report this review': 'Tik om deze beoordeling te melden',
  'You reported this review': 'Je hebt deze beoordeling gemeld',
  Useful: 'Nuttig',
  'Not useful': 'Niet nuttig',
  'Button to vote this review as useful': 'Knop om deze beoordeling nuttig te vinden',
  'Tap to vote this review as useful': 'Tik als je deze beoordeling nuttig vindt',
  'Button to vote this review as not useful': 'Knop om deze beoordeling niet nuttig te vinden',
  'Tap to vote this review as not useful': 'Tik als je deze beoordeling niet nuttig vindt',

  'The subjective customer reviews below are only moderated for offensive content. They are no medical or health advice and should not be relied on as such. Fernhall does not endorse them. Please ask a health professional about your health, and whether a product suits you. Products are not medicinal unless stated otherwise.':
    'De onderstaande klantbeoordelingen zijn persoonlijk en worden alleen gecontroleerd op kwetsende inhoud. Ze zijn geen medisch advies of gezondheidsadvies en je kunt er niet op vertrouwen als zodanig. Fernhall onderschrijft ze niet. Vraag een zorgverlener om raad over je gezondheid, en of een product bij je past. Producten zijn geen geneesmiddelen, tenzij dat erbij staat.',
  'Press to find out more': 'Tik voor meer informatie',
  '%s out of 5': '%s van de 5',
  'Based on %s review': 'Gebaseerd op %s beoordeling',
  'Based on %s reviews': 'Gebaseerd op %s beoordelingen',
  'Write a review': 'Schrijf een beoordeling',
  'Customer Rating': 'Beoordeling door klanten',
  'Reviews with %s star - %s percentage': 'Beoordelingen met %s ster: %s procent',
  'Reviews with %s stars - %s percentage': 'Beoordelingen met %s sterren: %s procent',

  'Pros mentioned': 'Genoemde pluspunten',
  'Button to select a pro to filter reviews by': 'Knop om beoordelingen op een pluspunt te filteren',
  'Selects a pro to filter reviews by': 'Toont alleen beoordelingen met dit pluspunt',
  'Cons mentioned': 'Genoemde minpunten',
  'Button to select a con to filter reviews by': 'Knop om beoordelingen op een minpunt te filteren',
  'Selects a con to filter reviews by': 'Toont alleen beoordelingen met dit minpunt',
  'Search by keyword or phrase': 'Zoek op een woord of zin',
  'Reviews search input': 'Zoekveld voor beoordelingen',
  'Search for reviews with a keyword or phrase': 'Zoek beoordelingen met een woord of zin',
  "Showing reviews for the search '%s'": 'Beoordelingen met ‘%s’',
  'Clear search': 'Zoekopdracht wissen',
  'Select a sorting option': 'Kies een volgorde',
  'Opens the options to sort the current list of reviews':
    'Opent de opties om deze beoordelingen te sorteren',
  'Sort reviews': 'Beoordelingen sorteren',
  'Update sort': 'Sorteren',
  'Select a filter option': 'Kies een filter',
  'Opens the options to filter the current list of reviews':
    'Opent de opties om deze beoordelingen te filteren',
  'Filter reviews': 'Beoordelingen filteren',
  'Update filter': 'Filteren',
  'No reviews': 'Geen beoordelingen',
  'It looks like there are no reviews for this product yet':
    'Er lijken nog geen beoordelingen van dit product te zijn',
  'There are no reviews to show for this product': 'Er zijn geen beoordelingen van dit product om te tonen',
  'Would you like to leave a review yourself? One month after purchasing the product, you will receive an email asking you to leave a review.':
    'Wil je zelf een beoordeling achterlaten? Een maand na aankoop van het product krijg je een e-mail met de vraag om een beoordeling te schrijven.',

  'Overall Rating': 'Algemene beoordeling',
  'Review Title': 'Titel van je beoordeling',
  'Example: Great features!': 'Voorbeeld: Geweldig product!',
  'Write a review title': 'Schrijf een titel voor je beoordeling',
  Review: 'Beoordeling',
  'Example: I bought this a month ago and I am so happy that I did it ...':
    'Voorbeeld: Ik heb dit een maand geleden gekocht en ben er zo blij mee ...',
  'Write a review text': 'Schrijf de tekst van je beoordeling',
  Nickname: 'Bijnaam',
  'Example: bob27': 'Voorbeeld: bob27',
  'Enter your nickname': 'Vul je bijnaam in',
  'Example: %s': 'Voorbeeld: %s',
  'Enter your email address': 'Vul je e-mailadres in',
  'You must agree with the terms & conditions': 'Je moet akkoord gaan met de voorwaarden',
  'You may receive emails regarding this submission. Any emails will include the ability to opt-out of future communications.':
    'Je kunt e-mails ontvangen over deze beoordeling. In elke e-mail kun je je afmelden voor verdere berichten.',
  Submit: 'Verzenden',
  'Submit your review': 'Verzend je beoordeling',
  'Your review was submitted!': 'Je beoordeling is verzonden!',
  'Thank you!': 'Bedankt!',
  'You have already submitted a review.': 'Je hebt al een beoordeling ingestuurd.',
  'There was a problem trying to load the data for this page, please try again later':
    'Er ging iets mis op deze pagina, probeer het later opnieuw',

  'We are sorry, we are out of stock at the moment. Create an account or sign in to create a alert.\n\nWe will notify you as soon as we have more in stock.':
    'Sorry, dit product is nu uitverkocht. Maak een account aan of log in om een melding aan te maken.\n\nWe laten het je weten zodra het weer op voorraad is.',
  'We are sorry, we are out of stock at the moment. Create an alert and we notify you as soon as we have more in stock.\n\nWe will only use your email address for this purpose.':
    'Sorry, dit product is nu uitverkocht. Maak een melding aan en we laten het je weten zodra het weer op voorraad is.\n\nWe gebruiken je e-mailadres alleen hiervoor.',
  'Tap to navigate to the sign in screen': 'Tik om in te loggen',
  'Create alert': 'Melding aanmaken',
  'We will notify you as soon as we have more in stock.':
    'We laten het je weten zodra het weer op voorraad is.',
  'Tap to create notification': 'Tik om een melding aan te maken',

  'Input text to insert the email to be registered': 'Typ het e-mailadres dat we mogen gebruiken',
}
