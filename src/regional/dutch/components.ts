/**
 * Provides the Dutch texts for when a page or its data fails to load. Short titles, explanations
 * and the wording for trying again are separate entries, so that each can be translated to suit
 * its place: "Probeer opnieuw" for the action itself, "Tik om het opnieuw te proberen" for the
 * hint about tapping. "Sorry!" is the same in Dutch but is listed all the same. The long English
 * keys have to match to the last full stop and apostrophe.
 */
export const components = {
  'Oops, something went wrong': 'Oeps, er is iets misgegaan',
  'Brace yourself till we get the error fixed. You can also try again or come back later':
    'We werken aan een oplossing. Probeer het opnieuw of kom later terug',
  'Something went wrong': 'Er is iets misgegaan',
  'There was a problem trying to load the data for this page, please press retry or try again later':
    'Er was een probleem bij het laden van deze pagina. Probeer het opnieuw of kom later terug',
  'Try again': 'Probeer opnieuw',
  'Tap to try again': 'Tik om het opnieuw te proberen',
  'Tap to try and load the data again, or try again later':
    'Tik om de gegevens opnieuw te laden, of probeer het later nog eens',
  'Sorry!': 'Sorry!',
  "There was an issue with this page. We've been notified and will fix it as soon as possible. Please feel free to use the rest of the app as normal.":
    'Er is een probleem met deze pagina. We hebben een melding ontvangen en lossen het zo snel mogelijk op. De rest van de app kun je gewoon gebruiken.',
}
