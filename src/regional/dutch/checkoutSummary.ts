/**
 * Holds the Dutch for the checkout summary: prompts for details that are still to be filled in,
 * the consent line, and the reasons why an order failed. "Secure checkout" and "Secure Checkout"
 * are both needed, since keys are case-sensitive. The consent line is made of two entries:
 * "...akkoord met de" ends in the article that belongs to "algemene voorwaarden van Fernhall.", so
 * they must change together. The voucher message has two placeholders that nothing but their order
 * tells apart. With code ABC and a total of 20 it names ABC first and 20 second, so the Dutch must
 * keep the codes before the total.
 */
export const checkoutSummary = {
  'Secure checkout': 'Veilig afrekenen',
  'Secure Checkout': 'Veilig afrekenen',
  '+ Add your email...': '+ Vul je e-mailadres in...',
  '+ Add delivery information...': '+ Vul je bezorggegevens in...',
  '+ Add collection information...': '+ Kies waar je afhaalt...',
  Billing: 'Factuurgegevens',
  '+ Add billing address...': '+ Vul je factuuradres in...',
  'By proceeding with payment, you agree to': 'Door te betalen ga je akkoord met de',
  'Fernhall terms and conditions.': 'algemene voorwaarden van Fernhall.',
  'Payment processing timed out. Please check your internet connection and try again. If the problem persists, please contact Customer Services.':
    'Het betalen duurde te lang. Controleer je internetverbinding en probeer het opnieuw. Lukt het nog steeds niet? Neem dan contact op met de klantenservice.',
  'Your order failed to complete. Please try again, ensuring your payment details are correct.':
    'Je bestelling is niet gelukt. Controleer je betaalgegevens en probeer het opnieuw.',
  'Your order failed to complete. The following items are out of stock: %s. Please remove them from the basket and try again.':
    'Je bestelling is niet gelukt. Deze artikelen zijn uitverkocht: %s. Haal ze uit je mandje en probeer het opnieuw.',
  'Your order failed to complete. The product is not available. Please remove it from the basket and try again.':
    'Je bestelling is niet gelukt. Een product is niet verkrijgbaar. Haal het uit je mandje en probeer het opnieuw.',
  'Your order failed to complete. The total is now %s. Please check your basket and try again.':
    'Je bestelling is niet gelukt. Het totaal is nu %s. Controleer je mandje en probeer het opnieuw.',
  'Your order failed to complete. These voucher codes no longer apply: %s. The total is now %s. Please try again.':
    'Je bestelling is niet gelukt. Deze kortingscodes gelden niet meer: %s. Het totaal is nu %s. Probeer het opnieuw.',
  'Your order failed to complete. The day that you chose may no longer be available. Please choose again.':
    'Je bestelling is niet gelukt. De gekozen dag is misschien niet meer beschikbaar. Maak een nieuwe keuze.',
  "Your order failed to complete. We can't get information about your basket. Please try again, ensuring you have stable internet connection.":
    'Je bestelling is niet gelukt. We kunnen je mandje niet ophalen. Controleer je internetverbinding en probeer het opnieuw.',
}
