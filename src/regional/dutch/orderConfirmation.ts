/**
 * Provides the Dutch for the page after an order, both for a completed payment and for one that
 * still waits for the bank. The waiting text has two keys that can't replace each other: one runs
 * on without a space after 'payment.', the other has line breaks and ends in a colon. The Dutch of
 * the second ends in 'naar:' too, so an email address can follow it.
 */
export const orderConfirmation = {
  'Order confirmed!': 'Bestelling geplaatst!',
  'Order confirmed': 'Bestelling geplaatst',
  'Your payment has been successful and your order has been confirmed':
    'Je betaling is gelukt en je bestelling is geplaatst',
  'Thank you for your order. You will receive an email confirmation shortly.':
    'Bedankt voor je bestelling. Je krijgt zo een bevestiging per e-mail.',
  'Thank you for your order': 'Bedankt voor je bestelling',
  'Order number': 'Bestelnummer',
  'Order email': 'Bevestiging naar',
  'Continue shopping': 'Verder winkelen',
  'Press to go back and start browsing again': 'Tik om terug te gaan en verder te kijken',
  'We are waiting for permission from your bank to complete the payment.Once your payment has been authorized, we will start processing your order.':
    'We wachten op toestemming van je bank voor de betaling. Zodra die er is, gaan we met je bestelling aan de slag.',
  'We are waiting for permission from your bank to complete the payment.\nOnce your payment has been authorized, we will start processing your order.\n\nWhen your payment is authorized,\nwe will send an email to:':
    'We wachten op toestemming van je bank voor de betaling.\nZodra die er is, gaan we met je bestelling aan de slag.\n\nDan sturen we ook\neen e-mail naar:',
}
