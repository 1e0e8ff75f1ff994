import { expect, type Page } from '@playwright/test'
import { dataFileOf, defaultFlags } from '../sandbox/flags/flags'
import { DecisionKeys } from '../src/analytics/decisionKeys'
import { openCheckout, returning, signInAs, test } from './shopper'

async function openCheckoutAsEmma(page: Page) {
  await returning(page)
  await page.goto('/my-account')
  await signInAs(page, 'Emma Clarke')
  await expect(page.getByText('Sign out')).toBeVisible()
  await openCheckout(page)
}

/** Goes from an empty basket to the retailer's payment page, with the shopper's saved address. */
async function openPaymentPage(page: Page) {
  await openCheckoutAsEmma(page)
  await expect(page.getByText(/^14 Meadowsweet Lane/)).toHaveCount(2)
  await page.getByText('Pay now').click()
  return page.frameLocator('[data-testid=payment-page]')
}

test('an order is paid, confirmed and out of the basket', async ({ page }) => {
  const payment = await openPaymentPage(page)
  await payment.getByRole('button', { name: /^Pay £/ }).click()
  await expect(page.getByText('Order confirmed!')).toBeVisible()
  await expect(page.getByText('Order number')).toBeVisible()
  await page.getByText('Continue shopping').click()
  await page.getByTestId('basket-tab-button').click()
  await expect(page.getByText('Your basket is empty')).toBeVisible()
})

test('a declined payment can be tried again, and an order is found that the page never reported', async ({
  page,
}) => {
  const payment = await openPaymentPage(page)
  await payment.getByRole('combobox').selectOption('declined')
  await payment.getByRole('button', { name: /^Pay £/ }).click()
  await expect(page.getByText(/^Your order failed to complete/)).toBeVisible()

  await page.getByText('Pay now').click()
  await payment.getByRole('combobox').selectOption('unheard')
  await payment.getByRole('button', { name: /^Pay £/ }).click()
  await expect(payment.getByText('Thank you!')).toBeVisible()
  await page.getByLabel('Close').last().click()
  await expect(page.getByText('Order confirmed!')).toBeVisible()
})

test('on the payment sheet a refusal can be tried again, and the order is paid once', async ({ page }) => {
  const json = dataFileOf({ ...defaultFlags(), [DecisionKeys.ENABLE_WEB_PAYMENT]: null })
  await page.route('**/flags/*.json*', (route) => route.fulfill({ json }))
  const writes: string[] = []
  page.on('request', (request) => {
    const [, name] =
      /"query":"mutation (\w*(?:Payment|Submit|Rollback)\w*)/.exec(request.postData() ?? '') ?? []
    if (name) writes.push(name)
  })
  await openCheckoutAsEmma(page)
  await expect(page.getByText(/^14 Meadowsweet Lane/)).toHaveCount(2)
  const sheet = page.getByRole('dialog', { name: 'Fernhall' })
  const payOnSheet = async (bank: string) => {
    await page.getByText('Pay now').click()
    await sheet.getByRole('combobox').selectOption(bank)
    await sheet.getByRole('button', { name: /^Pay £/ }).click()
  }

  await payOnSheet('refuse')
  await expect(page.getByText(/^Your order failed to complete/)).toBeVisible()
  // Nothing has been authorised yet, so there is nothing that the payment service could give back.
  await payOnSheet('confirm')
  await sheet.getByText('Yes, it is me').waitFor()
  const refusal = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('RollbackTransaction')),
  )
  await sheet.getByLabel('Close').click()
  // The rollback is tried again with the next payment, but only if it has been answered by then.
  await refusal
  await payOnSheet('confirm')
  await sheet.getByRole('button', { name: 'Yes, it is me' }).click()
  await expect(page.getByText('Order confirmed!')).toBeVisible()
  await expect(page.getByText('Order number')).toBeVisible()
  expect(writes).toEqual([
    'MakePayment',
    'MakePayment',
    'RollbackTransaction',
    'RollbackTransaction',
    'MakePayment',
    'ConfirmPayment',
    'SubmitPaymentDetails',
    'SubmitCheckout',
  ])
  await page.getByText('Continue shopping').click()
  await page.getByTestId('basket-tab-button').click()
  await expect(page.getByText('Your basket is empty')).toBeVisible()
})

test('an order whose payment is pending is confirmed as pending', async ({ page }) => {
  const payment = await openPaymentPage(page)
  await payment.getByRole('combobox').selectOption('pending')
  await payment.getByRole('button', { name: /^Pay £/ }).click()
  await expect(page.getByTestId('pending-confirmation-screen-title')).toBeVisible()
})

test('the towns found for click and collect come into view on a low screen', async ({ page }) => {
  await page.setViewportSize({ width: 1024, height: 768 })
  await openCheckoutAsEmma(page)
  await page.getByRole('radio', { name: /collect/i }).click()
  await page.getByText('+ Add collection information...').click()
  await page.getByTestId('locality-query-input').fill('Wren')
  await expect(page.getByTestId('scroll-waypoint-collection-search').getByText(/Wren/).last()).toBeInViewport(
    { ratio: 1 },
  )
})

test('the message about a wrong postcode comes into view on a low screen', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 500 })
  await openCheckoutAsEmma(page)
  await expect(page.getByText(/^14 Meadowsweet Lane/)).toHaveCount(2)
  await page.getByTestId('checkout-screen-summary-delivery-details').click()
  await page.getByRole('link', { name: 'Button to use a different address' }).click()
  await page.getByText(/new address/i).click()
  await page.getByText('Enter address manually').click()
  await page.getByTestId('contact-form-phone-number').fill('07700900123')
  await page.getByTestId('contact-form-house-number').fill('14 Meadowsweet Lane')
  await page.getByTestId('contact-form-town-city').fill('Wrenbury')
  await page.getByTestId('contact-form-postcode').fill('CW5')
  await page.getByText('Confirm', { exact: true }).click()
  await expect(page.getByText('Please enter a valid postcode')).toBeInViewport({ ratio: 1 })
})

test('the keyboard focus goes from the address to the delivery options and back to the checkout', async ({
  page,
}) => {
  await openCheckoutAsEmma(page)
  const delivery = page.getByTestId('checkout-screen-summary-delivery-details')
  await expect(delivery).toContainText('14 Meadowsweet Lane')
  await delivery.press('Enter')
  await page.getByRole('link', { name: 'Button to use a different address' }).press('Enter')
  await page
    .getByRole('radio', { name: /2 Orchard Rise|Tannery Yard/ })
    .first()
    .press(' ')
  await expect(page.getByRole('radio', { name: /^Standard delivery/ })).toBeVisible()
  await page.keyboard.press('Tab')
  await expect(page.getByRole('link', { name: 'Button to use a different address' })).toBeFocused()
  await page.getByRole('button', { name: 'Button to add new delivery information' }).press('Enter')
  await expect(delivery).toBeFocused()

  // The button is disabled while the totals load and the order is checked. A key press would then go elsewhere.
  const pay = page.getByTestId('checkout-screen-pay-button')
  await expect(pay).toBeEnabled()
  await pay.press('Enter')
  await expect(page.getByTestId('payment-page')).toBeVisible()
  await page.goBack()
  await expect(pay).toBeFocused()
})
