/*
 * Builds two pages that ask a shopper to confirm an e-mail address, one after signing in and one
 * after registering. Both come from `verification` and differ only in their name, heading and
 * explanation. From there the shopper can sign in, or go back and continue shopping.
 */
import type { Words } from '../../core/words'
import { closeHead } from '../blocks'
import type { Page } from '../types'
import {
  buttonauth,
  buttonlink,
  container,
  events,
  iconwidget,
  scrollview,
  spacing,
  text,
  title,
} from '../widgets'

/**
 * The texts stay pairs until `content` runs, so a page is made once and still speaks the language
 * of each visit.
 */
const verification = (name: string, heading: Words, explanation: Words): Page => ({
  name,
  // The sign-in button only starts the login. The `events` widget turns its completion into
  // `goBack`, and without it the shopper would stay on this page afterwards.
  content: ({ say }) => [
    closeHead(''),
    // After signing in from here the shopper returns to the previous page.
    events({ subscribe: 'loginComplete', emit: 'goBack' }),
    scrollview(
      container(
        { margin: { top: 32, bottom: 32 } },
        iconwidget({
          icon: { type: 'Envelope', color: { light: '#00594c', dark: '#00594c' } },
          size: 48,
          background: { type: 'Circular', color: { light: '#e3f2cc', dark: '#b7d96a' } },
        }),
        spacing({ size: 'L' }),
        title({ text: say(heading), size: 'h2', align: 'center' }),
        text({ text: say(explanation), align: 'center' }),
        spacing({ size: 'M' }),
        text({
          text: say([
            'Nothing there? Look in the folder for unwanted mail.',
            'Niets gekregen? Kijk ook bij je ongewenste e-mail.',
          ]),
          size: 'sm',
          align: 'center',
        }),
        spacing({ size: 'L' }),
        buttonauth({ text: say(['Sign in', 'Inloggen']), action: 'login' }),
        spacing({ size: 'S' }),
        buttonlink({
          text: say(['Continue shopping', 'Verder winkelen']),
          type: 'secondary',
          variant: 'outlined',
          action: { type: 'goBack' },
        }),
      ),
    ),
  ],
})

export const afterSignIn = verification(
  'Verify Email After Sign In',
  ['One more step', 'Nog één stap'],
  [
    'We have sent you an e-mail. Open the link in it to confirm your address, and then sign in.',
    'We hebben je een e-mail gestuurd. Open de link om je adres te bevestigen en log daarna in.',
  ],
)

/**
 * The explanation mentions the earlier orders because they are the reason for the check: opening
 * the link shows that the address belongs to the shopper.
 */
export const afterRegistration = verification(
  'Verify Email After Registration',
  ['Welcome back', 'Welkom terug'],
  [
    'You have ordered with this address before. To keep those orders safe, open the link that we have just sent you, and then sign in.',
    'Met dit adres heb je al eens besteld. Open de link die we je net hebben gestuurd, dan weten we dat jij het bent. Log daarna in.',
  ],
)
