/*
 * Shows a survey form and, once it is sent, a word of thanks at the same address. The form names
 * no action or method, so the browser requests the page again with the answers in its query, and
 * the presence of "mark" there selects the second page. The answers are not stored.
 */
import { inLanguageOf, type Words } from '../core/words'
import type { SandboxRequest } from '../core/answers'
import { html } from '../core/html'
import { barePage, countryOf } from './frame'

/**
 * The order gives the values: with five marks, "Very good" is sent as 5 - 0 = 5 and "Very poor" as
 * 5 - 4 = 1.
 */
const marks: Words[] = [
  ['Very good', 'Heel goed'],
  ['Good', 'Goed'],
  ['Fair', 'Redelijk'],
  ['Poor', 'Slecht'],
  ['Very poor', 'Heel slecht'],
]

/** Imitates the survey of the feedback service. */
export function surveyPage(request: SandboxRequest) {
  const say = inLanguageOf(countryOf(request))
  const title = say(['What do you think of our app?', 'Wat vind je van onze app?'])
  // Only the parameter's presence counts, not its value. The radio buttons are required, so a
  // browser does not send the form without it.
  if (request.query.has('mark'))
    return barePage(
      request,
      title,
      html`<h1>${say(['Thank you!', 'Bedankt!'])}</h1>
        <p class="lead">
          ${say(['Your answer helps us to improve the app.', 'Met jouw antwoord maken we de app beter.'])}
        </p>`,
    )
  return barePage(
    request,
    title,
    html`<h1>${title}</h1>
      <form class="survey">
        <fieldset>
          <legend>${say(['How do you find it?', 'Hoe bevalt hij?'])}</legend>
          ${marks.map(
            (mark, index) =>
              html`<label>
                <input type="radio" name="mark" value="${marks.length - index}" required /> ${say(mark)}
              </label>`,
          )}
        </fieldset>
        <label>
          ${say(['What could be better? (optional)', 'Wat kan er beter? (optioneel)'])}
          <textarea name="comment" rows="5" maxlength="1000"></textarea>
        </label>
        <button class="btn btn-primary">${say(['Send', 'Versturen'])}</button>
      </form>`,
  )
}
