/*
 * Checks which drawing Icon chooses for a name, a locale, an SVG text or an address, and that it
 * draws nothing when the input is unusable. The tests tell drawings apart by their test ids, and
 * those that load an address replace `fetch`.
 */
import { act, render, screen, waitForElementToBeRemoved } from '@testing-library/react-native'
import { RewardsBonusPointsIcon } from '@/components/icons/RewardsBonusPointsIcon'
import { createListeners } from '@/platform/store'
import { defaultContext, defaultLocales, LocalesContext } from '@/regional/locales'
import { PageMomentsContext } from '@/utils/freshness'
import { Icon } from './Icon'

/**
 * Queries skip elements that are hidden from accessibility unless they get this option.
 */
const hidden = { includeHiddenElements: true }

// The first two are properties of every plain object, so they would be found if the names were
// kept in one. The third shows that case matters.
it.each(['constructor', 'toString', 'star', ''])('draws nothing for the name "%s"', (type) => {
  expect(render(<Icon type={type} />).toJSON()).toBeNull()
})

it('keeps the fixed stroke width and fill of an icon, whatever the caller passes', () => {
  render(<RewardsBonusPointsIcon filled={false} strokeWidth={2} color="#ff0000" svgTestID="bonus" />)
  const [shapes] = screen.getByTestId('bonus', hidden).children
  expect(shapes).toHaveProperty('props.strokeWidth', 0.3)
  expect(shapes).toHaveProperty('props.fill', '#ff0000')
})

it('shows the Dutch points icon only in the Netherlands', () => {
  // Both values count: Dutch spoken in another country does not select the Dutch icons.
  const locales = { ...defaultLocales, languageCode: 'nl', countryCode: 'NL' }
  render(
    <>
      <Icon type="RewardsPoints" />
      <LocalesContext value={{ ...defaultContext, locales }}>
        <Icon type="RewardsPoints" />
        <Icon type="Star" />
      </LocalesContext>
    </>,
  )
  // The ids come in the order of rendering. Star has no Dutch version, so it keeps the general
  // icon even in the Netherlands.
  const ids = screen.getAllByTestId(/^icon/, hidden).map((icon) => icon.props.testID as string)
  expect(ids).toEqual(['icon-points', 'icon-points-nl', 'icon'])
})

// The name is passed as well, to show that a broken drawing does not fall back to it.
it.each(['no drawing', '<svg><path', '<svg><g></path></svg>'])(
  'draws nothing for the broken SVG "%s"',
  (xml) => {
    expect(render(<Icon xml={xml} type="Star" />).toJSON()).toBeNull()
  },
)

it.each([
  ['the icon', 200, '<svg><path d="M0 0h9"/></svg>', 1],
  ['nothing if the file is missing', 404, 'Not found', 0],
  ['nothing if the answer is a web page', 200, '<html><p>Shop</p></html>', 0],
])('shows a placeholder while an icon loads, and then %s', async (_, status, body, count) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, { status }))
  render(<Icon url="https://shop.test/flag.svg" />)
  // Fails if the loader is absent at the start, so this also proves that the placeholder was
  // shown.
  await waitForElementToBeRemoved(() => screen.getByTestId('icon-loader'))
  expect(screen.queryAllByTestId('icon-uri', hidden)).toHaveLength(count)
})

it('asks again for an icon that failed once the shopper returns to the page', async () => {
  const drawing = new Response('<svg><path d="M0 0h9"/></svg>')
  // The first request fails and any later one succeeds.
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('No network')).mockResolvedValue(drawing)
  const moments = createListeners()
  render(
    <PageMomentsContext value={moments.subscribe}>
      <Icon url="https://shop.test/flag.svg" />
    </PageMomentsContext>,
  )
  await waitForElementToBeRemoved(() => screen.getByTestId('icon-loader'))
  // Stands for the return to the page, which prompts the second request.
  act(() => moments.notify())
  expect(await screen.findByTestId('icon-uri', hidden)).toBeTruthy()
})
