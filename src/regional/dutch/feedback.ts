/**
 * Covers the request for feedback and the prompt to update the app. "Sure" is "Graag" because it
 * answers the question whether someone has time, and a literal translation would not fit there.
 * The App Store and the Play Store have their own pairs of texts, one for what happens and one for
 * the tap, so a change in wording has to be made in both pairs.
 */
export const feedback = {
  'Let us know what you think!': 'Vertel ons wat je vindt!',
  "We're always working to improve the app, let us know your thoughts":
    'We maken de app steeds beter. Laat ons weten wat jij ervan vindt',
  Sure: 'Graag',
  'Navigate to give feedback': 'Feedback geven',
  'Tap to navigate to the feedback screen': 'Tik om het feedbackscherm te openen',
  'Prompt to give feedback': 'Vraag om feedback',
  'We have been working hard on the new app, do you have some time to give us feedback to improve?':
    'We hebben hard aan de nieuwe app gewerkt. Heb je even tijd om ons te vertellen wat er beter kan?',

  'Update now': 'Nu bijwerken',
  'Open the app store so you can update your app there': 'Open de App Store om de app daar bij te werken',
  'Press to update the app in the app store': 'Tik om de app in de App Store bij te werken',
  'Open the play store so you can update your app there': 'Open de Play Store om de app daar bij te werken',
  'Press to update the app in the play store': 'Tik om de app in de Play Store bij te werken',
}
