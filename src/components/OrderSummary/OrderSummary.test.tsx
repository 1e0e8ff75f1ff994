/*
 * Checks which rows an order summary shows for given amounts, and what its two information buttons
 * do. The row cases compare the complete list of visible texts, so a missing, extra or misplaced
 * row fails. The button case replaces navigation with a mock and listens on the event bus, and the
 * last cases call `depositDescription` directly.
 */
import { render, screen, userEvent } from '@testing-library/react-native'
import { eventBus } from '@/events/eventBus'
import * as navigation from '@/navigation/service/navigationService'
import { depositDescription } from './depositDescription'
import { OrderSummary, type OrderSummaryProps } from './OrderSummary'

/** Returns all texts in order. A bare string outside a text element would already have failed the render. */
const texts = () => screen.getAllByText(/./).map((text) => [text.props.children].flat().join(''))

/**
 * Stands in the delivery row while the charge is unknown, and is also what the user presses to
 * learn more.
 */
const link = 'Calculated after selection'

// Null has to behave like a missing amount, but 0 differs in one place: a delivery charge of 0
// reads "FREE".
it.each<[string, OrderSummaryProps, string[]]>([
  ['an order without any amounts', {}, ['Subtotal', 'Delivery', link]],
  [
    'amounts that are null',
    {
      basketCount: null,
      subtotal: null,
      deliveryTotal: null,
      discount: null,
      couponTotal: null,
      total: null,
    },
    ['Subtotal', 'Delivery', link],
  ],
  [
    'amounts that are 0',
    { basketCount: 0, subtotal: 0, deliveryTotal: 0, discount: 0, couponTotal: 0, total: 0, totalDeposit: 0 },
    ['Subtotal', 'Delivery', 'FREE'],
  ],
  [
    'all amounts',
    {
      basketCount: 3,
      subtotal: 20,
      deliveryTotal: 2.5,
      discount: 4,
      couponTotal: 0.5,
      total: 18,
      isCollection: true,
    },
    [
      'Order summary (3) items',
      ...['Subtotal', '£20.00', 'Collection', '£2.50', 'Savings', '£-4.00', 'Coupons', '£-0.50'],
      ...['Total', '£20.00', '£18.00'],
    ],
  ],
  [
    'a total that equals the subtotal',
    { subtotal: 20, total: 20 },
    ['Subtotal', '£20.00', 'Delivery', link, 'Total', '£20.00'],
  ],
])('shows the right rows for %s', (_, amounts, expected) => {
  render(<OrderSummary {...amounts} />)
  expect(texts()).toEqual(expected)
})

// The second render hides the amount, and the text is read before the fade has ended.
it('keeps showing the last subtotal, not "FREE", while its row fades out', () => {
  const { rerender } = render(<OrderSummary subtotal={20} />)
  rerender(<OrderSummary subtotal={0} />)
  expect(texts()).toContain('£20.00')
})

// No bottom sheet is mounted here, so the test renders the element that the event carries and
// looks for the texts in that.
it('explains deposits in the bottom sheet, and delivery on a screen of its own', async () => {
  const navigate = jest.spyOn(navigation, 'navigate').mockReturnValue(undefined)
  const sheet = jest.fn()
  eventBus.subscribe('toggleBottomSheet', sheet)
  render(<OrderSummary totalDeposit="1.50" />)
  await userEvent.press(screen.getByText(link))
  expect(navigate).toHaveBeenCalledWith('DeliveryInformationModal')

  await userEvent.press(screen.getByRole('button', { name: /deposit return scheme/ }))
  render(sheet.mock.lastCall[0].children)
  expect(screen.getByText('Deposit Information')).toBeOnTheScreen()
  expect(screen.getByText(/^Items in your basket/)).toBeOnTheScreen()
})

// A quotation mark may stay as it is, because the material is placed between tags and not in an
// attribute. A missing unit price and a null one both lead to the general text.
it.each([
  [{ material: 'can <1 l & "b"', unitPrice: '0.15' }, /a <b>can &lt;1 l &amp; "b"<\/b> .* of 0\.15 has/],
  [{ material: 'can' }, /^A deposit applies/],
  [{ material: 'can', unitPrice: null }, /^A deposit applies/],
])('describes the deposit %j', (deposit, expected) => {
  expect(depositDescription(deposit)).toMatch(expected)
})
