/*
 * Builds a page that shows the amount to pay and lets the user choose how the payment ends. The
 * total and the checkout id come from request headers, and the site decides the language. The
 * page's script posts INITIAL as it runs, READY once the page has loaded, and a button's
 * data-status when that button is clicked. In a browser without the React Native bridge the
 * optional call posts nothing.
 */
import { inLanguageOf } from '../assortment/words'
import { money } from '../assortment/prices'
import type { SandboxRequest } from '../core/answers'
import { html } from '../core/html'
import { countryOf, sitePage } from './frame'

/**
 * Stands for the payment service: nothing is charged, and each button ends the payment in its own way. What happened
 * goes to the app as a message.
 */
export function paymentPage(request: SandboxRequest) {
  const site = countryOf(request)
  const say = inLanguageOf(site)
  const { 'x-fhx-frontend-total': total, 'x-fhx-cid': checkout } = request.headers
  // Only the pay button carries this id. The decline button has no data-transaction, so
  // JSON.stringify drops the undefined transactionId from its message.
  const transaction = `sandbox-${String(checkout)}`
  return sitePage(
    request,
    say(['Payment', 'Betalen']),
    html`<h1>${say(['Payment', 'Betalen'])}</h1>
      <p class="lead">
        ${
          total
            ? say([`To pay: ${money(Number(total), site)}`, `Te betalen: ${money(Number(total), site)}`])
            : say(['Open this page from the checkout.', 'Open deze pagina vanuit de kassa.'])
        }
      </p>
      <button
        class="btn btn-primary"
        id="payment-submit"
        data-status="COMPLETE"
        data-transaction="${transaction}"
      >
        ${say(['Pay', 'Betalen'])}
      </button>
      <button class="btn" data-status="ERROR">${say(['Decline the payment', 'Weiger de betaling'])}</button>
      <p>
        ${say([
          'This is a test page. No money changes hands.',
          'Dit is een testpagina. Er wordt niets afgeschreven.',
        ])}
      </p>
      <script>
        const tell = (status, context) =>
          window.ReactNativeWebView?.postMessage(JSON.stringify({ data: { status, context } }))
        for (const button of document.querySelectorAll('[data-status]')) {
          const { status, transaction: transactionId } = button.dataset
          button.onclick = () => tell(status, { transactionId })
        }
        tell('INITIAL', {})
        addEventListener('load', () => tell('READY', {}))
      </script>`,
  )
}
