import { screen, userEvent } from '@testing-library/react-native'
import { systemLinks } from '@/platform/systemLinks'
import { defaultContext, LocalesContext } from '@/regional/locales'
import { RegionConfigProvider } from '@/regional/regionConfig'
import { renderApp } from '@/testing/renderApp'
import { getLiveChatTestUrl } from '@/utils/buildConfiguration'
import { BookACall } from './BookACall'
import { ExpertAdvice } from './ExpertAdvice'

const mountIn = (countryCode: string) =>
  renderApp(
    <LocalesContext value={{ ...defaultContext, locales: { ...defaultContext.locales, countryCode } }}>
      <ExpertAdvice />
    </LocalesContext>,
  )

it('leads to the test page of the live chat from a build that is not in the shops', async () => {
  const open = jest.spyOn(systemLinks, 'open').mockResolvedValue(undefined)
  mountIn('IE')
  await userEvent.press(screen.getByText('Live video chat now'))
  expect(open).toHaveBeenCalledWith(getLiveChatTestUrl())
  expect(screen.getByText('Book with a Nutritionist')).toBeOnTheScreen()
})

it('offers appointments only in the Netherlands', () => {
  mountIn('NL')
  expect(screen.getByText('Book an appointment')).toBeOnTheScreen()
  expect(screen.queryByText('Live video chat now')).toBeNull()
  expect(screen.queryByText('Book with a Nutritionist')).toBeNull()
})

it('says so where a region has no calendar', () => {
  renderApp(
    <RegionConfigProvider regionConfig={{}}>
      <BookACall />
    </RegionConfigProvider>,
  )
  expect(screen.getByText('Oops, something went wrong')).toBeOnTheScreen()
  expect(screen.queryByRole('button')).toBeNull()
})
