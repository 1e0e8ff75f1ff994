/**
 * Gives the Dutch for stepping through a questionnaire. One minute and several minutes have
 * separate entries, as "minuut" becomes "minuten". In "Vraag %s van %s" the current question comes
 * before the total, as in "Vraag 2 van 5", and the placeholders must stay in that order.
 */
export const guidedSelling = {
  'Go Back': 'Terug',
  'Next Question': 'Volgende',
  'Question %s of %s': 'Vraag %s van %s',
  'Takes about %s minute': 'Duurt ongeveer %s minuut',
  'Takes about %s minutes': 'Duurt ongeveer %s minuten',
}
