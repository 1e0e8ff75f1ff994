/**
 * Translates the help screen, with its questions by subject, its links and the shop's social
 * profiles. A placeholder may move within the Dutch sentence: "%s, FAQs" turns into "vragen over
 * %s", with the subject at the end. In "%s-profiel" the hyphen joins the inserted name to the
 * noun, as Dutch compounds require, so no space belongs there.
 */
export const help = {
  'Follow us': 'Volg ons',
  "Opens Fernhall's %s profile": 'Opent het %s-profiel van Fernhall',
  "Tap to open Fernhall's %s profile": 'Tik om het %s-profiel van Fernhall te openen',
  FAQs: 'Veelgestelde vragen',
  'Tap to navigate to this FAQ category': 'Tik om naar dit onderwerp te gaan',
  'Tap to navigate to %s, FAQs': 'Tik om naar vragen over %s te gaan',
  'Navigates to FAQ: %s': 'Gaat naar de vraag: %s',
  'Other links': 'Handige links',
  'Tap to navigate to %s': 'Tik om naar %s te gaan',
  'Call us': 'Bel ons',
  'Give feedback': 'Geef feedback',
  'It will take you to a screen to leave feedback for the app':
    'Opent een scherm waarop je feedback over de app kunt geven',
  'Tap to navigate to give feedback': 'Tik om feedback te geven',
  'Opens link to banner content': 'Opent de pagina bij deze banner',
}
