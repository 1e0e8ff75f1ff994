/*
 * Covers what the advice page shows in different countries, the way from it to the nutritionists'
 * topics, and the booking page without a calendar. The country is set through the locales context
 * and the calendar through the region configuration, so the components run as they are.
 */
import { screen, userEvent, within } from '@testing-library/react-native'
import { systemLinks } from '@/platform/systemLinks'
import { defaultContext, LocalesContext } from '@/regional/locales'
import { RegionConfigProvider } from '@/regional/regionConfig'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { getLiveChatTestUrl } from '@/utils/buildConfiguration'
import { BookACall } from './BookACall'
import { ExpertAdvice } from './ExpertAdvice'
import { NutritionistAdvice } from './NutritionistAdvice'

/**
 * Replaces only the country and keeps the other default locale values.
 */
const mountIn = (countryCode: string) =>
  renderApp(
    <LocalesContext value={{ ...defaultContext, locales: { ...defaultContext.locales, countryCode } }}>
      <ExpertAdvice />
    </LocalesContext>,
  )

it('opens the test page of the live chat in builds that are not for production', async () => {
  // The stub keeps the test from really opening a link, and its resolved promise stands for
  // success.
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined)
  mountIn('IE')
  await userEvent.press(screen.getByText('Live video chat now'))
  expect(open).toHaveBeenCalledWith(getLiveChatTestUrl())
  expect(screen.getByText('Book with a Nutritionist')).toBeOnTheScreen()
})

it('shows the topics of the nutritionists, without a button to book them yet', async () => {
  // Both screens are registered, because the press navigates by route name and needs the second
  // one to exist.
  renderApp(stackOf({ 'CQA:ExpertAdvice': ExpertAdvice, 'CQA:NutritionistAdvice': NutritionistAdvice }))
  await userEvent.press(screen.getByText('Book with a Nutritionist'))
  const page = await screen.findByTestId('nutritionist-advice-scroll')
  // One pattern checks the order as well: the heading must begin the page, and the topics must
  // follow in this sequence.
  expect(page).toHaveTextContent(
    /^45 minute consultation COMING SOON!.*Joint.*Sport.*Hair.*Heart.*Weight.*Brain/,
  )
  // The search is limited to this page, since other parts of the stack may hold buttons.
  expect(within(page).queryByRole('button')).toBeNull()
})

it('offers nothing but appointments in the Netherlands', () => {
  mountIn('NL')
  // This comes first to prove that the page was rendered; otherwise the two absences below would
  // also hold for an empty screen.
  expect(screen.getByText('Book an appointment')).toBeOnTheScreen()
  expect(screen.queryByText('Live video chat now')).toBeNull()
  expect(screen.queryByText('Book with a Nutritionist')).toBeNull()
})

it('shows an error in a region without a booking calendar', () => {
  // The empty configuration has no calendar address, which is what leads BookACall to its error.
  renderApp(
    <RegionConfigProvider regionConfig={{}}>
      <BookACall />
    </RegionConfigProvider>,
  )
  expect(screen.getByText('Oops, something went wrong')).toBeOnTheScreen()
  expect(screen.queryByRole('button')).toBeNull()
})
