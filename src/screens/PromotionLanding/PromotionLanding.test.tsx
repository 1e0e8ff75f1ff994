import { fireEvent, screen } from '@testing-library/react-native'
import * as navigation from '@/navigation/service/navigationService'
import { aListedProduct } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { PromotionLanding } from './PromotionLanding'

const further = {
  description: null,
  information: null,
  isSubscribable: null,
  nutritionalInformation: null,
  points: null,
  slug: null,
  variants: null,
}
const product = (id: string, name: string) => ({ ...aListedProduct({ id, name }), ...further })
const page = {
  __typename: 'CmsPromotionalPage',
  header: null,
  categoryCards: null,
  finalCTA: null,
  featuredProduct: null,
  topDeals: { __typename: 'Deals', title: 'Deals', products: [product('1', 'Soap')] },
  products: { __typename: 'Products', title: 'More', products: [null, product('2', 'Tea')] },
}
const answers = { cmsPromotionalPage: { body: { data: { cmsPromotionalPage: page } } } }

const analytics = { listId: 'promotion_landing', listName: 'Promotion Landing', listIndex: 0 }
const detail = (id: string) => [
  'Browse:Detail',
  expect.objectContaining({ productData: expect.objectContaining({ id }), analytics }),
]

it('opens the product page of a deal, and a further one for a product of the grid', async () => {
  const navigate = jest.spyOn(navigation, 'navigate').mockReturnValue()
  const push = jest.spyOn(navigation, 'push').mockReturnValue()
  renderApp(<PromotionLanding route={{ name: 'Browse:Promotions' }} />, { answers })
  fireEvent.press(await screen.findByText('Soap'))
  expect(navigate).toHaveBeenCalledWith(...detail('1'))
  fireEvent.press(screen.getByText('Tea'))
  expect(push).toHaveBeenCalledWith(...detail('2'))
})

it('opens products in the shop tab if the promotion was opened outside of the tabs', async () => {
  const navigate = jest.spyOn(navigation, 'navigate').mockReturnValue()
  renderApp(<PromotionLanding route={{ name: 'PromotionLanding' }} />, { answers })
  fireEvent.press(await screen.findByText('Tea'))
  expect(navigate).toHaveBeenCalledWith('Browse', { screen: 'Browse:Detail', params: detail('2')[1] })
})

it.each([
  ['an error', { errors: [{ message: 'No' }] }],
  ['null', { data: { cmsPromotionalPage: null } }],
])('keeps the back button after %s, and hides a missing featured product', async (_, body) => {
  let answer: object = { body }
  renderApp(<PromotionLanding route={{ name: 'PromotionLanding' }} />, {
    answers: { cmsPromotionalPage: () => answer },
  })
  const retry = await screen.findByText('Try again')
  expect(screen.getByTestId('back-button')).toBeOnTheScreen()
  answer = answers.cmsPromotionalPage
  fireEvent.press(retry)
  await screen.findByText('Soap')
  expect(screen.queryByTestId('promotion-landing-featured-product')).toBeNull()
})
