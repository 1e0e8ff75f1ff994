import { clockOf } from '../core/days'
import { inLanguageOf } from '../core/words'
import type { SandboxRequest } from '../core/answers'
import { html } from '../core/html'
import type { Site } from '../regions/sites'
import { barePage, countryOf } from './frame'

const OPENS = 8
const CLOSES = 20

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** Lists a day's free half hours, leaving out those that are booked or already past. */
function freeTimes(site: Site, daysFromNow: number) {
  const day = clockOf(site, daysFromNow)
  const halfHours = Array.from({ length: (CLOSES - OPENS) * 2 }, (_, index) => index)
  return halfHours
    .filter((index) => (index * 7 + day.getUTCDate() * 3) % 5 > 1)
    .map(
      (index) => new Date(new Date(day).setUTCHours(OPENS + Math.floor(index / 2), (index % 2) * 30, 0, 0)),
    )
    .filter((time) => time > clockOf(site))
}

const nextDays = (site: Site) =>
  Array.from({ length: 8 }, (_, ahead) => ({
    day: clockOf(site, ahead),
    times: freeTimes(site, ahead),
  })).filter(({ times }) => times.length > 0)

/**
 * Shows the advisors' calendar. The app relies on its class names: it hides the menu and the add-to-calendar buttons,
 * and counts an appointment when the last step is left with a single class.
 */
