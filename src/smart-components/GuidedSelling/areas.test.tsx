/*
 * Renders GuidedSelling with a single area at a time and checks which texts reach the screen. Each
 * case goes through show, which puts the area on a one-screen stack. Texts that should appear are
 * awaited with seen, while absence is checked directly after rendering. The cases cover areas with
 * content, areas that must vanish when empty, and questions that open on a press.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { GuidedSelling, type GuidedSellingPage } from './GuidedSelling'

/**
 * The type name selects the area to draw. The cast switches off type checking of the fields, so a
 * misspelt one shows up as a failing test and not as a type error.
 */
function show(__typename: string, fields: object) {
  const areas = [{ __typename, id: '1', ...fields }] as GuidedSellingPage['areas']
  renderApp(stackOf({ 'GuidedSelling:GuidedSelling': () => <GuidedSelling areas={areas} /> }))
}

// HTML shows as plain text first and is replaced once its renderer has loaded, so a found element may not last.
const seen = (text: string | RegExp) => waitFor(() => expect(screen.getByText(text)).toBeOnTheScreen())

/**
 * The price is a plain number here, and 4 must be shown as £4.00.
 */
const tea = { id: 'tea', name: 'Night tea', finalPrice: 4, availability: { status: 'INSTOCK' } }
/**
 * Prices of bundle items are strings, which the area has to add up as numbers: 4.99 and 3.49 must
 * give £8.48.
 */
const item = (skuid: string, price: string) => ({ skuid, title: skuid, price, available: true })

it.each([
  [
    'HeroArea',
    { title: 'Sleep', blurb: 'Three questions', duration: '2', disclaimer: 'No medical advice' },
    ['Sleep', 'Three questions', 'Takes about 2 minutes', 'No medical advice'],
  ],
  ['HeroResultsArea', { title: 'Your routine', buttonText: 'Start again' }, ['Your routine', 'Start again']],
  ['TextArea', { html: '<p>Wind down</p>' }, ['Wind down']],
  [
    'CardsArea',
    { title: 'Tips', cards: [null, { id: '1', text: 'Dim the lights' }] },
    ['Tips', 'Dim the lights'],
  ],
  ['SpotlightProductArea', { title: 'Our pick', product: tea }, ['Our pick', 'Night tea', '£4.00']],
  [
    'ProductBundleArea',
    { title: 'Together', items: [item('Oil', '4.99'), item('Balm', '3.49')] },
    ['Together', 'Oil', 'Balm', /£8\.48/],
  ],
  [
    'ImageCarouselArea',
    { title: 'Ideas', images: [{ id: '1', image: 'https://example.com/1.png' }] },
    ['Ideas'],
  ],
])('draws a %s', async (type, fields, texts) => {
  show(type, fields)
  for (const text of texts) await seen(text)
})

it.each([
  ['CardsArea', { cards: [] }],
  ['SpotlightProductArea', { product: null }],
  ['ProductBundleArea', { items: [] }],
  ['FAQAccordionArea', { faqs: [] }],
  ['ImageCarouselArea', { images: [] }],
  ['SPProductCarouselArea', {}],
])('draws not even the title of a %s without content', (type, fields) => {
  show(type, { title: 'Lonely', ...fields })
  expect(screen.queryByText('Lonely')).toBeNull()
})

it('opens the answer to a question, and leaves out questions without one', async () => {
  // The first question has no content and must be left out, title included. The second shows its
  // answer after a press.
  show('FAQAccordionArea', {
    faqs: [{ title: 'Why?' }, { title: 'How long?', content: '<p>Two weeks</p>' }],
  })
  expect(screen.queryByText('Why?')).toBeNull()
  await userEvent.press(screen.getByText('How long?'))
  await seen('Two weeks')
})
