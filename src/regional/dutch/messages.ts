/**
 * Translates the message inbox into Dutch: its headings, its empty state, and opening, deleting
 * and failing to load a message. Unread and read messages have separate entries, each with one %s
 * for the title, so a screen reader's user can hear the difference if they serve as labels.
 */
export const messages = {
  'Messages from Fernhall': 'Berichten van Fernhall',
  'Message from Fernhall': 'Bericht van Fernhall',
  'Inbox empty': 'Geen berichten',
  "You don't have any messages right now": 'Je hebt op dit moment geen berichten',
  'There are no messages in your inbox right now': 'Er zijn op dit moment geen berichten voor je',
  'Opens the unread message with the title %s': 'Opent het ongelezen bericht met de titel %s',
  'Opens the previously read message with the title %s': 'Opent het gelezen bericht met de titel %s',

  'Delete message': 'Bericht verwijderen',
  'Tap to delete this message': 'Tik om dit bericht te verwijderen',
  'This message failed to load. Please try again later.':
    'Dit bericht kon niet worden geladen. Probeer het later nog eens.',
  'Back to the inbox': 'Terug naar je berichten',
  'Press to go back to the message inbox': 'Tik om terug te gaan naar je berichten',
}