export function bookingPage(request: SandboxRequest) {
  const site = countryOf(request)
  const say = inLanguageOf(site)
  // Only the app sends a language. Apple does not let the site ask there once the shopper has refused to be tracked.
  const mayAsk = !/(?:^|; )(?:fhx-cookie-consent=ALL|locale=)/.test(request.headers.cookie ?? '')
  const dayName = new Intl.DateTimeFormat(`${site.language.languageCode}-${site.countryCode}`, {
    weekday: 'short',
    day: 'numeric',
    month: 'short',
    timeZone: 'UTC',
  })
  const timeName = (time: Date) => `${time.getUTCHours()}:${twoDigits(time.getUTCMinutes())}`
  const days = nextDays(site)
  return barePage(
    request,
    say(['Book a video call', 'Plan een videogesprek']),
    html`<div class="navbar">
        <ul>
          <li><a href="/site">Fernhall</a></li>
          <li><a href="/site/livechat">${say(['Live video chat', 'Videochat'])}</a></li>
        </ul>
      </div>
      ${
        mayAsk &&
        html`<p class="cookies">
          ${say(['This page uses cookies.', 'Deze pagina gebruikt cookies.'])}
          <button class="btn" data-consent>${say(['That is fine', 'Dat is goed'])}</button>
        </p>`
      }
      <form class="survey booking" novalidate>
        <section class="js-widget-step">
          <h1>${say(['When does it suit you?', 'Wanneer komt het je uit?'])}</h1>
          <p class="lead">
            ${say([
              'A video call with one of our experts takes 15 minutes and is free.',
              'Een videogesprek met een van onze experts duurt een kwartier en is gratis.',
            ])}
          </p>
          <fieldset class="chips">
            <legend>${say(['Day', 'Dag'])}</legend>
            ${days.map(
              ({ day }, index) =>
                html`<label
                  ><input type="radio" name="day" value="${index}" required /><span
                    >${dayName.format(day)}</span
                  ></label
                >`,
            )}
          </fieldset>
          ${days.map(
            ({ day, times }, index) =>
              html`<fieldset class="chips" data-day="${index}" disabled hidden>
                <legend>${say(['Time', 'Tijd'])}</legend>
                ${times.map(
                  (time) =>
                    html`<label
                      ><input
                        type="radio"
                        name="time"
                        value="${`${dayName.format(day)}, ${timeName(time)}`}"
                        required
                      /><span>${timeName(time)}</span></label
                    >`,
                )}
              </fieldset>`,
          )}
          <button type="button" class="btn btn-primary" data-to="1">${say(['Continue', 'Verder'])}</button>
        </section>
        <section class="js-widget-step ng-hide">
          <h1>${say(['Who are we going to talk to?', 'Met wie gaan we praten?'])}</h1>
          <label
            >${say(['Name', 'Naam'])}
            <input name="name" autocomplete="name" maxlength="80" required />
          </label>
          <label
            >${say(['Email', 'E-mailadres'])}
            <input type="email" name="email" autocomplete="email" maxlength="120" required />
          </label>
          <button type="button" class="btn btn-primary" data-to="2">
            ${say(['Book the call', 'Plan het gesprek'])}
          </button>
          <button type="button" class="btn" data-to="0">${say(['Another time', 'Een andere tijd'])}</button>
        </section>
        <section class="js-widget-step ng-hide">
          <h1>${say(['See you then!', 'Tot dan!'])}</h1>
          <p class="lead" data-when></p>
          <p>
            ${say([
              'The link to the call is on its way to your inbox.',
              'De link naar het gesprek is onderweg naar je inbox.',
            ])}
          </p>
          <h2>${say(['Add it to your calendar', 'Zet het in je agenda'])}</h2>
          <div class="success-box__buttons">
            <button type="button" class="btn" onclick="print()">${say(['Print', 'Afdrukken'])}</button>
          </div>
        </section>
      </form>
      <script>
        const form = document.querySelector('.booking')
        const steps = [...form.querySelectorAll('.js-widget-step')]
        form.onsubmit = () => false
        form.addEventListener('change', ({ target }) => {
          if (target.name !== 'day') return
          for (const times of form.querySelectorAll('[data-day]'))
            times.disabled = times.hidden = times.dataset.day !== target.value
        })
        for (const button of form.querySelectorAll('[data-to]'))
          button.onclick = () => {
            const at = steps.findIndex((step) => !step.classList.contains('ng-hide'))
            const to = Number(button.dataset.to)
            const inputs = [...steps[at].querySelectorAll('input')]
            if (to > at && !inputs.every((input) => input.reportValidity())) return
            form.querySelector('[data-when]').textContent = form.elements.time.value ?? ''
            steps[at].classList.add('ng-hide')
            steps[to].classList.remove('ng-hide')
            scrollTo(0, 0)
          }
        const consent = document.querySelector('[data-consent]')
        if (consent)
          consent.onclick = () => {
            document.cookie = 'fhx-cookie-consent=ALL;path=/'
            consent.parentElement.remove()
          }
      </script>`,
  )
}

/** Imitates the live chat with an advisor. The test page is for builds that are not in the app stores. */
export function liveChatPage(request: SandboxRequest, isTest: boolean) {
  const site = countryOf(request)
  const say = inLanguageOf(site)
  const hour = clockOf(site).getUTCHours()
  const isOpen = hour >= OPENS && hour < CLOSES
  return barePage(
    request,
    say(['Live video chat', 'Videochat']),
    html`<h1>${say(['Live video chat', 'Videochat'])}</h1>
      <p class="lead">
        ${
          isOpen
            ? say([
                'You are next. One of our experts will be with you in a moment.',
                'Je bent aan de beurt. Een van onze experts is zo bij je.',
              ])
            : say([
                `Our experts are here from ${OPENS}am to ${CLOSES - 12}pm. Book a time that suits you.`,
                `Onze experts zijn er van ${OPENS}.00 tot ${CLOSES}.00 uur. Plan een moment dat jou uitkomt.`,
              ])
        }
      </p>
      ${
        isTest &&
        html`<p>
          ${say(['This is a test page: nobody will answer.', 'Dit is een testpagina: er neemt niemand op.'])}
        </p>`
      }
      <a class="btn btn-primary" href="/site/book-a-call"
        >${say(['Book a video call', 'Plan een videogesprek'])}</a
      >`,
  )
}
