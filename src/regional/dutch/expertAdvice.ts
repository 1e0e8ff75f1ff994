/**
 * Contains the Dutch for the page about video consultations, including its questions and answers.
 * Some sentences are cut into pieces around a link, and their outer spaces and punctuation matter.
 * "Heb je een vraag over " and "bestellen, de Orchard Club" end in "? Kijk dan in ons
 * helpcentrum", so the question mark comes with the last piece. "Help Centre" is "helpcentrum" in
 * lower case because it follows "in ons ". Opening hours and durations stand in both key and text:
 * 8am to 8pm is 8:00 to 20:00, and 15 minutes is "een kwartier". New hours thus mean changing
 * several entries on both sides. Curly quotes are part of the keys.
 */
export const expertAdvice = {
  'Expert advice': 'Advies van experts',
  'Nutritionist advice': 'Advies van voedingsdeskundigen',
  'Book a video call': 'Plan een videogesprek',

  '15 minute consultation with our expert advisors': 'Een kwartier advies van onze experts',
  'A FREE wellness consultation from the comfort of your home':
    'GRATIS advies over je gezondheid, gewoon bij jou thuis',
  'Book an appointment': 'Maak een afspraak',
  'Live video chat now': 'Start een videochat',
  '* Advisors available: 8am-8pm': '* Onze adviseurs zijn er van 8:00 tot 20:00 uur',

  'Looking for a more in-depth consultation? Book with a Nutritionist':
    'Wil je dieper op je vraag ingaan? Praat met een voedingsdeskundige',
  'Do you have more complex goals? In a 45-minute, one-to-one virtual appointment, one of our nutritionists gives you advice on your diet, lifestyle and supplements.':
    'Heb je een doel dat meer aandacht vraagt? In een persoonlijk videogesprek van 45 minuten adviseert een van onze voedingsdeskundigen je over je voeding, je leefstijl en supplementen.',
  'Your nutritionist looks at your personal circumstances, in a call that is secure and confidential, from the comfort of your home.':
    'Je voedingsdeskundige kijkt naar jouw situatie, in een veilig en vertrouwelijk gesprek, gewoon bij jou thuis.',
  '* Service charged at a competitive rate': '* Tegen een scherp tarief',
  'Book with a Nutritionist': 'Plan een gesprek',

  'If you have a query about ': 'Heb je een vraag over ',
  'Ordering, Orchard Club': 'bestellen, de Orchard Club',
  ' or ': ' of ',
  ', you can visit our Help Centre': '? Kijk dan in ons helpcentrum',

  'How our online health & wellness consultations work': 'Zo werkt ons online gezondheidsadvies',
  'Step 1': 'Stap 1',
  'Step 2': 'Stap 2',
  'Step 3': 'Stap 3',
  // Where Dutch is spoken, advisors only talk by appointment.
  'Chat to an advisor now, or book a time that suits you in our online calendar. There are time slots from 8am to 8pm, seven days a week.':
    'Kies in onze online agenda een moment dat jou uitkomt. Dat kan zeven dagen per week, van 8:00 tot 20:00 uur.',
  "Attend your consultation through our video service. You will get a calendar invitation and a reminder, so that you won't miss it.":
    'Praat met je adviseur via onze videodienst. Je krijgt een uitnodiging voor je agenda en een herinnering, zodat je niets mist.',
  'Leave a review at the end of the call and tell us how it went.':
    'Laat na het gesprek een beoordeling achter en vertel ons hoe het ging.',

  'Our latest customer satisfaction scores': 'Dit vonden klanten van hun gesprek',
  '“So friendly and helpful. Now I know exactly which vitamins suit me.”':
    '“Zo vriendelijk en behulpzaam. Nu weet ik precies welke vitamines bij me passen.”',
  '“My advisor took the time to listen and explained everything clearly.”':
    '“Mijn adviseur nam de tijd om te luisteren en legde alles duidelijk uit.”',
  "“Great advice, and I didn't even have to leave my sofa!”":
    '“Goed advies, en ik hoefde er niet eens voor van de bank!”',

  'Frequently Asked Questions': 'Veelgestelde vragen',
  'Help Centre': 'helpcentrum',
  'How long is each video call?': 'Hoe lang duurt een videogesprek?',
  'A video call takes up to 15 minutes.': 'Een videogesprek duurt hooguit een kwartier.',
  'What can I get advice on?': 'Waarover kan ik advies krijgen?',
  'Our advisors help you with vitamins and supplements, food and special diets, sports nutrition, natural beauty and general wellbeing. They are no substitute for your doctor: if you are unwell or take medicine, please ask your doctor or pharmacist first.':
    'Onze adviseurs helpen je met vitamines en supplementen, voeding en diëten, sportvoeding, natuurlijke verzorging en alles waar je je beter door voelt. Je huisarts vervangen ze niet: ben je ziek of gebruik je medicijnen, overleg dan eerst met je huisarts of apotheker.',
  'Is your question about an order or your account? You will find the answer in our ':
    'Gaat je vraag over een bestelling of je account? Het antwoord vind je in ons ',
  'I have a question about my orders': 'Ik heb een vraag over mijn bestelling',
  'All about orders, delivery and tracking can be found in our ':
    'Alles over bestellen, bezorgen en volgen vind je in ons ',
  ', as our advisors cannot look into your orders.':
    ', want onze adviseurs kunnen je bestellingen niet inzien.',
  'Is your order on its way? Then the email that told you so holds a link to track your parcel.':
    'Is je bestelling onderweg? In de e-mail daarover staat een link om je pakket te volgen.',
  'You can also see how far each of your orders is in the app, in your account.':
    'Hoe het met je bestellingen staat, zie je ook in de app, in je account.',
  'Is something missing or damaged? Give us a call and we will put it right. You can do so from the Help Centre too.':
    'Mist er iets of is er iets beschadigd? Bel ons, dan lossen we het op. Dat kan ook vanuit het helpcentrum.',
  'I have a question about my Orchard Club card': 'Ik heb een vraag over mijn Orchard Club-kaart',
  'How to collect points and what to spend them on is explained in our ':
    'Hoe je punten spaart en wat je ermee kunt, lees je in ons ',
  'Your card, your points and your rewards are in the app, in your account.':
    'Je kaart, je punten en je beloningen vind je in de app, in je account.',
  'I have a question about Subscribe & Save': 'Ik heb een vraag over Abonneer en bespaar',
  'How subscriptions work is explained in our ': 'Hoe een abonnement werkt, lees je in ons ',
  'You can see and change your own subscriptions in the app at any time, in your account.':
    'Je eigen abonnementen bekijk en wijzig je wanneer je wilt in de app, in je account.',
  'What do I need for an online consultation?': 'Wat heb ik nodig voor een videogesprek?',
  'A phone, tablet or computer with a camera and a microphone, and a good internet connection. A quiet spot helps too.':
    'Een telefoon, tablet of computer met camera en microfoon, en een goede internetverbinding. Een rustig plekje helpt ook.',
  'Do I need to download something?': 'Moet ik iets downloaden?',
  'No. The video call opens in your browser.': 'Nee. Het videogesprek opent in je browser.',
  'Is video calling secure?': 'Is videobellen veilig?',
  'Yes. The connection is encrypted, and what you talk about stays between you and your advisor.':
    'Ja. De verbinding is versleuteld, en wat je bespreekt blijft tussen jou en je adviseur.',
  'What can I expect after I have booked?': 'Wat gebeurt er nadat ik een afspraak heb gemaakt?',
  'You will get an email that confirms your appointment, with an invitation for your calendar and the link to the call. We will also send you a reminder.':
    'Je krijgt een e-mail met de bevestiging, een uitnodiging voor je agenda en de link naar het gesprek. We sturen je ook een herinnering.',
  'Will I be seen on the video call?': 'Ben ik te zien tijdens het videogesprek?',
  'Only if you want to. You can switch off your camera at any time, and will still see and hear your advisor.':
    'Alleen als je dat wilt. Je kunt je camera altijd uitzetten. Je adviseur blijf je gewoon zien en horen.',
  'How many appointments can I make?': 'Hoeveel afspraken kan ik maken?',
  'As many as you like. They are all free.': 'Zo veel als je wilt. Ze zijn allemaal gratis.',
  'When can I book an appointment?': 'Wanneer kan ik een afspraak maken?',
  'There are time slots from 8am to 8pm, seven days a week.':
    'Je kunt zeven dagen per week terecht, van 8:00 tot 20:00 uur.',
  'Can I share my screen with the health expert?': 'Kan ik mijn scherm delen met de expert?',
  'Yes, if you join the call on a computer. Choose “Share screen” during the call.':
    'Ja, als je op een computer belt. Kies tijdens het gesprek “Scherm delen”.',
  'Can I purchase items whilst on a video call?': 'Kan ik iets bestellen tijdens het videogesprek?',
  'Yes. Your advisor can send you links to the products that you talk about, and you can order them straight away.':
    'Ja. Je adviseur kan je links sturen naar de producten waar jullie het over hebben, en die bestel je meteen.',

  '45 minute consultation COMING SOON!': 'Binnenkort: 45 minuten advies!',
  '* Charged at a competitive rate.': '* Tegen een scherp tarief.',
  'Book your 45 minute consultation with our qualified nutritionist':
    'Plan je gesprek van 45 minuten met onze gediplomeerde voedingsdeskundige',
  'Good nutrition is the key to wellness. Our nutritionists look at your personal circumstances and help you to reach your goals, in a call that is secure and confidential, from the comfort of your home.':
    'Goede voeding is de basis van je gezondheid. Onze voedingsdeskundigen kijken naar jouw situatie en helpen je je doelen te bereiken, in een veilig en vertrouwelijk gesprek, gewoon bij jou thuis.',
}
