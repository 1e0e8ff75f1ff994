/*
 * Tests the recommendations carousel against a fake backend, from the query through to the tiles
 * on screen. The cases cover the reported position, the fallback products, asking again after a
 * failure, what stays visible while a new answer loads, and a tile that fails to draw. Most
 * replies come from `answer`, and the variables recorded by the backend show which question was
 * asked.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { goBack, push } from '@/navigation/service/navigationService'
import type { Answers } from '@/testing/fakeBackend'
import { aListedProduct, aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { logSink } from '@/utils/logSink'
import { ProductRecommendations } from './ProductRecommendations'

/**
 * Builds a reply with one product per name, using the name as id and slug too. An empty name
 * becomes null: `answer('', 'honey')` gives null and then honey, and `answer()` gives an empty
 * list.
 */
const answer = (...names: string[]) => ({
  body: {
    data: {
      productRecommendations: names.map((name) =>
        name ? { ...aListedProduct({ id: name, name }), slug: name } : null,
      ),
    },
  },
})
const fallback = { fallbackTitle: 'Why not try?', fallbackProducts: [{ id: 'soap', name: 'Soap' }] }

it('reports the right position of a product even if one before it is missing', async () => {
  const onPress = jest.fn()
  const { backend } = renderApp(
    <ProductRecommendations skuIds={['tea']} title="Goes with tea" {...fallback} onPress={onPress} />,
    { answers: { GetProductRecommendations: answer('', 'honey') }, shopper: aShopper() },
  )
  fireEvent.press(await screen.findByRole('link', { name: /honey/ }))
  // Honey is at index 1 of the reply. The press handler looks the product up by that index, so
  // counting only the drawn tiles would give 0, find null and never call `onPress`.
  expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ id: 'honey' }), 1)
  expect(screen.getByText('Goes with tea')).toBeOnTheScreen()
  expect(backend.variablesOf('GetProductRecommendations')).toEqual([{ skuIds: ['tea'] }])
})

it.each([
  ['an empty answer', answer()],
  ['a failure', { body: { errors: [{ message: 'Down' }] } }],
])('shows the fallback products after %s', async (_, recommended) => {
  const { backend } = renderApp(<ProductRecommendations title="For you" {...fallback} />, {
    answers: { GetProductRecommendations: recommended },
    shopper: aShopper(),
  })
  expect(await screen.findByText('Soap')).toBeOnTheScreen()
  expect(screen.getByText('Why not try?')).toBeOnTheScreen()
  // No SKU ids were passed, so the question is about the signed-in shopper and carries the `ochId`
  // instead.
  expect(backend.variablesOf('GetProductRecommendations')).toEqual([{ ochId: 'och-1' }])
})

it('asks again when the shopper returns after a failure', async () => {
  const answers: Answers = { GetProductRecommendations: { status: 400 } }
  const Home = () => <ProductRecommendations {...fallback} />
  renderApp(stackOf({ Home, Reviews: null }), { answers, shopper: aShopper() })
  await screen.findByText('Soap')
  // The answers object is changed in place, so the next request gets honey. No prop changes in
  // this test, which leaves the navigation away and back as the trigger for that request.
  answers.GetProductRecommendations = answer('honey')
  act(() => push('Reviews', {} as never))
  act(() => goBack())
  expect(await screen.findByText('honey')).toBeOnTheScreen()
})

it('keeps recommendations while the basket changes, but removes them after a sign-out', async () => {
  // The backend is given a function that reads this variable at each request, so assigning a new
  // value changes the next reply.
  let answers = answer('honey')
  const { backend, rerender, changeShopper } = renderApp(<ProductRecommendations skuIds={['tea']} />, {
    answers: { GetProductRecommendations: () => answers },
    shopper: aShopper(),
  })
  await screen.findByText('honey')
  answers = answer('lemon')
  rerender(<ProductRecommendations skuIds={['tea', 'honey']} />)
  // Checked before lemon is awaited: the query for the new basket is still loading, and
  // `dataToShow` returns the previous data because `skuIds` is not empty.
  expect(screen.getByText('honey')).toBeOnTheScreen()
  await screen.findByText('lemon')

  answers = answer('mint')
  rerender(<ProductRecommendations />)
  await screen.findByText('mint')
  // The last question was about the shopper, so signing out makes the query skip, and without SKU
  // ids no previous data is held. There are no fallback products either, so the list renders
  // nothing.
  await changeShopper()
  await waitFor(() => expect(screen.queryByTestId('product-list')).not.toBeOnTheScreen())
  // The three requests are for tea, for tea with honey, and for the shopper. The sign-out adds
  // none.
  expect(backend.variablesOf('GetProductRecommendations')).toHaveLength(3)
})

it('shows the other products beside one that cannot be drawn', async () => {
  const complain = jest.spyOn(console, 'error').mockReturnValue(undefined)
  const report = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  // The name is an object where text is expected, so drawing this tile throws. Each tile has its
  // own error boundary, which is why Soap still appears.
  const products = [{ id: 'odd', name: { en: 'Odd' } as never }, ...fallback.fallbackProducts]
  renderApp(<ProductRecommendations skipRequest fallbackProducts={products} />)
  expect(await screen.findByText('Soap')).toBeOnTheScreen()
  expect(report).toHaveBeenCalledTimes(1)
  complain.mockRestore()
  report.mockRestore()
})
