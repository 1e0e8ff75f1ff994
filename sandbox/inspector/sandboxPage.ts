/*
 * Renders the control page from the state that is current when sandboxPage is called: the lateness
 * switch, the flags and the two traffic lists. Newer requests and events therefore show only after
 * a reload. The inline script sends changes back: a reset reloads the page afterwards, while one
 * change handler on the whole document serves the checkbox and the selects, and tells them apart
 * by the target's id.
 */
import { DecisionKeys } from '../../src/analytics/decisionKeys'
import { basketHints } from '../baskets/hints'
import { html, page } from '../core/html'
import { areAnswersLate } from './lateness'
import { events, requests } from './traffic'
import { flags, variationsOf } from '../flags/flags'

/**
 * Cuts off the flag's name and two underscores by length, without checking that they are there.
 * For a flag "tips", "tips__variation" loses six characters and shows as "on", "tips__b" shows as
 * "b", and null shows as "off".
 */
const variationName = (flag: string, variation: string | null) => {
  const name = variation?.slice(`${flag}__`.length) ?? 'off'
  return name === 'variation' ? 'on' : name
}

/**
 * The select's name is the flag's key, which the script sends as the property to change. An option
 * cannot hold null, so null becomes an empty value here and the script turns it back.
 */
const flagChoice = ([name, flag]: [string, string]) =>
  html`<label>
    <span>${name.toLowerCase().replaceAll('_', ' ')}</span>
    <select name="${flag}">
      ${[...variationsOf(flag), null].map(
        (variation) =>
          html`<option value="${variation ?? ''}" ${variation === flags.current[flag] && html`selected`}>
            ${variationName(flag, variation)}
          </option>`,
      )}
    </select>
  </label>`

/**
 * JSON.stringify throws on a cycle or a BigInt. The callers run inside the try of latest, which
 * catches that.
 */
const entry = (at: string, title: string, details: unknown) =>
  html`<details>
    <summary><small>${new Date(at).toLocaleTimeString('en-GB')}</small> ${title}</summary>
    <pre>${JSON.stringify(details, null, 2)}</pre>
  </details>`

/**
 * The slice makes a copy, so reverse leaves the shared list in its order. Of 45 records, this
 * shows the 45th down to the 16th. The try sits inside the map, so a bad record costs its own row
 * and not the page.
 */
const latest = <T>(list: T[], show: (record: T) => ReturnType<typeof html>) =>
  list.length
    ? list
        .slice(-30)
        .reverse()
        .map((record) => {
          // A record can hold anything, including values that cannot be displayed.
          try {
            return show(record)
          } catch (failure) {
            return html`<p>A record that cannot be shown: ${String(failure)}</p>`
          }
        })
    : html`<p>None yet.</p>`

/** This is the control page for people. Scripts call the same addresses as its controls do. */
export const sandboxPage = () =>
  page(
    'Sandbox',
    html`<h1>Sandbox</h1>
      <p>
        Starting afresh forgets everything that shoppers did, and puts the switches back.
        <a href="/">Open the app</a>
      </p>
      <button id="reset">Start afresh</button>
      <label>
        <span>Hold answers back at random, for up to 5 seconds</span>
        <input type="checkbox" id="lateness" ${areAnswersLate.current && html`checked`} />
      </label>
      <details>
        <summary><h2>Flags</h2></summary>
        ${Object.entries(DecisionKeys).map(flagChoice)}
      </details>
      <details>
        <summary><h2>For the basket</h2></summary>
        ${basketHints()}
      </details>
      <h2>Last requests</h2>
      ${latest(requests.current, ({ at, method, path, operationName, status, ...more }) =>
        entry(at, `${status ?? '…'} ${method} ${operationName ?? path}`, more),
      )}
      <h2>Last events</h2>
      ${latest(events.current, ({ at, service, call, arguments: [first, ...more] }) =>
        entry(at, `${service}: ${call} ${typeof first === 'string' ? first : ''}`, [first, ...more]),
      )}
      <script>
        const send = (method, address, body) => fetch(address, { method, body })
        document.getElementById('reset').onclick = () =>
          send('POST', '/sandbox/reset').then(() => location.reload())
        document.onchange = ({ target }) =>
          target.id === 'lateness'
            ? send('PUT', '/sandbox/lateness', target.checked)
            : send('PUT', '/sandbox/flags', JSON.stringify({ [target.name]: target.value || null }))
      </script>`,
  )
