// These texts belong to the payment service, so they are not among the app's translations.
const english = {
  methods: 'How would you like to pay?',
  newCard: 'Add a card to your account',
  pay: 'Pay',
  saveCard: 'Save card',
  keepCard: 'Keep this card for next time',
  keptForSubscription: 'We keep your card for your subscription.',
  cancel: 'Cancel',
  close: 'Close',
  busy: 'One moment…',
  test: 'This is a test, no money changes hands. The bank:',
  outcomes: {
    accept: 'agrees',
    confirm: 'asks you to confirm',
    wait: 'takes its time',
    refuse: 'refuses',
    fail: 'cannot be reached',
  },
  question: 'Your bank asks whether it is you who is paying.',
  yes: 'Yes, it is me',
  no: 'No',
  refused: 'The bank has refused',
}

const dutch: typeof english = {
  methods: 'Hoe wil je betalen?',
  newCard: 'Voeg een kaart toe aan je account',
  pay: 'Betaal',
  saveCard: 'Kaart opslaan',
  keepCard: 'Bewaar deze kaart voor de volgende keer',
  keptForSubscription: 'We bewaren je kaart voor je abonnement.',
  cancel: 'Annuleren',
  close: 'Sluiten',
  busy: 'Een moment…',
  test: 'Dit is een test, er wordt niets afgeschreven. De bank:',
  outcomes: {
    accept: 'gaat akkoord',
    confirm: 'vraagt je om een bevestiging',
    wait: 'neemt de tijd',
    refuse: 'weigert',
    fail: 'is niet bereikbaar',
  },
  question: 'Je bank vraagt of jij het bent die betaalt.',
  yes: 'Ja, dat ben ik',
  no: 'Nee',
  refused: 'De bank heeft geweigerd',
}

export type SheetTexts = typeof english

export const sheetTexts = (language: string): SheetTexts => (language === 'nl' ? dutch : english)
