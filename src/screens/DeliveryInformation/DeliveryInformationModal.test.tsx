/*
 * Renders the modal against a canned answer and checks which sections reach the screen.
 */
import { screen } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { DeliveryInformationModal } from './DeliveryInformationModal'

it('leaves out delivery information without a title', async () => {
  const results = [
    { id: '1', title: 'Standard', content: '<p>Free<br/>In three days</p>' },
    { id: '2', title: null, content: '<p>Left over</p>' },
    null,
    { id: '3', title: 'Returns', content: null },
  ]
  renderApp(<DeliveryInformationModal />, {
    answers: { GetDeliveryInformationContent: { body: { data: { cmsDeliveryInformation: { results } } } } },
  })
  // findByText waits for the answer, so the synchronous checks below see the loaded list.
  expect(await screen.findByText('Returns')).toBeOnTheScreen()
  // Two of the four entries remain: Returns counts although its content is null.
  expect(screen.getAllByTestId('delivery-information-item-title')).toHaveLength(2)
  expect(screen.queryByText('Left over')).toBeNull()
})
